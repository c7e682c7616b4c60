import type { Page } from 'playwright-core';

// What a user does and sees. The newest page comes last in the browser's document.

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** A sheet keeps the focus until it has slid out. */
export async function leaveSheet(page: Page, name: string) {
  await press(page, name);
  await page.getByRole('dialog').last().waitFor({ state: 'detached' });
}

export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).last();
export const type = (page: Page, label: string, text: string) => field(page, label).fill(text);
export async function choose(page: Page, list: RegExp, option: string) {
  await page.getByRole('button', { name: list }).last().click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}
/** Opens a page once the home tab has loaded what it shows, the family among it. */
export async function openPage(page: Page, route: string) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.waitForLoadState('networkidle');
  await page.evaluate((name) => window.phone.open?.(name), route);
}
export const see = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();
export const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

type Sent = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown>;
};

/** The requests to one service or operation, oldest first. */
export async function sent(sandbox: string, path: string): Promise<Sent[]> {
  const requests: Sent[] = await (await fetch(`${sandbox}/sandbox/requests`)).json();
  return requests.filter((request) => request.path.startsWith(path));
}

type Answer = { method: string; path: string; status: number; body: unknown; times?: number; delayMs?: number };

/** Lets the sandbox answer this way instead. */
export const plan = (sandbox: string, answer: Answer) =>
  fetch(`${sandbox}/sandbox/answers`, { method: 'POST', body: JSON.stringify(answer) });
