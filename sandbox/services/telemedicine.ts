import type { Server } from 'node:http';
import { Hono } from 'hono';
import { type Socket, Server as SocketServer } from 'socket.io';
import type { ConsultationBooking } from '@/services/requests/telemedicine';
import { record } from '../control';
import { type Doctor, doctors, photoOf } from '../data/doctors';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';
import { type Appointment, appointments, prescriptionOf } from './doctorConsultation';
import { memberOf } from './family';

/** A booked consultation. Its token encodes all of it, so that any sandbox instance can read it. */
type Visit = { id: number; kind: 'CHAT' | 'VIDEO'; uuid: string; patient: string; doctorId: number; host: string };

const tokenOf = (visit: Visit) => Buffer.from(JSON.stringify(visit)).toString('base64url');

function visitOf(token: string | undefined): Visit | undefined {
  try {
    return JSON.parse(Buffer.from(token ?? '', 'base64url').toString());
  } catch {
    return undefined;
  }
}

/** The number of messages that the doctor has sent, by open chat. */
const chats = resettable(() => new Map<number, number>());
const files = resettable(() => new Map<string, File>());
const count = resettable(() => ({ visits: 0 }));

const script = {
  en: [
    'Thank you for telling me. Do you have a fever, and have you taken any medicine for it?',
    'Please drink plenty of water and rest. You can send me a photo or a test report if you have one.',
    'I have written your prescription. Take the medicines after meals, and call again if you are not better in three days.',
  ],
  bd: [
    'জানানোর জন্য ধন্যবাদ। আপনার কি জ্বর আছে? এর জন্য কোনো ওষুধ খেয়েছেন কি?',
    'বেশি করে পানি পান করুন এবং বিশ্রাম নিন। কোনো ছবি বা পরীক্ষার রিপোর্ট থাকলে আমাকে পাঠাতে পারেন।',
    'আমি আপনার প্রেসক্রিপশন লিখে দিয়েছি। খাবারের পরে ওষুধ খাবেন, তিন দিনে ভালো না হলে আবার যোগাযোগ করুন।',
  ],
};
const thanks = { en: 'Thank you, I have received it.', bd: 'ধন্যবাদ, আমি এটি পেয়েছি।' };
const languageOf = (text: string) => (/[\u0980-\u09ff]/.test(text) ? 'bd' : 'en');

const THINKING_MS = 700;
const later = (work: () => void, ms = THINKING_MS) => setTimeout(work, ms).unref();

/** The doctor's side of a chat: three replies, the last with a prescription, then the chat ends. */
function chat(socket: Socket, visit: Visit, doctor: Doctor) {
  const say = (type: string, data: string) =>
    socket.emit('INCOMING_CHAT_MESSAGE', { data: { message: { type, data }, timestamp: Date.now() } });
  let language: keyof typeof script = 'en';

  const takeTurn = () => {
    const turn = chats.now.get(visit.id) ?? 0;
    chats.now.set(visit.id, turn + 1);
    return turn;
  };
  if (!chats.now.get(visit.id)) {
    takeTurn();
    later(() => say('TEXT', `Hello, I am ${doctor.name}. How do you feel?\nহ্যালো, আমি আপনার ডাক্তার। আপনার কেমন লাগছে?`));
  }
  socket.on('OUTGOING_MESSAGE_FOR_ORVANTA', ({ message }: { message: { type: string; data: string } }) => {
    if (message.type !== 'TEXT') return void later(() => say('TEXT', thanks[language]));
    language = languageOf(message.data);
    const turn = takeTurn();
    later(() => {
      say('TEXT', script[language][turn - 1] ?? thanks[language]);
      if (turn === 2) say('IMAGE', `${visit.host}/pictures/warmDrink.png`);
      if (turn !== 3) return;
      say('ATTACHMENT', prescribe(visit, doctor));
      later(() => socket.emit('INCOMING_CHAT_CLOSED', {}));
    });
  });
}

