/** Opens the sheet of a survey wave, or closes it. */
export type OpinatScreenEvent = { showOpinat: boolean; uri?: string; title?: string; waveId?: string };

/** The events that screens send each other, by name. */
type Events = {
  refreshProfile: undefined;
  refreshSuggestionModal: undefined;
  refreshMyHealthList: undefined;
  refreshNotificationList: undefined;
  refreshDailyAssessmentIcons: undefined;
  refreshIslamicFeatures: undefined;
  refreshWaterReminder: undefined;
  refreshBloodSugarReadings: undefined;
  refreshPolicyDetails: undefined;
  refreshMemberList: undefined;
  refreshOpinatScreen: OpinatScreenEvent;
};
type Listener = (payload: never) => void;

const listeners = new Map<keyof Events, Set<Listener>>();

/** Returns the unsubscribe function, for use as an effect's cleanup. */
export function listen<Name extends keyof Events>(name: Name, listener: (payload: Events[Name]) => void) {
  const set = listeners.get(name) ?? new Set();
  listeners.set(name, set.add(listener));
  return () => void set.delete(listener);
}

export function emit<Name extends keyof Events>(
  name: Name,
  ...[payload]: undefined extends Events[Name] ? [] : [payload: Events[Name]]
) {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
}
