import { type INode, type ITag, parse, SyntaxKind } from 'html5parser';
import { decodeEntities } from './htmlEntities';

type Look = { isBold: boolean; isItalic: boolean };
type Run = Look & { text: string };
/** A paragraph, a heading or an item of a list, which has a mark such as "•" or "2.". */
export type TextBlock = { runs: Run[]; mark?: string; isHeading: boolean };
/** Rows of cells. */
export type TableBlock = { rows: HtmlBlock[][][] };
export type HtmlBlock = TextBlock | TableBlock;

/** What a node inherits. `list` counts the items of the nearest numbered list. */
type Context = Look & { isHeading: boolean; list?: { count: number } };

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const BLOCKS = [
  ...HEADINGS,
  ...'p div section article blockquote pre hr ul ol li dl dt dd table tr caption'.split(' '),
];
const BOLD = [...HEADINGS, 'b', 'strong', 'th'];
const ITALIC = ['i', 'em'];
/** The parser names comments "!--", "!" and "". */
const HIDDEN = ['!--', '!', '', 'script', 'style', 'title', 'iframe', 'template'];
const TABLE_PARTS = ['thead', 'tbody', 'tfoot', 'tr', 'td', 'th'];

/** Parses an HTML fragment into text blocks with basic formatting. Unknown tags are stripped; scripts never run. */
export const htmlBlocks = (html: string) => blocksOf(parse(html), { isBold: false, isItalic: false, isHeading: false });

function inside({ name }: ITag, outer: Context): Context {
  return {
    isBold: outer.isBold || BOLD.includes(name),
    isItalic: outer.isItalic || ITALIC.includes(name),
    isHeading: outer.isHeading || HEADINGS.includes(name),
    list: name === 'ol' ? { count: 0 } : name === 'ul' ? undefined : outer.list,
  };
}

function blocksOf(nodes: INode[], start: Context): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: Run[] = [];
  /** A list item's marker is held until its text, which may be in a nested paragraph. */
  let mark: string | undefined;

  function endBlock({ isHeading }: Context) {
    const shown = trimmed(runs);
    runs = [];
    if (!shown.length) return;
    blocks.push({ runs: shown, mark, isHeading });
    mark = undefined;
  }
  function add(text: string, { isBold, isItalic }: Context) {
    const rest = /[ \n]$/.test(runs.at(-1)?.text ?? ' ') ? text.replace(/^ /, '') : text;
    if (rest) runs.push({ text: rest, isBold, isItalic });
  }
  function visit(node: INode, outer: Context) {
    if (node.type === SyntaxKind.Text) return add(decodeEntities(node.value.replace(/[ \t\r\n]+/g, ' ')), outer);
    if (node.name === 'br') return add('\n', outer);
    if (HIDDEN.includes(node.name)) return;
    const inner = inside(node, outer);
    const isBlock = BLOCKS.includes(node.name);
    if (isBlock) endBlock(outer);
    if (node.name === 'table') return void blocks.push(...tableOf(node, inner));
    if (node.name === 'li') mark = outer.list ? `${++outer.list.count}.` : '•';
    for (const child of node.body ?? []) visit(child, inner);
    if (isBlock) endBlock(inner);
    if (node.name === 'li') mark = undefined;
  }

  for (const node of nodes) visit(node, start);
  endBlock(start);
  return blocks;
}

const isTablePart = (node: INode): node is ITag => node.type === SyntaxKind.Tag && TABLE_PARTS.includes(node.name);

/** The caption, then the table. End tags are optional in a table: without one, the parser nests what follows. */
function tableOf(table: ITag, context: Context): HtmlBlock[] {
  const rows: HtmlBlock[][][] = [];
  const caption: INode[] = [];
  function visit(part: ITag) {
    const body = part.body ?? [];
    const content = body.filter((node) => !isTablePart(node));
    const isCell = part.name === 'td' || part.name === 'th';
    if (part.name === 'tr' || (isCell && !rows.length)) rows.push([]);
    if (isCell) rows.at(-1)?.push(blocksOf(content, inside(part, context)));
    else caption.push(...content);
    body.filter(isTablePart).forEach(visit);
  }
  visit(table);
  const filled = rows.filter((cells) => cells.length > 0);
  return [...blocksOf(caption, context), ...(filled.length ? [{ rows: filled }] : [])];
}

/** Removes trailing spaces and line breaks. */
function trimmed(runs: Run[]): Run[] {
  const last = runs.at(-1);
  if (!last) return runs;
  const text = last.text.trimEnd();
  return text ? [...runs.slice(0, -1), { ...last, text }] : trimmed(runs.slice(0, -1));
}
