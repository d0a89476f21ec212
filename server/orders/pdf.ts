const PAGE = { width: 595, height: 842, margin: 56, line: 20 };

const LINES = Math.floor((PAGE.height - 2 * PAGE.margin) / PAGE.line) - 1;

const shown = (text: string) => text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&');

const pageContent = (title: string, lines: string[]) =>
  [
    'BT',
    `${PAGE.margin} ${PAGE.height - PAGE.margin} Td`,
    `/F1 18 Tf (${shown(title)}) Tj`,
    `0 -${PAGE.line} Td /F1 11 Tf`,
    ...lines.map((line) => `0 -${PAGE.line} Td (${shown(line)}) Tj`),
    'ET',
  ].join('\n');

/** Plain lines, the first as the title of every page; the font knows Latin letters only. */
function pdf([title = '', ...lines]: string[]): Buffer {
  const pages = Array.from({ length: Math.ceil(lines.length / LINES) || 1 }, (_, index) =>
    pageContent(title, lines.slice(index * LINES, (index + 1) * LINES)),
  );
  // Objects count from 1: the catalogue, the list of pages, the font, then each page and what it holds.
  const pageNo = (index: number) => 4 + index * 2;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages.map((_, index) => `${pageNo(index)} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${pageNo(index) + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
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

/** The client gets documents as base64 text. */
export const pdfReply = (lines: string[]) =>
  new Response(pdf(lines).toString('base64'), { headers: { 'Content-Type': 'text/plain' } });
