import { logs } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { open, type RouteName } from '@/state/navigation';

/** Leaves for the route; a phone that has never got past the introduction goes to the login page instead. */
export async function leaveFor(route: Extract<RouteName, 'registrationPolicyCheck' | 'registrationPersonalPolicy'>) {
  const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
  open(introduction ? route : 'loginScreen');
}

const logNotStored = logs('Not stored: how far the introduction is.');

/** A full account exists: the app greets with the profile's name from now on, and starts at the login page. */
export const endIntroduction = () =>
  Promise.all([keyValueStore.remove('@givenName'), keyValueStore.set('@isAppIntroDone', 'true')]).catch(logNotStored);

/** The introduction is over, but there is no account to log in with. */
export const greetAs = (givenName: string) =>
  Promise.all([keyValueStore.set('@isAppIntroDone', 'false'), keyValueStore.set('@givenName', givenName)]).catch(
    logNotStored,
  );
