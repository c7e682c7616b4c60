/** Cuts a text at its bold runs: two asterisks before and after, without a line break between. */
export const markedRuns = (text: string) =>
  text
    .split(/(\*\*.*?\*\*)/)
    .filter(Boolean)
    .map((piece) => {
      const isBold = piece.length >= 4 && piece.startsWith('**') && piece.endsWith('**');
      return { isBold, text: isBold ? piece.slice(2, -2) : piece };
    });
