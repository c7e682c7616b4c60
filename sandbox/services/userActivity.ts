import { Hono } from 'hono';
import { hasVisited, withVisit } from '@/base/profile';
import type { ProfileSettings, PromoContent } from '@/services/requests/userActivity';
import { picture } from '../data/pictures';
import { dayNumber, prayersNow, prayersOf } from '../data/prayerTimes';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';

const promotion: PromoContent = {
  id: 3,
  header: 'Walk with us',
  content: 'Every step counts: walk 150 kilometres together with all members this winter, and see your BMI change.',
  image: picture('promotion'),
  buttonTitle: 'See my health',
  isExternalContent: false,
  contentPath: 'MyHealth',
};
/** Who wants the prayer times and the tasbih, by uuid. */
const settings = resettable(() => new Map<string, ProfileSettings['profileSettingsCategory']>());

export const userActivity = new Hono()
  .basePath('/user-activity')
  .post('/api/v2/save-user-audit-log', (c) => c.json({ success: true })) // logins report before they have a session
  .get('/v1/promo-content', (c) =>
    c.json(c.req.query('type') === 'DASHBOARD' ? { success: true, data: promotion } : { success: false }),
  ) // before a login nobody is signed in
  .use(signedIn)
  .post('/v1/user-clicks/:uuid', (c) => c.json({ success: true }))
  .post('/v1/promo-content/promo-content-visited', (c) => c.json({ success: true }))
  .get('/api/v2/fetch-profile-settings/:uuid', (c) => c.json({ data: settings.now.get(c.req.param('uuid')) ?? [] }))
  .post('/api/v2/save-profile-settings', async (c) => {
    const { uuid = '', profileSettingsCategory } = await c.req.json<ProfileSettings>();
    const given = profileSettingsCategory.map(({ activityCategory }) => activityCategory);
    const others = (settings.now.get(uuid) ?? []).filter(({ activityCategory }) => !given.includes(activityCategory));
    settings.now.set(uuid, [...others, ...profileSettingsCategory]);
    return c.json({ success: true });
  })
  .get('/api/v2/fetch-prayer-timing', (c) => c.json({ data: prayersNow() }))
  .get('/api/v2/prayers/:day', (c) => c.json({ data: prayersOf(dayNumber(Date.parse(c.req.param('day')))) }))
  .post('/v1/save', async (c) => {
    const { uuid, activityCategory, activitySubCategory } = await c.req.json<Record<string, string>>();
    const person = personBy(uuid);
    if (!person || !activityCategory) return c.json({ message: 'Unknown user or activity.' }, 400);
    if (hasVisited(person.profile, activityCategory)) return c.json({ message: 'Activity already visited.' }, 400);
    const { uuid: id } = person.profile;
    person.profile = { ...withVisit(person.profile, activityCategory, activitySubCategory ?? 'Disclaimer'), uuid: id };
    return c.json({ status: 'success' });
  });
