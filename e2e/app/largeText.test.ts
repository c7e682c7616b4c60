import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import { homeLoaded, open, settled } from '../support/steps';

after(closeBrowser);

/** Runs in the page: doubles the size and the line height of every text, as a phone's setting does. */
function doubleTexts() {
  const doubled = new WeakSet<Element>();
  function double() {
    for (const text of document.querySelectorAll<HTMLElement>('[dir=auto]')) {
      if (doubled.has(text)) continue;
      doubled.add(text);
      const { fontSize, lineHeight } = getComputedStyle(text);
      Object.assign(text.style, { fontSize: `calc(2 * ${fontSize})`, lineHeight: `calc(2 * ${lineHeight})` });
    }
  }
  double();
  new MutationObserver(double).observe(document.body, { childList: true, subtree: true });
}

/** Runs in the page: what is wrong with a text. */
function faultsOf(text: Element) {
  const node = text.firstChild as Text;
  const range = document.createRange();
  const faults = [];
  for (const { 0: word, index } of node.data.matchAll(/\S+/g)) {
    range.setStart(node, index);
    range.setEnd(node, index + word.length);
    if (range.getClientRects().length > 1) faults.push(`breaks "${word}"`);
  }
  if (getComputedStyle(text).overflowY === 'hidden' && text.scrollHeight > text.clientHeight) faults.push('is clipped');
  for (let box = text.parentElement; box; box = box.parentElement)
    if (text.getBoundingClientRect().right > box.getBoundingClientRect().right + 1) return [...faults, 'sticks out'];
  return faults;
}

const policy = { policyNumber: '10000001' };
const pages: [route: string, texts: (string | RegExp)[], params?: object][] = [
  ['Home', ['৳520,000', '#10000001', 'Support']],
  ['Vitalis', ['Daily Health Assessment']],
  ['PolicyDashboard', ["More Policy's", '+8801711000003'], policy],
  ['MyHealth', ['Add Medicine']],
  ['ServiceTrackerSummery', ['Send to Payment', '21/04/2024'], policy],
  ['LoanSubmissionFinalScreen', ['Download']],
  ['OrderHistory', [/^Order Placed/]],
  ['EnterInvoiceNumber', [/^Enter the invoice number/]],
];

test('at twice the text size, numbers stay whole and nothing is cut off', () =>
  journey(
    async (page) => {
      await homeLoaded(page);
      await page.evaluate(doubleTexts);
      for (const [route, texts, params] of pages) {
        await open(page, route, params);
        await settled(page);
        for (const text of texts) {
          const shown = page.getByText(text, { exact: true }).filter({ visible: true }).last();
          await eventually(async () => assert.deepEqual([text, await shown.evaluate(faultsOf)], [text, []]));
        }
      }
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
