/** A stored token takes precedence, even over an unfinished introduction. */
export function nextRoute(introduction: string | null, token: string | null) {
  if (token) return 'dashboard';
  return introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck';
}
