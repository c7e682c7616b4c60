import { onReset } from './control';
import { accounts } from './data/accounts';

/** What a service keeps until the next reset. */
export function resettable<State extends object>(seed: () => State): { now: State } {
  const holder = { now: seed() };
  onReset(() => {
    holder.now = seed();
  });
  return holder;
}

export const people = resettable(() => structuredClone(accounts));

export const personBy = (uuid: string | undefined) =>
  people.now.find(({ profile }) => profile.uuid === uuid?.replace(/^version3_/, ''));
export const personByLogin = (login: string | undefined) =>
  people.now.find((person) => person.login === login?.toLowerCase());
