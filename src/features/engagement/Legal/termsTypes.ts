/** An item's content. A plain string is a paragraph. */
export type Block =
  | string
  | { emphasis: string }
  | { heading: string }
  | { bullets: string[] }
  | { numbers: string[] }
  | { section: string; content: Block[] }
  | { letter: string; content: Block[] };

export type Item = { heading: string; content: Block[] };

/** Items are numbered continuously across all parts. */
export type TermsPart = { header: string; items: Item[] };
