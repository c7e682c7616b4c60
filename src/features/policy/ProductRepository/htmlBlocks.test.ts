import { htmlBlocks } from './htmlBlocks';

/** Bold between asterisks, italic between slashes; the mark before its text. */
const drawn = (html: string) =>
  htmlBlocks(html).map(({ runs, mark }) => {
    const text = runs.map((run) => (run.isBold ? `*${run.text}*` : run.isItalic ? `/${run.text}/` : run.text));
    return [mark, text.join('')].filter(Boolean).join(' ');
  });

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
])('%s', (html, blocks) => expect(drawn(html)).toEqual(blocks));
