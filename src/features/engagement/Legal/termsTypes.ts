/** What an item may hold. A text alone is a paragraph. */
export type Block =
  | string
  | { emphasis: string }
  | { heading: string }
  | { bullets: string[] }
  | { numbers: string[] }
  | { section: string; content: Block[] }
  | { letter: string; content: Block[] };

export type Item = { heading: string; content: Block[] };

/** The items are numbered through from the first part to the last. */
export type TermsPart = { header: string; items: Item[] };
