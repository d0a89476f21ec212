const PAGE = { width: 595, height: 842, margin: 56, line: 20 };

/** One page of plain lines, the first as its title; the font knows Latin letters only. */
export function pdf([title = '', ...lines]: string[]): Buffer {
  const shown = (text: string) => text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&');
  const content = [
    'BT',
    `${PAGE.margin} ${PAGE.height - PAGE.margin} Td`,
    `/F1 18 Tf (${shown(title)}) Tj`,
    `0 -${PAGE.line} Td /F1 11 Tf`,
    ...lines.map((line) => `0 -${PAGE.line} Td (${shown(line)}) Tj`),
    'ET',
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
