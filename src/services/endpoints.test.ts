import { config } from '@/config';
import { getUrl } from './endpoints';

const { API_URL } = config;

test.each([
  [getUrl('manageFamilyMembers', 'getMemberDetail', ['uuid', 'associateId'], ['U', 7]), '/user-profile/U/associate/7'],
  [getUrl('profileService', 'getProfile2', ['uuid'], ['U']), '/user-profile/version3_U'],
  [getUrl('profileService', 'updateField', ['uuid', 'field'], ['U', 'gender']), '/user-profile/U'],
  [getUrl('profileService', 'getProfile', ['uuid'], ["$&$'"]), "/user-profile/$&$'"],
  [getUrl('profileService', 'getProfile', ['uuid'], []), '/user-profile/:uuid'],
])('builds the URL %s', (url, end) => {
  expect(url.replace(/^.*\/profile-service\/v\d/, '')).toBe(end);
  expect(url).toMatch(`${API_URL}/profile-service/`);
});
