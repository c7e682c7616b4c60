/*
 * Runs the free consultations with a doctor, by chat and by video, in a browser against the
 * sandbox. Every test is wrapped in `journey`, which supplies the page and the sandbox, and starts
 * from the same signed-in store. The page shows what the patient sees, and `sent` shows which
 * requests the sandbox received. The doctor's side is moved on by calls into the telemedicine
 * service, so each of those calls must come after the page has reached the state it acts on.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { dropConnections, endSockets, tellPatients } from '../../sandbox/services/telemedicine';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  asked,
  back,
  failOnce,
  leaveSheet,
  open,
  openPage,
  press,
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

const rahim = { store: signedInStore('rahim.khan@example.test') };

/** From the home tab to the doctor, for a child. */
async function consult(page: Page, kind: string, start: string) {
  // The name matches by substring and may fit more than one button. Playwright refuses to click an
  // ambiguous locator, so the last match is taken.
  await page.getByRole('button', { name: kind }).last().click();
  await press(page, 'Continue');
  await press(page, /Zayan Khan/);
  await page.getByRole('checkbox', { name: 'Fever' }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: '2 to 3 days' }).click();
  await press(page, 'Next');
  await press(page, start);
}

async function say(page: Page, text: string) {
  await type(page, 'Type your message', text);
  await press(page, 'Send');
}

test('a doctor chat runs from the shortcut to the survey on the home tab', () =>
  journey(async (page, sandbox) => {
    await consult(page, 'Free Chat Consultation', 'Start Chat Session');
    await page.getByText(/I am Dr\./).waitFor();
    // The optional chaining below turns an absent booking into a failed comparison with
    // `undefined` instead of a TypeError.
    const [booking] = await sent(sandbox, '/doctor-consultation/schedule-doctor-appointment');
    assert.deepEqual([booking?.body.type, booking?.body.associateId], ['CHAT', 102]);

    await say(page, 'My son has had a fever since Monday.');
    await page.getByText(/have you taken any medicine/).waitFor();
    await page.getByRole('button', { name: 'Attach a photo or a file' }).click();
    // The wait starts before the press that opens the chooser. Started afterwards, it could miss
    // the event and run into its timeout.
    const choosing = page.waitForEvent('filechooser');
    await press(page, 'Upload File');
    // A plain text file is neither PDF nor Docx, so it must be refused. The attachment menu is
    // then opened again for the photo.
    const file = { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('none') };
    await (await choosing).setFiles(file);
    await page.getByText(/Only PDF and Docx/).waitFor();
    await page.getByRole('button', { name: 'Attach a photo or a file' }).click();
    await press(page, 'Take Photo');
    await press(page, 'Send the photo');
    await see(page, 'Thank you, I have received it.');

    await dropConnections();
    // The first joining message is still in the chat, so a count of 2 shows that the patient has
    // joined again. Only then is the next message sent.
    await seeCount(page.getByText('has joined the chat room'), 2);
    await say(page, 'He has a cough too.');
    await page.getByText(/drink plenty of water/).waitFor();
    await page.evaluate(() => window.phone.online(false));
    await see(page, 'No internet connection!');
    await page.evaluate(() => window.phone.online(true));
    // The offline notice has to be gone before the next message can be typed.
    await sheetClosed(page);
    await say(page, 'Thank you.');

    await see(page, 'The chat consultation has ended.');
    await see(page, 'Zayan Khan');
    // Only the first download fails: the first press shows the error, the second one saves the
    // file.
    await failOnce(sandbox, 'GET', '/image_service/files/*');
    await press(page, 'Download');
    await page.getByText(/could not be downloaded/).waitFor();
    await press(page, 'Download');
    // Joining the paths makes the anchored pattern check the number of files as well. No save
    // gives an empty string and is polled again; two saves give a text with a comma, which does
    // not match.
    await eventually(async () =>
      assert.match((await asked(page, 'save')).map(({ path }) => path).join(), /^Download\/Prescription-\d+\.pdf$/),
    );
    // An empty list proves something only after the page has come to rest; checked earlier, it
    // would pass before a late call to open the file.
    await settled(page);
    assert.deepEqual(await asked(page, 'open'), []);
    await press(page, 'Go to Home');
    await press(page, 'Proceed');
    await page.getByText('Rate Free Chat Consultation').waitFor();
    // The consultation had already ended when the patient left, so leaving sends no close request.
    assert.equal((await sent(sandbox, '/doctor-consultation/chat-close')).length, 0);
  }, rahim));

