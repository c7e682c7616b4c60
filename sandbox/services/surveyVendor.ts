import { createHash } from 'node:crypto';
import { Hono } from 'hono';
import { resettable } from '../state';

/** The account that the app uses here. */
const [user, nif, password] = ['kestrel', 'sandbox', 'sandbox'];
const digest = (algorithm: 'md5' | 'sha256', text: string) => createHash(algorithm).update(text).digest('hex');

/** Wave and user of each survey that was submitted: it is not shown again. */
const answered = resettable(() => new Set<string>());

const page = (title: string, inBangla: boolean) => `<!doctype html>
<html lang="${inBangla ? 'bn' : 'en'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Survey</title>
<style>
  body { margin: 0; padding: 24px; font: 18px/1.5 system-ui, sans-serif; color: #333; text-align: center }
  img { width: 48px; height: 48px; cursor: pointer; filter: grayscale(1) opacity(.4) }
  img.on { filter: none }
  .cta { margin-top: 32px; padding: 14px 40px; border: 0; border-radius: 8px; color: #fff; background: #007abc; font: inherit }
</style>
<form method="post"><p id="questions">${title}</p>
${[1, 2, 3, 4, 5].map((star) => `<img alt="${star}" src="/survey/star.svg">`).join('')}
<br><button class="cta">${inBangla ? 'পাঠান' : 'Send'}</button></form>
<script>
  const stars = [...document.images];
  stars.forEach((star, index) => star.onclick = () => stars.forEach((one, at) => one.classList.toggle('on', at <= index)));
</script></html>`;

const thanks =
  '<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><p>Thank you. ধন্যবাদ।</p>';
const star =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#fdb913" d="m12 2 3 7 7 .6-5.300 4.700 1.600 7.200L12 17.700 5.700 21.500l1.600-7.200L2 9.600 9 9z"/></svg>';

export const surveyVendor = new Hono()
  .basePath('/survey')
  .get('/star.svg', (c) => c.body(star, 200, { 'Content-Type': 'image/svg+xml' }))
  .get('/', (c) => {
    const { idm, nombre } = { idm: c.req.queries('idm')?.at(-1), nombre: c.req.query('nombre')?.replace(/[<&]/g, '') };
    const inBangla = idm === 'bd';
    return c.html(page(inBangla ? `${nombre}, আপনার কেমন লেগেছে?` : `${nombre}, how did you like it?`, inBangla));
  })
  .post('/', (c) => {
    answered.now.add(`${c.req.query('oleada')} ${c.req.query('codi_intern')}`);
    return c.html(thanks);
  })
  .post('/frequency', async (c) => {
    const { client, check } = await c.req.json();
    const { wave_id: wave, internal_code: person } = check;
    const signature = digest('sha256', `${user}co${wave}cen${nif}ci${person}tp${digest('md5', password)}`);
    const isKnown = client.username === user && client.nif === nif && client.calc_password === signature;
    const status = isKnown && !answered.now.has(`${wave} ${person}`) ? 'OK' : 'KO';
    return c.json(JSON.stringify({ status }));
  });
