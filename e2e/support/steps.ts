import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { LoggedRequest, ResponseStub } from '../../sandbox/control';
import { eventually } from './browser';

// What a user does and sees. The newest page comes last in the browser's document.

type Name = string | RegExp;

/** A string is the button's whole name. A card is named by all its texts: find it with a pattern. */
export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true }).last();
export const press = (page: Page, name: Name) => button(page, name).click();
export const tab = (page: Page, name: string) => page.getByRole('tab', { name });
export const heading = (page: Page, name: Name) => page.getByRole('heading', { name, exact: true }).last();
export const tick = (page: Page, name: Name) => page.getByRole('checkbox', { name }).last().click();
export const pick = (page: Page, name: Name) => page.getByRole('radio', { name }).last().click();
export const follow = (page: Page, name: Name) => page.getByRole('link', { name }).last().click();
export const sheetClosed = (page: Page) => page.getByRole('dialog').last().waitFor({ state: 'detached' });
/** A sheet keeps the focus until it has slid out. */
export async function leaveSheet(page: Page, name: string) {
  await press(page, name);
  await sheetClosed(page);
}

export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).last();
export const type = (page: Page, label: string, text: string) => field(page, label).fill(text);
/** Opens a list, chooses an option and waits until the list has closed. */
export async function choose(page: Page, list: Name, option: string) {
  await press(page, list);
  const choice = page.getByRole('dialog').getByRole('radio', { name: option, exact: true });
  await choice.click();
  await choice.waitFor({ state: 'detached' });
}

/**
 * Waits until the app has nothing left to do: no request in flight, no render pending, no loader on the screen.
 * Call it before checking that something did not happen. It does not wait for the app's timers.
 */
export const settled = (page: Page) =>
  eventually(async () => assert.equal(await page.evaluate(() => window.busyWith()), undefined));

/** Does something that sends a request, and waits until the app has handled a response that the screen may not show. */
export async function untilHandled(page: Page, path: Name, action: () => Promise<unknown>) {
  await Promise.all([page.waitForResponse((response) => matches(new URL(response.url()).pathname, path)), action()]);
  await settled(page);
}

/** Waits until the home tab has loaded, so that it cannot consume a response stubbed for another screen. */
export async function homeLoaded(page: Page) {
  await page.getByTestId('Shortcut').filter({ visible: true }).first().waitFor();
  await settled(page);
}

/** Opens a route from wherever the user is. */
export const open = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, given]) => window.phone.open?.(name, given), [route, params] as const);

/** Opens a route from the loaded home tab. */
export async function openPage(page: Page, route: string, params?: object) {
  await homeLoaded(page);
  await open(page, route, params);
}

/** Finds the card by its policy number too, because a product may have the same name. */
export const openPolicy = (page: Page, name: string) => press(page, new RegExp(`^${name}.*\\d{8}`));

/** The hardware back button. */
export const back = (page: Page) => page.evaluate(() => window.phone.back());

/** An installed clock keeps running. This pauses it a minute ahead, a time that cannot have passed meanwhile. */
export const pauseClock = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);

export const seeRoute = (page: Page, route: string) =>
  eventually(async () => assert.equal(await page.evaluate(() => window.phone.route?.()), route));
export const see = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();
export const seeCount = (elements: Locator, count: number) =>
  eventually(async () => assert.equal(await elements.count(), count));
export const seeValue = (input: Locator, value: string) =>
  eventually(async () => assert.equal(await input.inputValue(), value));

/** Asserts absence: it checks once, after the app has settled. */
export async function seeNo(elements: Locator) {
  await settled(elements.page());
  assert.equal(await elements.count(), 0, `${elements} is on the screen`);
}

export const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);
export const seeStored = (page: Page, key: string, value: string | null) =>
  eventually(async () => assert.equal(await stored(page, key), value));

/** The app's calls to the phone of one kind: "open", "save" and so on. */
export const asked = (page: Page, what: string) =>
  page.evaluate((kind) => window.phone.asked().filter((entry) => entry.what === kind), what);

type Sent = LoggedRequest<Record<string, unknown>>;

/** A string matches as a path prefix. */
const matches = (path: string, wanted: Name) =>
  typeof wanted === 'string' ? path.startsWith(wanted) : wanted.test(path);

/** The completed or held requests to one service or operation, oldest first. */
export async function sent(sandbox: string, path: Name = '', method?: string): Promise<Sent[]> {
  const requests: Sent[] = await (await fetch(`${sandbox}/sandbox/requests`)).json();
  return requests.filter((request) => matches(request.path, path) && (!method || request.method === method));
}

/** Makes the sandbox send this response instead of its own. */
export const stubResponse = (sandbox: string, stub: ResponseStub) =>
  fetch(`${sandbox}/sandbox/answers`, { method: 'POST', body: JSON.stringify(stub) });

/** The next such request fails with status 500. Mind that the home tab may send it first: see `homeLoaded`. */
export const failOnce = (sandbox: string, method: string, path: string) =>
  stubResponse(sandbox, { method, path, status: 500, body: {}, times: 1 });

/** Delivers the responses that were stubbed with `hold`: all, or those whose path matches the pattern. */
export const release = (sandbox: string, path?: string) =>
  fetch(`${sandbox}/sandbox/release`, { method: 'POST', body: JSON.stringify({ path }) });
