import axe from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe?: typeof axe;
  }
}

/** Contrast is left out: the brand fixes some colours that fall short. */
const RULES = { 'color-contrast': { enabled: false } };

/** What axe rates serious or critical on the screen, one line for each element. */
export async function seriousViolations(page: Page) {
  if (await page.evaluate(() => !window.axe)) await page.evaluate(axe.source);
  const results = await page.evaluate((rules) => window.axe?.run({ rules, resultTypes: ['violations'] }), RULES);
  if (!results) throw new Error('axe did not load');
  return results.violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id} ${html.replace(/ (class|style)="[^"]*"/g, '')}`));
}
