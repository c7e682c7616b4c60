/*
 * Takes a member through the life card: choosing a hospital, showing the card and having the
 * cashier verify the discount. The other tests cover repeated visits, a very long list, incomplete
 * data, late answers and a member without a policy. Answers are shaped with `stubResponse` and
 * `failOnce` before the step that asks for them, and `sent` is read afterwards to count the
 * requests. Calls from the app to the phone, such as opening a link or saving a file, are read
 * with `asked`.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  asked,
  back,
  button,
  failOnce,
  homeLoaded,
  leaveSheet,
  open,
  openPage,
  press,
  release,
  see,
  seeCount,
  seeNo,
  seeRoute,
  sent,
  settled,
  sheetClosed,
  stubResponse,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

const uuid = '9c4f5d40-7b3e-11ee-8c99-0242ac120002';
const service = '/life-card/v1';
const notSaved = 'This could not be saved. Please try again.';

/** Simulates the second tap of a double tap: it hits the button's position as soon as the button appears. */
const tapAtOnce = (page: Page, name: string) =>
  page.evaluate(
    (text) =>
      new Promise<void>((resolve) => {
        // The callback runs right after the change to the document, earlier than any click that
        // Playwright could send, since that would first wait for the button to be ready. If the
        // button never appears, the promise stays open.
        const observer = new MutationObserver(() => {
          const target = [...document.querySelectorAll('button')].find((found) => found.textContent === text);
          if (!target) return;
          // Disconnected before the click, because the click may change the document itself and
          // would then set off another one.
          observer.disconnect();
          const { x, y, width, height } = target.getBoundingClientRect();
          // Clicks whatever lies on top at the button's centre, as a finger would. Calling
          // `target.click()` would go past an element that covers the button.
          (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
          resolve();
        });
        observer.observe(document.body, { childList: true, subtree: true });
      }),
    name,
  );

test('the life card flow runs from the introduction to a discount that the cashier confirms', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Life Card');
      await press(page, 'Browse Hospitals');
      await press(page, 'Next');
      await see(page, 'Please select a hospital to continue');

      await press(page, 'Filter by Location');
      await press(page, 'India');
      await page.getByRole('radio', { name: 'Kolkata', exact: true }).click();
      await sheetClosed(page);
      await see(page, 'India - Kolkata');
      await page.getByRole('radio', { name: /^Ferry Bank Hospital/ }).waitFor();
      // The radio awaited above belongs to the filtered list. The count then shows that only two
      // hospitals of the chosen region are left.
      await seeCount(page.getByRole('radio'), 2);

      await press(page, 'Search hospital');
      await type(page, 'Search hospital', 'MOUNT');
      // The search keeps the old rows until it has been applied. Once this text has gone from the
      // dialog, the list is the filtered one.
      await page.getByRole('dialog').getByText('Zerodavoze').waitFor({ state: 'detached' });
      await page.getByRole('button', { name: /Nine Palms Cancer Centre/ }).click();
      await page.getByRole('radio', { name: /^Nine Palms Cancer Centre/, checked: true }).waitFor(); // of another region

      await press(page, 'Remove: India - Kolkata');
      await press(page, 'View discount: Babui General Hospital');
      // A phone number first offers a choice in a sheet, while the WhatsApp number further down is
      // opened directly. That is why only this one needs a second press and a sheet to leave.
      await page.getByRole('link', { name: '+8801700000062' }).click();
      await press(page, 'Call +8801700000062');
      await leaveSheet(page, 'Cancel');
      await page.getByRole('link', { name: '8801700000063', exact: true }).click();
      // Compares the whole list in order, so an additional or repeated call to open something
      // fails here as well.
      assert.deepEqual(
        (await asked(page, 'open')).map(({ url }) => url),
        ['tel:+8801700000062', 'https://api.whatsapp.com/send?phone=8801700000063'],
      );
      await press(page, 'Select');
      await page.getByRole('radio', { name: /^Babui General Hospital/, checked: true }).waitFor();

      await failOnce(sandbox, 'POST', `${service}/visited-hospital`);
      await press(page, 'Next');
      await see(page, notSaved);
      // The first attempt has failed, so this is the retry, done as a double click that may send
      // only one request.
      await button(page, 'Next').dblclick();
      await see(page, 'Show this Life Card to the cashier for verification');
      const visits = await sent(sandbox, `${service}/visited-hospital`);
      // The path given to `sent` also brings in requests for the list of visited hospitals. The
      // filter keeps the paths that end in `hospital`, and two equal bodies must remain: the
      // failed attempt and the retry.
      assert.deepEqual(
        visits.filter(({ path }) => path.endsWith('hospital')).map(({ body }) => body),
        [1, 2].map(() => ({ hospitalId: 212, userId: uuid })),
      );

      await press(page, 'Download the card');
      await eventually(async () =>
        assert.ok((await asked(page, 'save')).some(({ path }) => path === 'Download/LifeCard.pdf')),
      );
      await press(page, 'Enlarge the card');
      await leaveSheet(page, 'Close');

      await press(page, 'Next');
      // The first press leads from the card to the invoice form, and this one submits the form
      // while it is empty.
      await press(page, 'Next');
      await see(page, 'This field is required');
      // The space is not among the permitted characters, whereas the hyphen in `INV-17` is.
      await type(page, 'Invoice Number', 'INV 17');
      await see(page, 'Please enter numbers, letters and - _ / . # &');
      await type(page, 'Invoice Number', 'INV-17');
      const claims = `${service}/${uuid}/availed-discount`;
      // The observer has to be in place before the press makes the button appear, so `tapAtOnce`
      // comes first. Its tap lands where the cashier's button has just come up.
      await Promise.all([tapAtOnce(page, 'Verify by Cashier'), press(page, 'Next')]);
      await settled(page);
      // The early tap must not claim the discount. The page is left to settle first, or a late
      // request would go unnoticed.
      assert.deepEqual(await sent(sandbox, claims), []);

      // An empty body with status 200 does not confirm anything, so the app has to report that
      // nothing was saved. The stub serves one request, and the next press reaches the sandbox.
      await stubResponse(sandbox, { method: 'POST', path: claims, status: 200, body: {}, times: 1 });
      await press(page, 'Verify by Cashier');
      await see(page, notSaved);
      await press(page, 'Verify by Cashier');
      await see(page, 'Your discount details have been verified');
      // Index 1 is the second claim; the first one was answered by the stub.
      assert.deepEqual((await sent(sandbox, claims))[1]?.body, {
        customerName: 'Rahim Uddin',
        customerMobileNumber: '+8801711000004',
        customerEmailAddress: 'rahim.uddin@example.test',
        hospitalId: 212,
        hospitalName: 'Babui General Hospital',
        invoiceNumber: 'INV-17',
        policyNumber: '10000004',
      });

      await press(page, 'Go to Home');
      await page.getByRole('dialog', { name: 'Rate Life Card' }).waitFor();
      await press(page, 'Close');
      await page.getByRole('button', { name: 'Explore More' }).waitFor();
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a hospital that was visited before leads straight to the card, and the user can leave', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      await failOnce(sandbox, 'GET', `${service}/visited-hospitals/*`);
      await open(page, 'SelectHospital', { prevRoute: 'Home' });
      await press(page, 'Try again');
      await page.getByRole('radio', { name: /Past Visit/ }).click();
      await press(page, 'Next');
      await see(page, '2 / 4');
      const visits = await sent(sandbox, `${service}/visited-hospital`);
      // The requests found here may only read the list. A POST would mean that the known hospital
      // had been recorded once more.
      assert.ok(visits.every(({ method }) => method === 'GET'));
      await press(page, 'Close');
      await press(page, 'Proceed');
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a list of 1,000 hospitals renders only the rows near the screen, also in the search sheet', () =>
  journey(
    async (page, sandbox) => {
      // The numbers are padded to three digits, so the names run from `Clinic 000` to `Clinic 999`
      // and a pattern can pick out a range of rows.
      const body = Array.from({ length: 1000 }, (_, id) => ({
        id,
        hospitalName: `Clinic ${String(id).padStart(3, '0')}`,
        address: `${id} Lake Road`,
        country: 'Zerodavoze',
      }));
      await stubResponse(sandbox, { method: 'GET', path: `${service}/visited-hospitals/*`, status: 200, body });
      // Counts the rows that exist in the document, whether visible or not. Rendering the whole
      // list would give 1,000, far above the limit of 30.
      const seeFew = async (rows: Locator) => {
        await settled(page);
        assert.ok((await rows.count()) <= 30, `${await rows.count()} rows are rendered`);
      };
      await openPage(page, 'SelectHospital');
      // The wheel acts on what is under the mouse, so the pointer is first placed over the list.
      await page.getByRole('radio', { name: /^Clinic 000/ }).hover();
      // Each attempt scrolls 500 pixels further, until a row from `Clinic 040` to `Clinic 099` has
      // been rendered. A count of 0 is falsy and leads to another attempt.
      await eventually(async () => {
        await page.mouse.wheel(0, 500);
        assert.ok(await page.getByRole('radio', { name: /^Clinic 0[4-9]/ }).count());
      });
      await seeFew(page.getByRole('radio'));
      // The box is null if the button is not visible. Its top edge must lie within the first 150
      // pixels although the list has been scrolled.
      const pinned = await button(page, 'Search hospital').boundingBox();
      assert.ok(pinned && pinned.y > 0 && pinned.y < 150, 'The search field has scrolled away');

      await press(page, 'Search hospital');
      const found = page.getByRole('dialog').getByRole('button', { name: /^Clinic/ });
      await found.nth(12).waitFor(); // the list has gone beyond its first batch
      await seeFew(found);
      // The text spans the end of the word and the number, and of the 1,000 names only `Clinic
      // 999` contains it.
      await type(page, 'Search hospital', 'c 999');
      await press(page, /Clinic 999/);
      await page.getByRole('radio', { name: /^Clinic 999/, checked: true }).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('hospitals with null fields can be used, and a late response opens no page that was left', () =>
  journey(
    async (page, sandbox) => {
      const list = { method: 'GET', path: `${service}/visited-hospitals/*` };
      // The stub set up last answers first and serves one request, so the page starts with the
      // empty answer. After Try again this one applies: every field but `id` and `address` is
      // null, and the hospital is therefore listed by its address.
      await stubResponse(sandbox, { ...list, spoil: 'nullLeaves', keep: ['id', 'address'] });
      await stubResponse(sandbox, { ...list, spoil: 'empty', times: 1 });
      await openPage(page, 'SelectHospital');
      await press(page, 'Try again');
      await press(page, 'View discount: 3 Nawab Bari Road, Sadarghat');
      await press(page, 'Select');
      await seeNo(page.getByText(/null|undefined/));

      // The end anchor leaves out the requests for the list, whose path continues after
      // `visited-hospital`.
      const visit = /visited-hospital$/;
      await stubResponse(sandbox, { method: 'POST', path: `${service}/visited-hospital`, hold: true });
      await press(page, 'Next');
      // The request must have reached the sandbox before the page is left, otherwise there would
      // be no late answer to test.
      await eventually(async () => assert.equal((await sent(sandbox, visit)).length, 1));
      await back(page);
      await seeRoute(page, 'dashboard');
      // The held answer arrives only now, when the dashboard is already open. The route is checked
      // again because the answer must not move the user on.
      await untilHandled(page, visit, () => release(sandbox));
      await seeRoute(page, 'dashboard');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a member without a policy is shown how to get a life card', () =>
  journey(
    async (page) => {
      await press(page, 'Upgrade for Life Card');
      await page.getByText('Be a Orvanta policy holder').waitFor();
    },
    { store: { ...signedInStore('karim@example.test'), 'LifeCard@Intro': 'true', '@myDeepLinkUrl': 'LifeCard' } },
  ));
