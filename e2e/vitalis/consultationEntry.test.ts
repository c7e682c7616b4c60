/*
 * Follows the ways into a doctor consultation: the free call and chat, the specialist service in
 * an embedded frame, the upgrade offer and the prescriptions of earlier consultations. The
 * journeys pass through introduction, person, symptoms and duration in that order, since each page
 * opens the next, and break off or fail at chosen points. Besides the requests in the sandbox they
 * read window.phone, which lists what the page asked of the device, so that dialling and saving a
 * file can be checked in a browser.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  failOnce,
  homeLoaded,
  leaveSheet,
  open,
  openPage,
  press,
  see,
  seeCount,
  sent,
  settled,
  stubResponse,
  tick,
  type,
} from '../support/steps';

after(closeBrowser);

test('a newly added member gets from the home tab to a call with the doctor', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Free Audio Consultation');
      await press(page, /^I agree to the/);
      await see(page, '5. ');
      // More than one button in the dialog can be called Close, hence the last one.
      await page.getByRole('dialog', { name: 'Disclaimer' }).getByRole('button', { name: 'Close' }).last().click();
      await press(page, 'Continue');

      await see(page, 'Select a profile for the audio call');
      await press(page, 'Add Family Member');
      await type(page, 'First Name', 'Nadia');
      await type(page, 'Date of Birth', '25122010');
      await press(page, /^Relationship/);
      await page.getByRole('radio', { name: 'Daughter' }).click();
      await press(page, /^Gender/);
      await page.getByRole('radio', { name: 'Female' }).click();
      await press(page, 'Save & Continue');
      // Saving the new member returns to the picker and does not select her, so she still has to
      // be pressed.
      await press(page, /^Nadia/);

      await press(page, 'Next');
      await see(page, 'Please select at least 1 option.');
      // The order of ticking matters for the check below: the ids are sent as 6, 14, 1, in the
      // order chosen and not sorted.
      for (const symptom of ['Headache', 'Other symptoms', 'Fever']) await tick(page, symptom);
      await press(page, 'Next');
      // Ticking Other symptoms adds a page for a free text. The spaces around the word must be
      // trimmed before it is sent.
      await type(page, 'Name the symptoms.', ' Hiccups ');
      await press(page, 'Next');
      // This second Next belongs to the question about the duration, which has no answer yet and
      // must therefore refuse to move on.
      await press(page, 'Next');
      await see(page, 'Please select 1 option.');
      await page.getByRole('radio', { name: '2 to 3 days' }).click();
      const path = '/doctor-consultation/user-diagnosis';
      // A reply with status 200 but success false has to count as a failure. It is given once, so
      // pressing Next again sends the same answers successfully.
      await stubResponse(sandbox, { method: 'POST', path, status: 200, body: { success: false }, times: 1 });
      await press(page, 'Next');
      await see(page, 'Your answers could not be saved. Please try again.');
      await press(page, 'Next');
      await press(page, 'Start Audio Call');

      await see(page, 'Rate Free Audio Consultation');
      // The last request is compared because the first was turned down. The free text goes under a
      // key with a space in it, and the symptom itself stays in the list as 14.
      assert.deepEqual((await sent(sandbox, path)).at(-1)?.body, {
        uuid: '8b3e4c30-7b3e-11ee-8c99-0242ac120002',
        durationId: '2',
        symptoms: ['6', '14', '1'],
        'Other symptom': 'Hiccups',
      });
      // The callback runs inside the page, where window.phone lives. Exactly one open entry is
      // expected, so a number dialled twice would fail as well.
      const dialled = await page.evaluate(() => window.phone.asked().filter(({ what }) => what === 'open'));
      assert.deepEqual(dialled, [{ what: 'open', url: 'tel:12346' }]);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('quitting returns to where the flow began; symptoms that fail to load can be retried', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'AccessTreatment');
      await press(page, /^Free Doctor Consultation/);
      await press(page, 'Continue');
      // Requests still running from the page before have to end, so that the failure below is kept
      // for the loading of the symptoms.
      await settled(page);
      await failOnce(sandbox, 'GET', '*/diagnosis');
      await press(page, /^Start a chat/);
      await press(page, 'Try again');
      await tick(page, 'Cough');
      await press(page, 'Next');
      await page.getByRole('radio').first().waitFor();
      await press(page, 'Close');
      await see(page, 'Are you sure to quit Free Doctor Consultation (chat)?');
      await press(page, 'Proceed');
      // The questions must really be gone from the document and not merely covered by the page
      // underneath.
      await page.getByRole('radio').first().waitFor({ state: 'detached' });
      await page.getByRole('heading', { name: 'Free Doctor Consultation' }).last().waitFor();
      // A single step back has to reach the home tab. Any question page left in the history would
      // show up here instead.
      await back(page);
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('both consultations are introduced once, and a Basic member is offered the upgrade', async () => {
  await journey(
    async (page, sandbox) => {
      await openPage(page, 'AccessTreatment');
      await press(page, /^Specialist Consultation/);
      await press(page, 'Continue');
      // The specialist service is a page within a frame, which the ordinary page locators do not
      // search.
      await page.frameLocator('iframe').getByRole('heading', { name: 'LifePlus' }).waitFor();
      await press(page, 'Close');
      await see(page, 'You have quit Specialist Consultation');
      await leaveSheet(page, 'OK');
      // The visit is read before the free consultation below records its own, so the first entry
      // is the specialist one.
      const [visit] = await sent(sandbox, '/user-activity/v1/save');
      assert.deepEqual(visit?.body, {
        uuid: '9c4f5d40-7b3e-11ee-8c99-0242ac120002',
        activityCategory: 'Specialist Consultation',
        activitySubCategory: 'Doctor consultation',
      });

      await openPage(page, 'AccessTreatment');
      await press(page, /^Specialist Consultation/);
      await press(page, 'Continue');
      await press(page, 'Close');
      await see(page, 'Your Specialist Consultation information has been cleared.');

      // The introduction is opened directly with chat as its next route, which is why the picker
      // at the end asks for a profile for the chat.
      await open(page, 'FreeDoctorSplash', { nextRoute: 'chat' });
      await failOnce(sandbox, 'POST', '/user-activity/v1/save');
      await press(page, 'Continue');
      await see(page, 'This could not be saved. Please try again.');
      await press(page, 'Continue');
      await see(page, 'Select a profile for the chat consultation');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  );
  // A second journey is needed because the membership comes with the signed-in store, and each
  // journey takes just one.
  await journey(
    async (page) => {
      await openPage(page, 'AccessTreatment');
      await press(page, /^Specialist Consultation/);
      await press(page, 'Upgrade for Specialist Doctor Consultation');
      await see(page, 'Upgrade membership');
    },
    { store: signedInStore('karim@example.test') },
  );
});

test('a prescription of an earlier consultation is saved and opened', () =>
  journey(
    async (page, sandbox) => {
      const history = '/doctor-consultation/prescription-history/*';
      await homeLoaded(page);
      // The home tab has loaded by now, so the failure falls to the history page and its Try
      // again.
      await failOnce(sandbox, 'GET', history);
      await openPage(page, 'PrescriptionHistory');
      await press(page, 'Try again');
      const view = page.getByRole('link', { name: /^View/ });
      await see(page, 'Dr. Tanvir Ahmed');
      await seeCount(view, 2);
      // In a refusal the data field holds the text for the user, where a successful download would
      // have its content. The page has to look at success before it uses data.
      const refused = { success: false, data: 'Please ask the doctor for it.' };
      await stubResponse(sandbox, {
        method: 'GET',
        path: '*/download-prescription/*',
        status: 200,
        body: refused,
        times: 1,
      });
      await view.first().click();
      await see(page, 'Please ask the doctor for it.');
      await view.first().click();
      // The file is saved some time after the click, so the test waits for the entry to appear
      // before it reads the list.
      await page.waitForFunction(() => window.phone.asked().some(({ what }) => what === 'save'));
      const [saved] = (await page.evaluate(() => window.phone.asked())).filter(({ what }) => what === 'save');
      // Only the file name matters, so the whole entry is turned into text and searched, whichever
      // field holds the name.
      assert.match(JSON.stringify(saved), /Doctor_Prescription-90127\.pdf/);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
