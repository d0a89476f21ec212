const style = `
  body { margin: 0; font: 16px/1.6 system-ui, sans-serif; color: #24252f; background: #f5f7fa; }
  .site__header, .site__footer { background: #13154c; color: #fff; padding: 16px 20px; }
  .site__header { display: flex; justify-content: space-between; }
  .site__header a, .site__footer a { color: #fff; }
  .site__header strong { letter-spacing: 1px; }
  .site__footer { font-size: 14px; }
  .inside .site__header, .inside .site__footer { display: none; }
  main { max-width: 640px; margin: 0 auto; padding: 24px 20px 48px; }
  h1 { font-size: 26px; line-height: 1.25; color: #13154c; }
  h2 { font-size: 18px; margin-bottom: 4px; }
  a { color: #1a74d3; }
  .card { background: #fff; border-radius: 12px; padding: 20px; margin: 16px 0; box-shadow: 0 1px 6px #0002; }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 1px solid #13154c;
    border-radius: 10px; background: #fff; color: #13154c; font: 600 16px system-ui, sans-serif; }
  button.primary { border-color: #ed6e27; background: #ed6e27; color: #fff; }
  button:disabled { opacity: .5; }
  label { display: block; margin: 14px 0; font-weight: 600; }
  input, textarea, select { box-sizing: border-box; display: block; width: 100%; margin-top: 4px; padding: 12px;
    border: 1px solid #c9c9c9; border-radius: 8px; font: 400 16px system-ui, sans-serif;
    background: #fff; }
  fieldset { border: 0; padding: 0; margin: 0; display: grid; grid-template-columns: 1fr 1fr; }
  legend { font-weight: 600; }
  .choice { font-weight: 400; margin: 6px 0; }
  .choice input { display: inline; width: auto; margin: 0 6px 0 0; }
  [role=alert] { color: #c93a3f; }`;

const htmlSigns: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** For every value that comes from a record or an address. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => htmlSigns[sign] ?? '');

/** Values for a script: JSON alone could still close the script element. */
export const forScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

const html = (title: string, body: string) =>
  new Response(
    `<!doctype html><html lang="en"><head><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escapeHtml(title)}</title><style>${style}</style></head><body>${body}</body></html>`,
    { headers: { 'Content-Type': 'text/html; charset=utf-8', 'Referrer-Policy': 'no-referrer' } },
  );

/** A page of somebody else's, such as the payment gateway. */
export const plainPage = (title: string, content: string) => html(title, `<main>${content}</main>`);

/** Phones hide the site's header and footer by a script of the app's; browsers let nobody into another site's page. */
const hideInsideTheApp = "<script>if (self !== top) document.documentElement.className = 'inside'</script>";

/** A page of the operator's site. */
export const sitePage = (address: string, title: string, content: string) =>
  html(
    `${title} · Vantrel`,
    `${hideInsideTheApp}<header class="site__header"><strong>VANTREL</strong>
      <a href="${escapeHtml(appAddress(address))}">Open in the app</a></header>
    <main><h1>${escapeHtml(title)}</h1>${content}</main>
    <footer class="site__footer">© Vantrel India · <a href="/terms">Terms</a> · <a href="/privacy-policy">Privacy</a>
    </footer>`,
  );

/** The browser app lives on the port before this server's; it opens what the link names. */
export function appAddress(address: string) {
  const { protocol, hostname, port } = new URL(address);
  return `${protocol}//${hostname}:${Number(port) - 1}/?link=${encodeURIComponent(address)}`;
}
