import { type RegistrationEvent, registrationAnalytics } from './registrationAnalytics';
import { useMember } from './useMember';

/** Reports a step of the registration, with the user when somebody is signed in. */
export function useReport() {
  const member = useMember();
  return (event: RegistrationEvent, journeySeconds?: string) =>
    void registrationAnalytics(event, member, journeySeconds);
}
