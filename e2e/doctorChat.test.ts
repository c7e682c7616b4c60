import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../sandbox/sessions';
import { dropConnections, tellPatients } from '../sandbox/telemedicine';
import { closeBrowser, eventually, journey } from './browser';
import { back, leaveSheet, openPage, plan, press, see, sent, sheetClosed, type } from './steps';

after(closeBrowser);

const rahim = { store: signedInStore('rahim.khan@example.test') };

/** From the home tab to the doctor, for a child. */
async function consult(page: Page, kind: string, start: string) {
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

test('a chat with a doctor, from the shortcut to the survey at home', () =>
  journey(async (page, sandbox) => {
    await consult(page, 'Free Chat Consultation', 'Start Chat Session');
    await page.getByText(/I am Dr\./).waitFor();
    const [booking] = await sent(sandbox, '/doctor-consultation/schedule-doctor-appointment');
    assert.deepEqual([booking?.body.type, booking?.body.associateId], ['CHAT', 102]);

    await say(page, 'My son has had a fever since Monday.');
    await page.getByText(/have you taken any medicine/).waitFor();
    await page.getByRole('button', { name: 'Attach a photo or a file' }).click();
    const choosing = page.waitForEvent('filechooser');
    await press(page, 'Upload File');
    const file = { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('none') };
    await (await choosing).setFiles(file);
    await page.getByText(/Only PDF and Docx/).waitFor();
    await page.getByRole('button', { name: 'Attach a photo or a file' }).click();
    await press(page, 'Take Photo');
    await press(page, 'Send the photo');
    await see(page, 'Thank you, I have received it.');

    await dropConnections();
    await page.getByText(/The connection is lost/).waitFor();
    await say(page, 'He has a cough too.');
    await page.getByText(/drink plenty of water/).waitFor();
    await page.evaluate(() => window.phone.online(false));
    await see(page, 'No internet connection!');
    await page.evaluate(() => window.phone.online(true));
    await sheetClosed(page);
    await back(page);
    await leaveSheet(page, 'Close');
    await say(page, 'Thank you.');

    await see(page, 'The chat consultation has ended.');
    await see(page, 'Zayan Khan');
    await press(page, 'Download');
    const saved = () => page.evaluate(() => window.phone.asked().find(({ what }) => what === 'save')?.path);
    await eventually(async () => assert.match(String(await saved()), /^Download\/Prescription-\d+\.pdf$/));
    await press(page, 'Go to Home');
    await press(page, 'Proceed');
    await page.getByText('Rate Free Chat Consultation').waitFor();
    assert.equal((await sent(sandbox, '/doctor-consultation/chat-close')).length, 0);
  }, rahim));

test('a chat that the partner does not close can be left all the same', () =>
  journey(async (page, sandbox) => {
    await openPage(page, 'DoctorChat', { relationship: 'Myself' });
    await page.getByText(/I am Dr\./).waitFor();
    const path = '/doctor-consultation/chat-close';
    await plan(sandbox, { method: 'PUT', path, status: 500, body: {} });
    await press(page, 'Close');
    await press(page, 'Proceed');
    await see(page, 'Something went wrong while closing the chat');
    await press(page, 'Proceed');
    await see(page, 'Make a video call');
  }, rahim));

test('a video call with a doctor', () =>
  journey(async (page, sandbox) => {
    await consult(page, 'Free Video Consultation', 'Start Video Call');
    await page.getByText(/We have found you a doctor/).waitFor();
    const meeting = page.frameLocator('iframe').last().frameLocator('iframe');
    await meeting.getByText(/^Dr\. /).waitFor();
    tellPatients('DOCTOR_CALL_REJECTED');
    await page.getByText(/We have found you a doctor/).waitFor();
    tellPatients('DOCTOR_CALL_ACCEPTED');
    await meeting.getByRole('button', { name: 'Leave the meeting' }).click();
    await see(page, 'The consultation has ended');
    await eventually(async () => assert.equal((await sent(sandbox, '/socket/PATIENT_CALL_CANCELLED')).length, 1));
    await press(page, 'Close');
    await page.getByText('Rate Free Doctor Consultation').waitFor();
  }, rahim));
