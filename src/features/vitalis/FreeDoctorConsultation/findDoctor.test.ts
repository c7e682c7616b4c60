import type { Socket } from 'socket.io-client';
import type { StoreApi } from 'zustand';
import type { SecureKey } from '@/platform/storageKeys';
import { liveSandbox } from '@/testing/liveSandbox';
import { dropConnections, tellPatients } from '../../../../sandbox/services/telemedicine';

const rahim = '8b3e4c30-7b3e-11ee-8c99-0242ac120002';
const booking = { method: 'POST', path: '/doctor-consultation/schedule-doctor-appointment' };
const welcome = [{ _id: 1, user: { _id: 1, name: 'Bot' }, text: 'Welcome', type: 'TEXT' }];

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let chat: ReturnType<typeof import('./chat').openChat>;
let call: ReturnType<typeof import('./videoCall').openCall>;
const onFail = jest.fn();

beforeAll(async () => {
  sandbox = await liveSandbox();
  const { signedInStore } = await import('../../../../sandbox/sessions');
  const { secureStore } = await import('@/platform/secureStore');
  for (const [key, value] of Object.entries(signedInStore('rahim.khan@example.test')))
    if (key.startsWith('secure:')) await secureStore.set(key.slice(7) as SecureKey, value);
});
beforeEach(async () => void (await sandbox.reset()));
afterEach(() => {
  chat?.leave();
  call?.leave();
  jest.restoreAllMocks();
});
afterAll(() => sandbox.close());

async function startChat(visitor: object = { relationship: 'Myself', associateId: 3 }) {
  const { openChat } = await import('./chat');
  chat = openChat({ visitor: { uuid: rahim, ...visitor }, welcome, onFail });
  chat.start();
}
async function startCall() {
  const { openCall } = await import('./videoCall');
  call = openCall({ visitor: { uuid: rahim }, onFail });
  call.start();
}

/** Resolves once the store's state meets the condition. */
const until = <State>(store: Pick<StoreApi<State>, 'getState' | 'subscribe'>, holds: (state: State) => unknown) =>
  new Promise<State>((resolve) => {
    const check = (state: State) => {
      if (!holds(state)) return;
      stop();
      resolve(state);
    };
    const stop = store.subscribe(check);
    check(store.getState());
  });

type Chat = ReturnType<typeof chat.store.getState>;
const says = (text: string) => (state: Chat) => state.messages.some((message) => message.text?.includes(text));
const events = async () => (await sandbox.sent()).filter(({ method }) => method === 'EVENT');
const eventCount = async () => (await events()).length;
const heard = async () => (await events()).map(({ body }) => (body as { message: object }).message);
const requests = (): typeof import('@/services/requests/telemedicine') => require('@/services/requests/telemedicine');

async function reaches(count: () => Promise<number>, wanted: number) {
  const end = Date.now() + 45_000;
  while ((await count()) < wanted && Date.now() < end);
  expect(await count()).toBeGreaterThanOrEqual(wanted);
}

test('a chat books a doctor, exchanges messages and closes', async () => {
  await startChat();
  const { messages } = await until(chat.store, says('I am Dr.'));
  expect(messages.map(({ type }) => type)).toEqual(['TEXT', 'DOCTOR_INFO', 'TEXT']);
  expect((await sandbox.sent())[0]?.body).toEqual({ userId: rahim, type: 'CHAT', associateId: null });

  chat.write(' I have a cough ');
  chat.send();
  chat.send();
  chat.write('since Monday');
  await until(chat.store, says('Do you have a fever'));
  expect(chat.store.getState().draft).toBe('since Monday');
  expect(await heard()).toEqual([{ type: 'TEXT', data: 'I have a cough' }]);

  chat.send();
  await until(chat.store, ({ messages }) => messages.some(({ image }) => image));
  chat.write('ধন্যবাদ');
  chat.send();
  await until(chat.store, ({ isClosed }) => isClosed);
  expect(says('প্রেসক্রিপশন')(chat.store.getState())).toBe(true);
  expect(chat.store.getState().messages[0]).toMatchObject({
    type: 'ATTACHMENT',
    text: expect.stringMatching(/\.pdf$/),
  });
  chat.write('One more question');
  chat.send();
  expect(await heard()).toHaveLength(3);
});

