/** Part of a file, as players ask for it; the whole where the request names no part. */
export function partOf(bytes: Uint8Array<ArrayBuffer>, range = ''): Response {
  const size = bytes.length;
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return new Response(bytes, { headers: { 'Accept-Ranges': 'bytes' } });

  // "-500" are the last 500 bytes.
  const start = first ? Number(first) : Math.max(0, size - Number(last));
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1;
  const headers = { 'Accept-Ranges': 'bytes', 'Content-Range': `bytes ${start}-${end}/${size}` };
  if (start > end)
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${size}` } });
  return new Response(bytes.subarray(start, end + 1), { status: 206, headers });
}
