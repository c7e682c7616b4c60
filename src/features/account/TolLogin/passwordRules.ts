/** What every new password must contain, in the checklist's order. */
export const PARTS = {
  instruction_1: (password: string) => password.length >= 8,
  instruction_2: (password: string) => /[A-Z]/.test(password),
  instruction_3: (password: string) => /[a-z]/.test(password),
  instruction_4: (password: string) => /[0-9]/.test(password),
} as const;

const nameOf = (userName: string) => userName.split('@')[0] ?? '';

/** The words that make this password easy to guess. */
export const checkPassword = (password: string, userName: string) =>
  ['Orvanta', 'Password', 'Pssword', nameOf(userName)].filter(
    (word) => word && password.toLowerCase().includes(word.toLowerCase()),
  );

export type PasswordProblem = 'missing' | 'incomplete' | 'forbidden' | 'different';

/** Undefined means an untouched field; a cleared field still fails the checklist. */
export function problemOfPassword(password: string | undefined, userName: string): PasswordProblem | undefined {
  if (password === undefined) return 'missing';
  if (Object.values(PARTS).some((holds) => !holds(password))) return 'incomplete';
  return checkPassword(password, userName).length ? 'forbidden' : undefined;
}

export function problemOfConfirmation(
  confirmation: string | undefined,
  password: string | undefined,
): PasswordProblem | undefined {
  if (confirmation !== undefined && confirmation !== password) return 'different';
  return confirmation ? undefined : 'missing';
}
