import { Parser } from 'htmlparser2';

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

const notText = /^(script|style|head|iframe|object|template|svg)$/;
const blockTag = /^(p|div|h[1-6]|ul|ol|li|table|tr|section|article|header|footer|blockquote|hr|body)$/;
const address = /^\s*((?:https?:|mailto:|tel:)\S+)/i;

/** The text of a page in blocks. Scripts and whatever else is no text are left out, unknown tags ignored. */
export function readHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const lists: { ordered: boolean; entries: number }[] = [];
  let block: Block | undefined;
  let hidden = 0;
  let bold = 0;
  let italic = 0;
  let link = '';

  const begin = (kind: Partial<Block> = {}) => {
    block = { runs: [], heading: 0, depth: lists.length, ...kind };
    blocks.push(block);
    return block;
  };
  const add = (text: string) => {
    const { runs } = block ?? begin();
    const run = { text, bold: bold > 0, italic: italic > 0, link };
    const last = runs.at(-1);
    // Each entity comes as a text of its own.
    if (last && last.bold === run.bold && last.italic === run.italic && last.link === link) last.text += text;
    else runs.push(run);
  };

  const opened = (name: string, href = '') => {
    // A paragraph that begins an entry of a list is that entry.
    if (blockTag.test(name) && block?.runs.length) block = undefined;
    if (name === 'br') add('\n');
    else if ((name === 'td' || name === 'th') && block) add(' ');
    else if (name === 'b' || name === 'strong') bold++;
    else if (name === 'i' || name === 'em') italic++;
    else if (name === 'a') link = address.exec(href)?.[1] ?? '';
    else if (name === 'ul' || name === 'ol') lists.push({ ordered: name === 'ol', entries: 0 });
    else if (name === 'li') {
      const list = lists.at(-1);
      begin({ marker: list?.ordered ? `${++list.entries}.` : '•' });
    } else if (/^h[1-6]$/.test(name)) begin({ heading: Number(name[1]) });
  };
  const closed = (name: string) => {
    if (blockTag.test(name)) block = undefined;
    if (name === 'b' || name === 'strong') bold--;
    else if (name === 'i' || name === 'em') italic--;
    else if (name === 'a') link = '';
    else if (name === 'ul' || name === 'ol') lists.pop();
  };

  new Parser({
    onopentag(name, { href }) {
      if (notText.test(name)) hidden++;
      if (!hidden) opened(name, href);
    },
    ontext(part) {
      const text = part.replace(/[ \t\r\n\f]+/g, ' ');
      if (!hidden && (block || text !== ' ')) add(text);
    },
    // The parser closes whatever the page leaves open.
    onclosetag(name) {
      if (!hidden) closed(name);
      else if (notText.test(name)) hidden--;
    },
  }).end(html);
  return blocks.filter(({ runs }) => runs.some(({ text }) => text.trim()));
}