/** Adds the prescription to the patient's history; the chat gets its URL. */
function prescribe({ id, uuid, patient, host }: Visit, doctor: Doctor) {
  const appointment: Appointment = {
    id,
    uuid,
    patient,
    doctor,
    at: new Date(),
    diagnosis: 'Seasonal flu',
    medicines: [['Paracetamol 500 mg', '1 + 1 + 1 after meals, 3 days']],
  };
  appointments.now.unshift(appointment);
  const name = `Prescription-${id}.pdf`;
  files.now.set(
    name,
    new File([Buffer.from(prescriptionOf(appointment), 'base64')], name, { type: 'application/pdf' }),
  );
  return `${host}/image_service/files/${name}`;
}

/** The doctor takes each call after a few seconds. */
function ring(socket: Socket) {
  socket.on('PATIENT_OUTGOING_CALL', () => later(() => socket.emit('DOCTOR_CALL_ACCEPTED', {}), 3 * THINKING_MS));
}

let partner: SocketServer;

/** The telemedicine partner's socket, on the same server as the HTTP services. */
export function attachTelemedicine(server: Server) {
  partner = new SocketServer(server, { transports: ['websocket'], serveClient: false, cors: { origin: '*' } });
  partner.on('connection', (socket) => {
    const visit = visitOf(String(socket.handshake.query.auth));
    const doctor = doctors.find(({ id }) => id === visit?.doctorId);
    if (!visit || !doctor) return void socket.disconnect();
    socket.onAny((event, body) => record(`/socket/${event}`, body));
    if (visit.kind === 'CHAT') chat(socket, visit, doctor);
    else ring(socket);
  });
}

/** For tests: triggers events that the partner sends on its own. */
export const tellPatients = (event: string, body: object = {}) => partner.emit(event, body);
/** Unlike after a dropped connection, the app does not reconnect. */
export const endSockets = () => partner.disconnectSockets();
export const dropConnections = async () => {
  for (const { id } of await partner.fetchSockets()) partner.sockets.sockets.get(id)?.conn.close();
};

type Booked = { userId: string; type: Visit['kind']; associateId?: number | string | null };

const gateway = new Hono()
  .basePath('/doctor-consultation')
  .use(signedIn)
  .post('/schedule-doctor-appointment', async (c) => {
    const { userId, type, associateId } = await c.req.json<Booked>();
    const person = personBy(userId);
    if (!person || !['CHAT', 'VIDEO'].includes(type)) return c.json({ success: false }, 400);
    const { firstName, lastName } = (associateId && memberOf(userId, associateId)) || person.profile;
    const id = 90300 + ++count.now.visits;
    const doctor = doctors[id % doctors.length] as Doctor;
    const host = new URL(c.req.url).origin;
    if (type === 'CHAT') chats.now.set(id, 0);
    const visit = { id, kind: type, uuid: userId, patient: `${firstName} ${lastName}`, doctorId: doctor.id, host };
    const data: ConsultationBooking = {
      ...(type === 'CHAT' ? { bookingID: id, chatUrl: host } : { orderID: id, videoUrl: host }),
      doctorID: doctor.id,
      jwtToken: tokenOf(visit),
      doctorName: doctor.name,
      doctorImageUrl: photoOf(doctor, c.req.url),
      doctorBmdcNo: doctor.bmdcNo,
    };
    return c.json({ success: true, data });
  })
  .put('/chat-close', async (c) => {
    const { appointmentId } = await c.req.json<{ appointmentId: number }>();
    return c.json({ success: chats.now.delete(appointmentId) });
  });

const images = new Hono()
  .basePath('/image_service')
  .post('/chat/patient', async (c) => {
    if (!visitOf(c.req.header('Authorization'))) return c.json({ success: false }, 401);
    const { type, file } = await c.req.parseBody();
    if (!(file instanceof File) || !['ATTACHMENT', 'IMAGE'].includes(String(type)))
      return c.json({ success: false }, 400);
    const name = `${files.now.size + 1}-${file.name}`;
    files.now.set(name, file);
    return c.json({ success: true, data: { url: `${new URL(c.req.url).origin}/image_service/files/${name}` } });
  })
  .get('/files/:name', async (c) => {
    const file = files.now.get(c.req.param('name'));
    if (!file) return c.notFound();
    return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type });
  });

export const telemedicine = new Hono().route('/', gateway).route('/', images);