test('a message written offline reaches the doctor exactly once after reconnecting', async () => {
  const createChatRoom = jest.spyOn(requests(), 'createChatRoom');
  await startChat({ relationship: 'Son', associateId: 102 });
  await until(chat.store, says('I am Dr.'));
  expect((await sandbox.sent())[0]?.body).toMatchObject({ associateId: 102 });
  const socket: Socket = await createChatRoom.mock.results[0]?.value;
  await Promise.all([new Promise((lost) => socket.once('disconnect', lost)), dropConnections()]);
  chat.write('Are you there?');
  chat.send();
  await until(chat.store, says('Do you have a fever'));
  expect(await heard()).toEqual([{ type: 'TEXT', data: 'Are you there?' }]);
  expect(await chat.close()).toBe(true);
  const cards = chat.store.getState().messages.filter(({ type }) => type === 'DOCTOR_INFO');
  expect(new Set(cards.map(({ _id }) => _id)).size).toBe(2);
});

test('a malformed message from the partner adds no entry and does not end the chat', async () => {
  await startChat();
  const before = (await until(chat.store, says('I am Dr.'))).messages.length;
  const messages = [null, { type: 'IMAGE', data: null }, { type: 'TEXT', data: {} }, { type: null, data: ' Rest ' }];
  for (const payload of [null, { data: null }, ...messages.map((message) => ({ data: { message, timestamp: null } }))])
    tellPatients('INCOMING_CHAT_MESSAGE', payload as object);
  const { messages: shown } = await until(chat.store, says('Rest'));
  expect(shown).toHaveLength(before + 1);
  expect(shown[0]?.createdAt?.getTime()).toBeGreaterThan(0);
});

test("a photo is uploaded with only the partner's token, and its URL is sent to the doctor", async () => {
  await startChat();
  await until(chat.store, ({ hasConnected }) => hasConnected);
  const photo = { path: 'file:///photo.jpg', mime: 'image/jpeg' };
  const uploaded = { success: true, data: { url: 'https://partner.test/1' } };
  const upload = { method: 'POST', path: '/image_service/chat/patient', status: 200, body: uploaded };
  await sandbox.stubResponse(upload);
  expect(await chat.sendPhoto(photo)).toBe(true);
  expect(chat.store.getState().messages[0]).toMatchObject({ image: photo.path });
  await until(chat.store, says('I have received it'));
  expect(await heard()).toEqual([{ type: 'IMAGE', data: 'https://partner.test/1' }]);
  const { headers } = (await sandbox.sent()).find(({ path }) => path.startsWith('/image_service')) ?? {};
  expect(headers?.authorization).toBe(chat.store.getState().booking?.jwtToken);
  expect(headers).not.toHaveProperty('consumer-info');

  await sandbox.stubResponse({ ...upload, delayMs: 300 });
  const sending = chat.sendPhoto(photo);
  tellPatients('INCOMING_CHAT_CLOSED');
  expect(await sending).toBe(false);
  expect(await heard()).toHaveLength(1);
});

test('a call rings again after a lost connection, and not after its end', async () => {
  await startCall();
  const { booking: found } = await until(call.store, (state) => state.isMeeting);
  expect((await sandbox.sent())[0]?.body).toEqual({ userId: rahim, type: 'VIDEO' });
  const room = { orderID: found?.orderID, roomID: `${found?.doctorID}${found?.orderID}` };
  await dropConnections();
  await reaches(eventCount, 2);
  tellPatients('DOCTOR_CALL_REJECTED');
  await until(call.store, (state) => !state.isMeeting);
  tellPatients('DOCTOR_CALL_ACCEPTED');
  await until(call.store, (state) => state.isMeeting);
  call.end();
  await reaches(eventCount, 3);
  tellPatients('DOCTOR_CALL_ACCEPTED');
  await dropConnections();
  await new Promise((resolve) => setTimeout(resolve, 2000));
  expect(call.store.getState()).toMatchObject({ hasEnded: true, isMeeting: false });
  expect((await events()).map(({ path, body }) => [path.replace('/socket/', ''), body])).toEqual([
    ['PATIENT_OUTGOING_CALL', room],
    ['PATIENT_OUTGOING_CALL', room],
    ['PATIENT_CALL_CANCELLED', room],
  ]);
});

