import { Hono } from 'hono';
import { basicCredentials, endToken, issueTokens, uuidOfRefreshToken } from './sessions';
import { personByLogin } from './state';

export const authService = new Hono()
  .basePath('/auth')
  .get('/v2/login', (c) => {
    const id = c.req.query('id') ?? '';
    if (/^\d+$/.test(id))
      return c.json({
        data: {
          loginType: 'POLICY_NUMBER',
          loginTypeErrorTitle: 'Policy number',
          loginTypeErrorDescription: 'Please register.',
        },
      });
    if (personByLogin(id)) return c.json({ data: { loginType: 'USERNAME', lifeLineDown: false } });
    return c.json({ errors: { errorCode: 'LGN007', desc: 'Email not registered' } }, 400);
  })
  .get('/v1/register/is-ping-user', (c) => {
    const person = personByLogin(c.req.query('emailId'));
    return c.json(person !== undefined && person.password === undefined);
  })
  .post('/oauth2/token', async (c) => {
    const form = await c.req.parseBody<Record<string, string>>();
    const uuid = uuidOfRefreshToken(form.refresh_token);
    return uuid ? c.json(issueTokens(uuid)) : c.json({ error: 'invalid_grant' }, 400);
  })
  .post('/oauth2/revoke', async (c) => {
    const { token } = await c.req.parseBody<Record<string, string>>();
    const [user, password] = basicCredentials(c);
    if (!user || !password) return c.json({ error: 'invalid_client' }, 401);
    endToken(token ?? '');
    return c.body(null, 200);
  });
