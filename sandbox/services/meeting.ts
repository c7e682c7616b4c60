/*
 * Imitates a meeting server with two routes: a script that defines JitsiMeetExternalAPI, and the
 * page that this script opens in an iframe. The button for leaving posts readyToClose to the
 * parent window; the script checks that the message comes from its own frame and calls the
 * listener stored under that name. One listener is kept per event, so a second replaces the first.
 * The caller has to end with dispose, or the message handler and the frame stay. Script and page
 * agree on the message and the /meeting/ path, so change both sides together.
 */
import { Hono } from 'hono';
import { doctors } from '../data/doctors';

/** The part of the meeting server's client that the app uses: it joins a room in an iframe and reports when the call ends. */
const client = `
window.JitsiMeetExternalAPI = class {
  listeners = {};
  constructor(domain, { roomName, parentNode, noSSL }) {
    this.frame = Object.assign(document.createElement('iframe'), {
      src: (noSSL ? 'http://' : 'https://') + domain + '/meeting/' + roomName,
      allow: 'camera; microphone; autoplay',
      title: 'Meeting',
      style: 'border: 0; width: 100%; height: 100%',
    });
    parentNode.append(this.frame);
    this.hear = ({ source, data }) => source === this.frame.contentWindow && this.listeners[data]?.();
    addEventListener('message', this.hear);
  }
  addListener(event, listener) { this.listeners[event] = listener }
  dispose() { removeEventListener('message', this.hear); this.frame.remove() }
}`;

/**
 * The keys are also the ids of the buttons, and the page's script reaches the elements by these
 * ids as global names. Renaming a key means changing that script too, and for hangup also the
 * style. The values are SVG paths drawn in a box of 24 by 24.
 */
const icons = {
  microphone: 'M12 3a3 3 0 0 0-3 3v6a3 3 0 0 0 6 0V6a3 3 0 0 0-3-3zM6 11a6 6 0 0 0 12 0M12 17v4',
  camera: 'M3 7h12v10H3zM15 11l6-4v10l-6-4',
  hangup: 'M4 15c0-6 16-6 16 0l-4 1v-3c-2-1-6-1-8 0v3z',
};
/**
 * An icon has no text, so the label is given to screen readers through aria-label. Microphone and
 * camera only toggle their own look in the page; nothing is recorded.
 */
const button = (name: keyof typeof icons, label: string) =>
  `<button id="${name}" aria-label="${label}"><svg viewBox="0 0 24 24"><path d="${icons[name]}"/></svg></button>`;

/** An illustration of a nodding doctor, and the call buttons. */
const page = ({ name, picture }: (typeof doctors)[number]) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${name}</title>
<style>
  body { margin: 0; height: 100vh; overflow: hidden; color: #fff; background: #16242e; font: 16px/1.4 system-ui, sans-serif }
  .doctor { position: absolute; inset: 0; background: url(/pictures/${picture}.png) center 40% / contain no-repeat; animation: nod 4s ease-in-out infinite }
  @keyframes nod { 50% { transform: scale(1.01) translateY(3px) } }
  header { position: absolute; inset: 0 0 auto; padding: 24px 20px; background: linear-gradient(#000a, #0000) }
  .me { position: absolute; right: 16px; bottom: 120px; width: 84px; height: 120px; border-radius: 12px; border: 2px solid #fff; display: grid; place-items: center; background: #0061a0 }
  footer { position: absolute; inset: auto 0 0; padding: 24px; display: flex; justify-content: center; gap: 20px; background: linear-gradient(#0000, #000a) }
  button { width: 56px; height: 56px; border: 0; border-radius: 50%; background: #0008; cursor: pointer }
  button.off { opacity: .4 }
  #hangup { background: #dd2224 }
  svg { width: 28px; fill: none; stroke: #fff; stroke-width: 2; stroke-linecap: round; stroke-linejoin: round }
</style>
<div class="doctor"></div><header>${name}<br><span id="time">00:00</span></header><div class="me">You</div>
<footer>${button('microphone', 'Microphone')}${button('camera', 'Camera')}${button('hangup', 'Leave the meeting')}</footer>
<script>
  const began = Date.now();
  const two = (number) => String(number).padStart(2, '0');
  setInterval(() => {
    const seconds = Math.floor((Date.now() - began) / 1000);
    time.textContent = two(Math.floor(seconds / 60)) + ':' + two(seconds % 60);
  }, 500);
  for (const toggle of [microphone, camera]) toggle.onclick = () => toggle.classList.toggle('off');
  hangup.onclick = () => parent.postMessage('readyToClose', '*');
</script></html>`;

/** A room's name begins with the doctor's id. */
export const meeting = new Hono()
  .get('/external_api.js', (c) => c.body(client, 200, { 'Content-Type': 'text/javascript' }))
  .get('/meeting/:room', (c) => {
    // The first doctor whose id begins the room's name is taken, whatever follows: an id of 7 fits
    // both 7 and 7-abc. The lookup therefore needs ids of which none is the beginning of another.
    const doctor = doctors.find(({ id }) => c.req.param('room').startsWith(String(id)));
    return doctor ? c.html(page(doctor)) : c.notFound();
  });
