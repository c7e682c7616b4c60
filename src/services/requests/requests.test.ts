/*
 * Runs the request modules against a sandbox server and checks both directions: what they send,
 * and what they make of an answer. One sandbox serves the whole file and is reset before each
 * test, which then adds its own stubs to the default ones and reads the recorded requests with
 * `sent`. The two tables cover the plain cases, and the single tests between them cover encoding,
 * uploads, rejected codes and missing owners.
 */
import { liveSandbox } from '@/testing/liveSandbox';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;

beforeAll(async () => {
  sandbox = await liveSandbox();
});
afterAll(() => sandbox.close());

// The order matters. The reset comes first, since the tests compare the complete list of sent
// requests, and the general answers come before the particular ones. A test's own stub has to win
// over these: the 400 for a wrong code is registered while the POST answer for all paths is still
// in place.
beforeEach(async () => {
  await sandbox.reset();
  for (const method of ['GET', 'POST', 'PUT', 'DELETE'])
    await sandbox.stubResponse({ method, path: '*', status: 200, body: { error: 'none' } });
  // This endpoint answers with an array, so the object that the other paths return would have the
  // wrong shape for it.
  await sandbox.stubResponse({ method: 'GET', path: '/life-card/v1/visited-hospitals/*', status: 200, body: [] });
});

/**
 * The modules are loaded when a test calls these, thus after `beforeAll` has started the sandbox.
 * A static import would be evaluated before that, along with whatever the module reads from the
 * configuration as it loads.
 */
const profile = () => import('./profile');
const home = () => import('./homeDashboard');
const sugar = () => import('./bloodSugar');
const ramadan = () => import('./ramadan');

// Each row holds a name, the request to make and the part of the sent request that the row is
// about. Some rows differ in one argument only: a member with id 0 is created with POST, one with
// id 17 is changed with PUT. A reading's `associateId` of 7 is sent when the flag says that it
// belongs to a relative, and is absent from the query when the flag is false. In the token row the
// form body turns "U &" into "U%20%26".
test.each<[string, () => Promise<unknown>, object]>([
  [
    'the profile',
    async () => (await profile()).getProfileDetails('U'),
    { method: 'GET', path: '/profile-service/v1/user-profile/version3_U' },
  ],
  [
    'a new family member',
    async () => (await profile()).saveMember('U', { id: 0, firstName: 'Nadia' }),
    { method: 'POST', path: '/profile-service/v1/user-profile/U/associate', body: { id: 0, firstName: 'Nadia' } },
  ],
  [
    'a changed family member',
    async () => (await profile()).saveMember('U', { id: 17 }),
    { method: 'PUT', path: '/profile-service/v1/user-profile/U/associate' },
  ],
  [
    'a field of the user',
    async () => (await profile()).saveProfileData('U', { payload: 'Male' }, 'gender'),
    { method: 'PUT', path: '/profile-service/v1/user-profile/U/gender', body: { payload: 'Male' } },
  ],
  [
    'a field of a family member',
    async () => (await profile()).saveProfileData('U', { id: 7, gender: 'Male' }, 'gender', true, 'POST'),
    { method: 'POST', path: '/profile-service/v1/user-profile/U/associate' },
  ],
  [
    'an identifier with reserved URL characters',
    async () => (await import('./login')).loginCheck({ id: 'a+b&c=1#2@example.test' }),
    { path: '/auth/v2/login', query: { id: 'a+b&c=1#2@example.test' } },
  ],
  [
    'an endpoint with a built-in query string',
    async () => (await import('./login')).getLoginBanner(),
    { path: '/health-mart/v1/banner-config/get', query: { isActive: 'true' } },
  ],
  [
    'hospitals without a search',
    async () => (await import('./onboarding')).getOnboardingHospitals('Zerodavoze', '', undefined, 50),
    { query: { country: 'Zerodavoze', page: '0', size: '50' } },
  ],
  [
    'deals, with the user in a header',
    async () => (await home()).getBestDealsList({ memberType: 'Basic', uuid: 'U' }),
    { query: { membership: 'Basic' }, headers: expect.objectContaining({ 'x-referenceid': 'U' }) },
  ],
  ['vendors', async () => (await home()).getMyOfferVendors(12), { path: '/home-dashboard/v2/my-offers/vendors/12' }],
  [
    "a family member's readings of all years",
    async () => (await sugar()).getBloodSugarData('U', 'yearly', '01/02/2026', 7, true),
    { path: '/diabetic-service/v1/blood-sugar-list/yearly', query: { uuid: 'U', associateId: '7' } },
  ],
  [
    "the removal of the user's reading",
    async () => (await sugar()).deleteBloodSugarRecord(3, 'U', false, 7),
    { method: 'DELETE', path: '/diabetic-service/v1/blood-sugar', query: { id: '3', uuid: 'U', date: '' } },
  ],
  [
    "the user's own hospitals",
    async () => (await import('./lifeCard')).getHospitalList('U'),
    { path: '/life-card/v1/visited-hospitals/U', query: { country: 'All', region: 'All' } },
  ],
  [
    'the removal of a counter',
    async () => (await ramadan()).ramadanDeleteDzikr('U', 9),
    { method: 'DELETE', path: '/ramadan-service/v1/U/dzikr-card/9' },
  ],
  [
    'tokens, without the session headers',
    async () => (await import('./otp')).authToken({ grant_type: 'basic', uuid: 'U &' }),
    {
      path: '/auth/oauth2/token',
      body: 'grant_type=basic&uuid=U%20%26',
      headers: expect.objectContaining({ authorization: `Basic ${btoa('kestrel-app:sandbox')}` }),
    },
  ],
])('sends the right request: %s', async (_name, request, expected) => {
  // The request has to settle before the record is read. The expected array has one element, so a
  // second request fails the row as surely as a missing one, while `objectContaining` ignores the
  // properties that a row doesn't list.
  await request();
  expect(await sandbox.sent()).toEqual([expect.objectContaining(expected)]);
});

