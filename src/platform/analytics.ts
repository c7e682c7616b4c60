import { config } from '@/config';

/** The platform's libraries load with the first event. A build without the insurer's app id measures nothing. */
async function client() {
  if (!config.ANALYTICS_APP_ID) return undefined;
  const { MobileCore } = await import('@adobe/react-native-aepcore');
  await MobileCore.initializeWithAppId(config.ANALYTICS_APP_ID); // repeated calls are ignored
  return MobileCore;
}

export async function sendExperienceEvent(xdmData: object) {
  if (!(await client())) return;
  const { Edge, ExperienceEvent } = await import('@adobe/react-native-aepedge');
  await Edge.sendEvent(new ExperienceEvent({ xdmData }));
}

export async function trackState(name: string, contextData: Record<string, string>) {
  (await client())?.trackState(name, contextData);
}

export async function trackAction(name: string, contextData: Record<string, unknown>) {
  (await client())?.trackAction(name, contextData);
}

/** Allows the collection of events, unless the phone holds a choice already. */
export async function allowCollection() {
  if (!(await client())) return;
  const { Consent } = await import('@adobe/react-native-aepedgeconsent');
  const { consents } = await Consent.getConsents();
  if (!Object.keys(consents ?? {}).length) Consent.update({ consents: { collect: { val: 'y' } } });
}
