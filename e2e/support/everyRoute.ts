import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './browser';
import { homeLoaded, open, seeCount, sent, settled } from './steps';

/** The launch screen has only an image, and a legal screen is empty without a parameter that names its text. */
const WITHOUT_WORDS = ['AppLaunch', 'TermsAndPrivacy'];

/** It switches the app to English, so it comes last. */
const LANGUAGE_CHOICE = 'SelectLanguage';

const policy = { policyNumber: '10000001' };

/** The parameters that a route needs to send its requests. */
export const routeParams = {
  AnnualStatement: policy,
  CoverageDetails: policy,
  DoctorAddMember: { memberId: 101 },
  DocumentTracker: policy,
  manageFamilyMembersDetail: { memberId: 101 },
  NotificationDetails: { notificationId: 'n1' },
  OnlineSubmissionPortal: policy,
  OthersCertificate: policy,
  PolicyDashboard: policy,
  PremiumCertificate: policy,
  ProductDetails: { productId: 1 },
  SymptomsDays: { title: 'chat', symptoms: ['1'] },
  VendorCard: { vendorId: 11 },
  VendorList: { categoryId: 1 },
};

/** Routes that redirect at once, and where to. */
export const leadsOn = { forgotPassword: 'dashboard' };

type Walk = {
  /** By route; the others are opened without parameters. */
  params?: Record<string, object>;
  /** Routes that redirect at once, and the route that is focused afterwards. */
  leadsOn?: Record<string, string>;
  /** Which routes to open; all by default. */
  only?: (route: string, index: number) => boolean;
  /** Runs on the home tab before each route, for example to stub responses. */
  before?: (route: string) => Promise<unknown>;
  /** Further checks of the rendered page, whose visible text is given. */
  check?: (route: string, text: string) => unknown;
};

/** Opens route after route from the home tab of a signed-in user, and returns what went wrong, by route. */
export async function walkRoutes(page: Page, sandbox: string, walk: Walk = {}) {
  const { params = {}, leadsOn = {}, only = () => true, before, check } = walk;
  const troubles: string[] = [];
  let current = 'dashboard';
  const note = (trouble: string) => troubles.push(`${current}: ${trouble}`);
  page.on('pageerror', ({ message }) => note(message));
  page.on('console', (message) => message.text().startsWith('Render failed') && note(message.text()));

  await homeLoaded(page);
  const all = await page.evaluate(() => window.phone.routes?.() ?? []);
  assert.ok(all.includes(LANGUAGE_CHOICE), 'the app names its routes');
  const routes = [...all.filter((name) => name !== LANGUAGE_CHOICE), LANGUAGE_CHOICE]
    .filter((name) => !WITHOUT_WORDS.includes(name))
    .filter(only);
  // With its code preloaded a screen renders at once; otherwise React holds it back for 300 ms.
  await page.evaluate((names) => Promise.all(names.map((name) => window.phone.load?.(name))), routes);

  for (const route of routes) {
    current = route;
    await before?.(route);
    await open(page, route, params[route]);
    try {
      const text = await rendered(page, leadsOn[route] ?? route);
      await check?.(route, text);
    } catch (failure) {
      note(failure instanceof Error ? failure.message : String(failure));
    }
    await open(page, 'dashboard');
  }

  await settled(page);
  for (const { method, path } of await sent(sandbox))
    if (/undefined|null|NaN|\/:|\/\/|.\/$/.test(path)) troubles.push(`malformed URL: ${method} ${path}`);
  return troubles;
}

/** Waits until the route is focused and shows text without a loader, and returns the text. */
const rendered = (page: Page, route: string) =>
  eventually(async () => {
    const { busyWith, inFront, text } = await page.evaluate(async () => ({
      busyWith: await window.busyWith(),
      inFront: window.phone.route?.(),
      // biome-ignore lint/performance/useDomNodeTextContent: covered pages stay in the document, and their text too
      text: document.body.innerText.trim(),
    }));
    assert.ok(inFront === route, `${inFront} is in front`);
    assert.ok(!busyWith, `still busy with ${busyWith}`);
    assert.ok(text, 'the page is empty');
    return text;
  });

/** Runs a check on the page in front and on each of its tabs, once their content has loaded. */
export async function onEachTab(page: Page, check: () => Promise<unknown>) {
  const checkLoaded = async () => {
    await settled(page);
    await seeCount(page.getByTestId('skeleton').filter({ visible: true }), 0);
    await check();
  };
  await checkLoaded();
  if (await page.getByRole('dialog').count()) return;
  for (const other of await page.getByRole('tab').all()) {
    await other.click();
    await checkLoaded();
  }
}