// An id is encoded into one path segment: "../../x?y" becomes "..%2F..%2Fx%3Fy", so its slashes
// and question mark can't lead to another endpoint. The dates are the exception, and "01/07/2024"
// spreads over three segments.
test('an id cannot change the endpoint, and the dates of a certificate keep their slashes', async () => {
  const policies = await import('./customerPortal');
  await sandbox.stubResponse({ method: 'GET', path: '/policy-service/*', status: 200, body: { status: false } });
  await policies.getEReceiptPdf('../../x?y', '7#/8');
  await policies.premiumCertificateInformation('10000001', { fromDate: '01/07/2024', toDate: '30/06/2025' });
  await policies.premiumCertificateInformation('a/b', { fromDate: '2024', toDate: '2025' });
  // Encoding leaves ".." as it is, so this id has to be rejected instead. The list below has three
  // paths for four calls, which shows that nothing was sent for it.
  await expect(policies.payInformation('..')).rejects.toThrow();
  expect((await sandbox.sent()).map(({ path }) => path.replace('/policy-service/api/v1', ''))).toEqual([
    '/policy/e-receipt/statement/report/..%2F..%2Fx%3Fy/7%23%2F8',
    '/certificate/premium-certificate/10000001/01/07/2024/30/06/2025',
    '/certificate/premium-certificate/a%2Fb/2024/2025',
  ]);
});

// The upload removes `data` from the very object that the caller passed, which is why the check
// looks at `image` and not at a copy. A null member id means the user's own photo, and the form
// then has no `associateId` part.
test('a photo is uploaded as a file only', async () => {
  const image = { path: '/photos/nadia.jpg', mime: 'image/jpeg', data: 'a long text' };
  await (await profile()).uploadAssociateProfilePhoto('U', null, image);
  expect(image).not.toHaveProperty('data');
  const [request] = await sandbox.sent();
  expect(request).toMatchObject({ method: 'PUT', path: '/profile-service/v2/user-profile/U/upload-photo' });
  expect(request?.body).toContain('name="profileImage"');
  expect(request?.body).not.toContain('associateId');
});

