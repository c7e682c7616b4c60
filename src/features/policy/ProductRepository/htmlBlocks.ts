type Run = { text: string; isBold: boolean; isItalic: boolean };
/** A paragraph, a heading or an item of a list, which has a mark such as "•" or "2.". */
export type HtmlBlock = { runs: Run[]; mark?: string; isHeading: boolean };

const names: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bull: '•',
  hellip: '…',
};

const decoded = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w+));/gi, (whole, decimal, hexadecimal, name) => {
    if (name) return (Object.hasOwn(names, name) && names[name]) || whole;
    return String.fromCodePoint(decimal ? Number(decimal) : Number.parseInt(hexadecimal, 16));
  });

const BLOCKS = /^(p|div|section|article|ul|ol|li|h[1-6]|table|tr|blockquote)$/;
const HEADING = /^h[1-6]$/;
const TOKENS = /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1\s*>|<(\/?)([a-z][a-z\d]*)[^>]*>|[^<]+|</gi;

/** The texts of an HTML fragment with what matters of their looks. Unknown tags only disappear. */
export function htmlBlocks(html: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  /** The number of the last item, or nothing where the list has bullets. */
  const lists: (number | undefined)[] = [];
  let bold = 0;
  let italic = 0;
  let block: HtmlBlock = { runs: [], isHeading: false };

  /** An item's mark waits for the text, which may stand in a paragraph of its own. */
  function startBlock(isHeading: boolean, mark = block.runs.length ? undefined : block.mark) {
    if (block.runs.length) blocks.push(block);
    block = { runs: [], isHeading, mark };
  }
  function add(text: string) {
    const last = block.runs.at(-1)?.text ?? ' ';
    const next = /\s$/.test(last) ? text.replace(/^ /, '') : text;
    if (next) block.runs.push({ text: next, isBold: bold > 0 || block.isHeading, isItalic: italic > 0 });
  }
  function nextMark() {
    const number = lists.pop();
    lists.push(number === undefined ? undefined : number + 1);
    return number === undefined ? '•' : `${number + 1}.`;
  }

  for (const [token, , slash, tag = ''] of html.matchAll(TOKENS)) {
    const name = tag.toLowerCase();
    const step = slash ? -1 : 1;
    if (!name) {
      if (!/^<(!--|script|style)/i.test(token)) add(decoded(token.replace(/[ \t\r\n]+/g, ' ')));
    } else if (name === 'br') add('\n');
    else if (name === 'b' || name === 'strong') bold += step;
    else if (name === 'i' || name === 'em') italic += step;
    else if (BLOCKS.test(name)) {
      if (name === 'ul' || name === 'ol') {
        if (slash) lists.pop();
        else lists.push(name === 'ol' ? 0 : undefined);
      }
      startBlock(!slash && HEADING.test(name), name === 'li' ? (slash ? '' : nextMark()) : undefined);
    }
  }
  startBlock(false);
  return blocks.map(({ runs, ...rest }) => ({ ...rest, runs: trimmed(runs) })).filter(({ runs }) => runs.length > 0);
}

/** Without the blanks and line breaks at the end. */
function trimmed(runs: Run[]): Run[] {
  const last = runs.at(-1);
  if (!last) return runs;
  const text = last.text.trimEnd();
  return text ? [...runs.slice(0, -1), { ...last, text }] : trimmed(runs.slice(0, -1));
}