test('the patient stays in a chat until the partner has closed it; the hardware back button just goes back', () =>
  journey(async (page, sandbox) => {
    await openPage(page, 'DoctorChat', { relationship: 'Myself' });
    await page.getByText(/I am Dr\./).waitFor();
    const path = '/doctor-consultation/chat-close';
    // Two failures are set up, one for each of the next two presses on Proceed. The third press
    // gets the sandbox's own answer.
    await stubResponse(sandbox, { method: 'PUT', path, status: 500, body: {}, times: 2 });
    await press(page, 'Close');
    await press(page, 'Proceed');
    await see(page, 'Something went wrong while closing the chat');
    // The error text is already on the screen, so seeing it again would not show that the second
    // attempt is over. The test waits for the request to be handled and then checks that the chat
    // is still open.
    await untilHandled(page, path, () => press(page, 'Proceed'));
    await seeRoute(page, 'DoctorChat');
    await press(page, 'Proceed');
    await see(page, 'Rate Free Chat Consultation');
    await seeCount(page.getByText('Something went wrong while closing the chat'), 0);
    await leaveSheet(page, 'Close');

    // Both kinds of consultation are left with the hardware back button, which asks for no
    // confirmation. The count of 0 makes sure that the consultation's screen is really gone.
    for (const route of ['DoctorChat', 'DoctorVideoCall']) {
      await open(page, route, { relationship: 'Myself' });
      await page.getByText(/has joined the chat room|We have found you a doctor/).waitFor();
      await back(page);
      await seeRoute(page, 'FreeDoctorConsultation');
      await seeCount(page.getByText(/has joined the chat room|We have found you a doctor/), 0);
    }
    // The three requests are the two failed attempts and the successful one. A fourth would mean
    // that the back button closes the chat too.
    assert.equal((await sent(sandbox, path)).length, 3);
  }, rahim));

test('a chat whose socket the partner has ended says so, takes no message, and is still closed on leaving', () =>
  journey(async (page, sandbox) => {
    await openPage(page, 'DoctorChat', { relationship: 'Myself' });
    await page.getByText(/I am Dr\./).waitFor();
    endSockets();
    await see(page, 'The connection to the doctor has ended.');
    await seeNo(page.getByLabel('Type your message'));
    await press(page, 'Close');
    await press(page, 'Proceed');
    await see(page, 'Rate Free Chat Consultation');
    assert.equal((await sent(sandbox, '/doctor-consultation/chat-close')).length, 1);
  }, rahim));

test('a patient completes a video call with a doctor', () =>
  journey(async (page, sandbox) => {
    await consult(page, 'Free Video Consultation', 'Start Video Call');
    await page.getByText(/We have found you a doctor/).waitFor();
    // Locators are looked up at each use. This one can therefore be defined before the nested
    // frames exist, and it still works after the rejected call has led back to the waiting screen.
    const meeting = page.frameLocator('iframe').last().frameLocator('iframe');
    await meeting.getByText(/^Dr\. /).waitFor();
    tellPatients('DOCTOR_CALL_REJECTED');
    await page.getByText(/We have found you a doctor/).waitFor();
    tellPatients('DOCTOR_CALL_ACCEPTED');
    await meeting.getByRole('button', { name: 'Leave the meeting' }).click();
    await see(page, 'The consultation has ended');
    // Leaving is reported over the socket, which the sandbox lists under a `/socket/` path. The
    // report may arrive after the closing text, hence the polling.
    await eventually(async () => assert.equal((await sent(sandbox, '/socket/PATIENT_CALL_CANCELLED')).length, 1));
    await press(page, 'Close');
    await page.getByText('Rate Free Doctor Consultation').waitFor();
  }, rahim));