// The first call gets the default 200 and resolves with `ok` set to true. After the 400 it still
// resolves, but to the error body, so a caller has to look at the result and can't rely on a
// catch.
test('a wrong code resolves with the error body instead of rejecting', async () => {
  const { validateOtpLogin } = await import('./otp');
  expect(await validateOtpLogin({ otp: '123456' })).toHaveProperty('ok', true);
  await sandbox.stubResponse({ method: 'POST', path: '/auth/oauth2/token', status: 400, body: { error: 'OTP002' } });
  expect(await validateOtpLogin({ otp: '000000' })).toEqual({ error: 'OTP002' });
});

// An undefined owner and an empty one are both refused, for saving and for deleting. The empty
// record at the end proves that the refusal comes before anything is sent, not from the server.
test('a counter is never saved without its owner', async () => {
  const { ramadanCreateDzikr, ramadanDeleteDzikr } = await ramadan();
  await expect(ramadanCreateDzikr(undefined, { dzikrName: 'Morning' })).rejects.toThrow();
  await expect(ramadanDeleteDzikr('', 9)).rejects.toThrow();
  expect(await sandbox.sent()).toEqual([]);
});

const portal = () => import('./customerPortal');

// Each body lacks something that a complete answer would have, or holds a date as a number. It
// serves as both the stubbed answer and the expectation, so a reader that dropped the incomplete
// entry, or turned 1_714_125_600_000 into a text, would fail its row.
test.each<[string, () => Promise<{ data: unknown }>, object]>([
  ['an agent without a name', async () => (await portal()).agentInformation('P'), { data: { contactNumber: '017' } }],
  [
    'a deal without a picture',
    async () => (await home()).getBestDealsList({ memberType: 'Basic', uuid: 'U' }),
    { data: [{ id: 1, url: 'https://example.test' }] },
  ],
  [
    'a resource without a title',
    async () => (await home()).getResources(),
    { externalResources: [{ link: { url: 'https://example.test' } }] },
  ],
  ['news without an id', async () => (await home()).getNewOfferList(), { newOffers: [{ summary: 'Tax help' }] }],
  ['an offer without a title', async () => (await home()).getMyOfferDiscounts(1), { data: [{ urlLink: 'a.pdf' }] }],
  ['a relative without a first name', async () => (await profile()).getMembers('U'), [{ id: 1, lastName: 'Khan' }]],
  [
    'a fasting day without its iftar',
    async () => (await ramadan()).getRamadanTimings('Dhaka'),
    { ramadanTimingResponse: [{ event: { sehriTime: 1 } }] },
  ],
  [
    'an assessment date in milliseconds',
    async () => (await home()).getMyHealth('U'),
    { healthInformation: [{ name: 'BMI Calculator', assessmentDate: 1_714_125_600_000 }] },
  ],
  [
    'a delivery date in milliseconds',
    async () => (await import('./policies')).getPolicyDocumentTrackingData(),
    { data: { underReviewDate: 1_714_125_600_000 } },
  ],
])('a response keeps %s', async (_name, ask, body) => {
  // One answer for all methods and paths, so a row needn't know its endpoint. `toMatchObject` then
  // lets a reader add fields to the objects, but not lose or change those of the body.
  await sandbox.stubResponse({ method: '*', path: '*', status: 200, body });
  expect((await ask()).data).toMatchObject(body);
});

// The same body passes for `agentInformation` in the table above. Here the missing name makes the
// call reject, so the two readers must not be merged.
test("the offer banner's agent needs a name", async () => {
  await sandbox.stubResponse({ method: 'GET', path: '*', status: 200, body: { data: { contactNumber: '017' } } });
  await expect((await import('./policies')).getOfferAgentInfo({ uuid: 'U' })).rejects.toThrow('lacks its content');
});
