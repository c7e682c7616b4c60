/** A stored token wins here, over an introduction that was never finished too. */
export function nextRoute(introduction: string | null, token: string | null) {
  if (token) return 'dashboard';
  return introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck';
}
