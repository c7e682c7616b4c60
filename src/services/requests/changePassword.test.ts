/*
 * Runs changePasswordReqApi against a stubbed axios.post, first rejecting and then resolving, and
 * checks both the returned value and what reaches console.log.
 */
import axios from 'axios';
import { changePasswordReqApi } from './changePassword';

const post = jest.spyOn(axios, 'post');
const log = jest.spyOn(console, 'log').mockImplementation(() => {});

test('a rejected password change logs its status and no password', async () => {
  const body = { password: 'Meghna2024x' };
  // The rejection carries the request body in its config, as axios errors do, so logging the whole
  // failure would print the password.
  post.mockRejectedValueOnce({ config: { data: body }, response: { status: 403 } });
  expect(await changePasswordReqApi(body)).toBeUndefined();
  expect(JSON.stringify(log.mock.calls)).toContain('403');
  expect(JSON.stringify(log.mock.calls)).not.toContain('Meghna');
  post.mockResolvedValueOnce({ status: 200, data: { changed: true } });
  expect(await changePasswordReqApi(body)).toEqual({ changed: true });
  expect(post.mock.lastCall?.[0]).toMatch('/security/change-password/save');
});
