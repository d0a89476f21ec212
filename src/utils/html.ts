export interface Run {
  text: string;
  bold: boolean;
  italic: boolean;
  /** Of the web, a mail or a call; else empty. */
  link: string;
}

/** A heading, a paragraph or an entry of a list. */
export interface Block {
  runs: Run[];
  /** 1 to 6; 0 for plain text. */
  heading: number;
  /** How many lists it stands in. */
  depth: number;
  /** In front of a list's entry. */
  marker?: string;
}

const notText =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|iframe|object|template|svg)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const tagOrText = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>|<?[^<]*/gi;
const blockTag = /^(p|div|h[1-6]|ul|ol|li|table|tr|section|article|header|footer|blockquote|hr|body)$/;
const address = /\bhref\s*=\s*["']?\s*((?:https?:|mailto:|tel:)[^"'\s>]+)/i;

const entities = Object.fromEntries(
  'amp& lt< gt> quot" apos\' nbsp\u00a0 bull• middot· hellip… ndash– mdash— lsquo‘ rsquo’ ldquo“ rdquo” copy© reg® trade™ deg°'
    .split(' ')
    .map((entry) => [entry.slice(0, -1), entry.slice(-1)]),
);
const character = (code: number) => (code <= 0x10ffff ? String.fromCodePoint(code) : '\ufffd');

const decode = (text: string) =>
  text
    .replace(/&#x([0-9a-f]+);/gi, (_, code: string) => character(parseInt(code, 16)))
    .replace(/&#(\d+);/g, (_, code: string) => character(Number(code)))
    .replace(/&([a-z]+);/g, (entity, name: string) => entities[name] ?? entity);

/** The text of a page in blocks. Scripts and whatever else is no text are left out, unknown tags ignored. */
export function readHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const lists: { ordered: boolean; entries: number }[] = [];
  let block: Block | undefined;
  let bold = 0;
  let italic = 0;
  let link = '';

  const begin = (kind: Partial<Block> = {}) => {
    block = { runs: [], heading: 0, depth: lists.length, ...kind };
    blocks.push(block);
    return block;
  };
  const add = (text: string) =>
    (block ?? begin()).runs.push({ text, bold: bold > 0, italic: italic > 0, link });

  for (const [part, slash, tag = '', attributes = ''] of html.replace(notText, '').matchAll(tagOrText)) {
    const name = tag.toLowerCase();
    const opens = slash !== '/';
    // A paragraph that begins an entry of a list is that entry.
    if (blockTag.test(name) && (!opens || block?.runs.length)) block = undefined;

    switch (name) {
      case '': {
        const text = part.replace(/[ \t\r\n\f]+/g, ' ');
        if (text && (block || text !== ' ')) add(decode(text));
        break;
      }
      case 'br':
        add('\n');
        break;
      case 'td':
      case 'th':
        if (opens && block) add(' ');
        break;
      case 'b':
      case 'strong':
        bold += opens ? 1 : -1;
        break;
      case 'i':
      case 'em':
        italic += opens ? 1 : -1;
        break;
      case 'a':
        link = opens ? decode(address.exec(attributes)?.[1] ?? '') : '';
        break;
      case 'ul':
      case 'ol':
        if (opens) lists.push({ ordered: name === 'ol', entries: 0 });
        else lists.pop();
        break;
      case 'li': {
        const list = lists.at(-1);
        if (opens) begin({ marker: list?.ordered ? `${++list.entries}.` : '•' });
        break;
      }
      default:
        if (opens && /^h[1-6]$/.test(name)) begin({ heading: Number(name[1]) });
    }
  }
  return blocks.filter(({ runs }) => runs.some(({ text }) => text.trim()));
}
