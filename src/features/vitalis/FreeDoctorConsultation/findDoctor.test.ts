import type { StoreApi } from 'zustand';
import { dropConnections, tellPatients } from '../../../../sandbox/telemedicine';
import type { Reachability } from '../../../platform/networkTypes';
import { liveSandbox } from '../../../testing/liveSandbox';

const mockListeners = new Set<(state: Reachability) => void>();
jest.mock('../../../platform/network', () => ({
  onReachability(listener: (state: Reachability) => void) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
const becomes = (isConnected: boolean) => mockListeners.forEach((listener) => void listener({ isConnected }));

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
  const { secureStore } = await import('../../../platform/secureStore');
  for (const [key, value] of Object.entries(signedInStore('rahim.khan@example.test')))
    if (key.startsWith('secure:')) await secureStore.set(key.slice(7), value);
});
beforeEach(async () => void (await sandbox.reset()));
afterEach(() => {
  chat?.leave();
  call?.leave();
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

/** Waits until it has come to this. */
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
const moment = () => new Promise((resolve) => setTimeout(resolve, 300));

async function reaches(count: () => Promise<number>, wanted: number) {
  const end = Date.now() + 45_000;
  while ((await count()) < wanted && Date.now() < end);
  expect(await count()).toBeGreaterThanOrEqual(wanted);
}

test('a chat, from the booking to the end', async () => {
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

test('what is written without a connection reaches the doctor once, when it is back', async () => {
  await startChat({ relationship: 'Son', associateId: 102 });
  await until(chat.store, says('I am Dr.'));
  expect((await sandbox.sent())[0]?.body).toMatchObject({ associateId: 102 });
  await dropConnections();
  await until(chat.store, ({ connection }) => connection === 'lost');
  chat.write('Are you there?');
  chat.send();
  await until(chat.store, says('Do you have a fever'));
  expect(await heard()).toEqual([{ type: 'TEXT', data: 'Are you there?' }]);
  expect(await chat.close()).toBe(true);
  const cards = chat.store.getState().messages.filter(({ type }) => type === 'DOCTOR_INFO');
  expect(new Set(cards.map(({ _id }) => _id)).size).toBe(2);
});

test('a photo goes to the partner with its token alone, and its address to the doctor', async () => {
  await startChat();
  await until(chat.store, ({ connection }) => connection === 'open');
  const photo = { path: 'file:///photo.jpg', mime: 'image/jpeg' };
  const uploaded = { success: true, data: { url: 'https://partner.test/1' } };
  const upload = { method: 'POST', path: '/image_service/chat/patient', status: 200, body: uploaded };
  await sandbox.answer(upload);
  expect(await chat.sendPhoto(photo)).toBe(true);
  expect(chat.store.getState().messages[0]).toMatchObject({ image: photo.path });
  await until(chat.store, says('I have received it'));
  expect(await heard()).toEqual([{ type: 'IMAGE', data: 'https://partner.test/1' }]);
  const { headers } = (await sandbox.sent()).find(({ path }) => path.startsWith('/image_service')) ?? {};
  expect(headers?.authorization).toBe(chat.store.getState().booking?.jwtToken);
  expect(headers).not.toHaveProperty('consumer-info');

  await sandbox.answer({ ...upload, delayMs: 300 });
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

test('a doctor learns that the patient has left the meeting', async () => {
  await startCall();
  await until(call.store, (state) => state.isMeeting);
  call.leave();
  await reaches(eventCount, 2);
  expect((await events())[1]?.path).toBe('/socket/PATIENT_CALL_CANCELLED');
});

describe('without a doctor', () => {
  let askAgain: (() => unknown) | undefined;
  beforeEach(() => {
    const real = setInterval;
    jest.spyOn(global, 'setInterval').mockImplementation(((run: () => void, ms?: number) => {
      if (ms && ms >= 180_000) askAgain = run;
      return real(run, ms);
    }) as typeof setInterval);
  });
  afterEach(() => jest.restoreAllMocks());
  const asked = async () => (await sandbox.sent()).filter(({ path }) => path === booking.path).length;

  test('the patient is told after the second try, may wait on, and gets the doctor who is free then', async () => {
    await sandbox.answer({ ...booking, status: 200, body: { data: { doctorID: '' } }, times: 1 });
    await startChat();
    await reaches(asked, 1);
    await sandbox.answer({ ...booking, status: 500, body: {}, times: 1 });
    askAgain?.();
    await until(chat.store, ({ isBusy }) => isBusy);
    expect(await chat.close()).toBe(true);
    chat.wait();
    askAgain?.();
    await until(chat.store, ({ connection, isBusy }) => connection === 'open' && !isBusy);
    expect(await asked()).toBe(3);
  });

  test('who was offline is heard as soon as the connection is back, and only once', async () => {
    await sandbox.answer({ ...booking, status: 503, body: {}, times: 1 });
    await startChat();
    await reaches(asked, 1);
    becomes(false);
    becomes(true);
    await until(chat.store, ({ connection }) => connection === 'open');
    becomes(false);
    becomes(true);
    await moment();
    expect(await asked()).toBe(2);
  });

  test('a call is tried three times before all doctors are busy', async () => {
    await sandbox.answer({ ...booking, status: 200, body: {} });
    await startCall();
    await reaches(asked, 1);
    await askAgain?.();
    expect(call.store.getState().isBusy).toBe(false);
    askAgain?.();
    await until(call.store, (state) => state.isBusy);
    expect(await asked()).toBe(3);
  });

  test('a doctor who is found after the patient has left is not called', async () => {
    await sandbox.answer({ ...booking, status: 200, body: { data: { doctorID: 1, jwtToken: 'x' } }, delayMs: 300 });
    await startChat();
    chat.leave();
    await reaches(asked, 1);
    await moment();
    expect(chat.store.getState().booking).toBeUndefined();
  });
});