test('the doctor is notified when the patient leaves the meeting', async () => {
  await startCall();
  await until(call.store, (state) => state.isMeeting);
  call.leave();
  await reaches(eventCount, 2);
  expect((await events())[1]?.path).toBe('/socket/PATIENT_CALL_CANCELLED');
});

describe('the booking timer', () => {
  let timers: { run: () => Promise<void>; id: unknown }[];
  beforeEach(() => {
    timers = [];
    const real = setInterval;
    jest.spyOn(global, 'setInterval').mockImplementation(((run: () => Promise<void>, ms = 0) => {
      const id = real(run, ms);
      if (ms >= 180_000) timers.push({ run, id });
      return id;
    }) as typeof setInterval);
    jest.spyOn(global, 'clearInterval');
  });
  /** Fires the timers that are still running, and waits for their booking requests. */
  async function tick() {
    const stopped = jest.mocked(clearInterval).mock.calls.map(([id]): unknown => id);
    await Promise.all(timers.filter(({ id }) => !stopped.includes(id)).map(({ run }) => run()));
  }
  const timerStarted = () => reaches(async () => (await sandbox.sent()) && timers.length, 1);
  const asked = async () => (await sandbox.sent()).filter(({ path }) => path === booking.path).length;
  const noDoctor = { ...booking, status: 200, body: { data: { doctorID: '' } } };

  test.each([
    ['chat', startChat, () => chat, 1],
    ['call', startCall, () => call, 2],
  ])(
    'a %s gives up after its last retry, and closing the notice sends no further booking',
    async (_kind, start, opened, ticks) => {
      await sandbox.stubResponse(noDoctor);
      await start();
      await reaches(asked, 1);
      await timerStarted();
      const isBusy = () => opened().store.getState().isBusy;
      for (let time = 0; time < ticks; time++) {
        expect(isBusy()).toBe(false);
        await tick();
      }
      expect(isBusy()).toBe(true);
      opened().dismissBusy();
      await tick();
      expect([isBusy(), await asked()]).toEqual([false, 1 + ticks]);
    },
  );

  test('connects to a doctor booked by a retry', async () => {
    await sandbox.stubResponse({ ...booking, status: 500, body: {}, times: 1 });
    await startChat();
    await reaches(asked, 1);
    await tick();
    expect((await until(chat.store, ({ hasConnected }) => hasConnected)).isBusy).toBe(false);
  });

  test('a retry books no second doctor while the first is being rung', async () => {
    // The partner rejects this token, so the doctor never accepts.
    await sandbox.stubResponse({ ...booking, status: 200, body: { data: { doctorID: 1, jwtToken: 'x' } }, times: 1 });
    await startCall();
    await timerStarted();
    await tick();
    await tick();
    expect(await asked()).toBe(1);
    expect(call.store.getState()).toMatchObject({ booking: { doctorID: 1 }, isBusy: false, isMeeting: false });
  });

  test.each([
    ['the patient has left', async () => chat.leave(), undefined],
    ['a retry has booked another doctor', tick, expect.stringMatching(/^Dr\./)],
  ])('ignores a doctor who is assigned after %s', async (_when, meanwhile, doctorName) => {
    const initConsultation = jest.spyOn(requests(), 'initConsultation');
    const createChatRoom = jest.spyOn(requests(), 'createChatRoom');
    const data = { doctorID: 99, doctorName: 'Late', jwtToken: 'x' };
    await sandbox.stubResponse({ ...booking, status: 200, body: { data }, hold: true, times: 1 });
    await startChat();
    await reaches(asked, 1);
    await meanwhile();
    await sandbox.release();
    await initConsultation.mock.results[0]?.value;
    await asked();
    expect(createChatRoom).toHaveBeenCalledTimes(doctorName ? 1 : 0);
    expect(chat.store.getState().booking?.doctorName).toEqual(doctorName);
  });
});
