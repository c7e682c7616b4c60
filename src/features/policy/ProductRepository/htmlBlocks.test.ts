/*
 * Checks htmlBlocks by writing its blocks back as short strings, in which emphasis, list marks and
 * table cells are visible, and comparing these with the strings expected for each HTML input.
 */
import { type HtmlBlock, htmlBlocks } from './htmlBlocks';

/** Serialises blocks: *bold*, /italic/, a list marker before its text, table cells between bars. */
const written = (blocks: HtmlBlock[]): string[] =>
  blocks.flatMap((block) => {
    if ('rows' in block) return block.rows.map((cells) => cells.map(written).join(' | '));
    // Bold is tested first, so a run that is both bold and italic shows only its asterisks.
    const text = block.runs.map((run) => (run.isBold ? `*${run.text}*` : run.isItalic ? `/${run.text}/` : run.text));
    return [block.mark, text.join('')].filter(Boolean).join(' ');
  });

// Spaces collapse across tags: "bold " keeps its trailing space, so " words " loses its leading
// one and, at the end of the block, its trailing one. In the nested list the outer counter
// survives the inner `ul`, so C is numbered 2.
test.each<[string, string[]]>([
  ['Plain text', ['Plain text']],
  ['', []],
  ['<p> Two\n  <b>bold </b> words </p><p>and&nbsp;more</p>', ['Two *bold *words', 'and\u00a0more']],
  [
    '<h3 class="a">Benefits</h3><ul><li>One</li><li><p>Two</p></li></ul>after',
    ['*Benefits*', '• One', '• Two', 'after'],
  ],
  ['<ol><li>A<ul><li>B</li></ul></li><li>C</li></ol>', ['1. A', '• B', '2. C']],
  ['Line<br/>break<br>', ['Line\nbreak']],
  ['5 &lt; 6 &amp;&#38; &#x9F3;7 &unknown; 1 < 2', ['5 < 6 && ৳7 &unknown; 1 < 2']],
  ['<style>p { color: red }</style><!-- <p>no</p> --><script>alert("<p>")</script><em>yes</em>', ['/yes/']],
  [
    '&ge; 18, &frac12; &times; caf&eacute; &rarr; &yuml;&euro;&trade; it&#146;s &#99999999;',
    ['≥ 18, ½ × café → ÿ€™ it’s \ufffd'],
  ],
  ['<p title="a > b">Age</p><ol><li>A<li>B</ol>', ['Age', '1. A', '2. B']],
  [
    '<table><caption>Age</caption><thead><tr><th>From</th><th>To</th></tr></thead> <tr><td>10</td><td>18</td></tr></table>end',
    ['Age', '*From* | *To*', '10 | 18', 'end'],
  ],
  ['<TABLE><TR><TD>10<TD><TD>18<TR><TD>19<TD>-<TD>60</TABLE>end', ['10 |  | 18', '19 | - | 60', 'end']],
])('parses the HTML %s', (html, blocks) => expect(written(htmlBlocks(html))).toEqual(blocks));
