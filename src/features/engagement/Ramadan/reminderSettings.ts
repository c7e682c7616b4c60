/*
 * Loads and saves the choices of the Ramadan screen in the device's key-value store. Every key
 * maps to one field of the settings, and text from the store goes through a reader before it
 * becomes a typed value. A setting that is absent gets its default, which is also written back, so
 * that code reading the same keys finds a value. A setting that can't be read falls back to the
 * default in memory alone.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import { reminderOptions, type SehriIftarReminderOption } from '@/services/reminders/ramadanPlan';
import { parsed } from '@/services/reminders/storedJson';
import { flag } from '@/services/requests/readers';
import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

export type ReminderSettings = {
  region: string;
  isOn: boolean;
  sehri: SehriIftarReminderOption[];
  iftar: SehriIftarReminderOption[];
};

/** These settings are per device, not per user. The reminder service reads the last two as well. */
const keys: Record<keyof ReminderSettings, KeyValueKey> = {
  region: '@region',
  isOn: '@toggle',
  sehri: '@sehriReminder',
  iftar: '@iftarReminder',
};
const HOME_REGION = 'Dhaka';

export const sehriIftarData = (translate: Translate) => ({
  sehriIftarOptions: [
    { id: 1, label: translate('ramadan', 'option_30_minutes_before'), value: '30 min before' },
    { id: 2, label: translate('ramadan', 'option_10_minutes_before'), value: '10 min before' },
    { id: 3, label: translate('ramadan', 'option_at_exact_time'), value: 'At exact time' },
  ] satisfies SehriIftarReminderOption[],
});

/**
 * An empty string counts as no region, because of `||`. A failed read also gives Dhaka, and
 * nothing is written back here.
 */
export const storedRegion = async () => (await keyValueStore.get(keys.region).catch(() => null)) || HOME_REGION;

/** The region's name is stored as it is, all else as JSON. */
const written = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/**
 * The type parameter ties the value to its key, so a boolean can't be stored as the region. A
 * failed write rejects, and the caller has to handle it.
 */
export const storeSetting = <Name extends keyof ReminderSettings>(name: Name, value: ReminderSettings[Name]) =>
  keyValueStore.set(keys[name], written(value));

/** A missing setting is stored with its default. */
export async function readSettings(translate: Translate): Promise<ReminderSettings> {
  // Takes the last option, still inside an array, so "At exact time" must stay at the end of the
  // list.
  const atExactTime = sehriIftarData(translate).sehriIftarOptions.slice(-1);
  async function read<Name extends keyof ReminderSettings>(
    name: Name,
    missing: ReminderSettings[Name],
    from: (text: string) => ReminderSettings[Name],
  ) {
    try {
      const text = await keyValueStore.get(keys[name]);
      if (text) return from(text);
      // Awaited inside the try, so a failed write still ends in the default being returned.
      await keyValueStore.set(keys[name], written(missing));
    } catch {} // an unreadable value is not overwritten either
    return missing;
  }
  const options = (json: string) => reminderOptions.read(parsed(json));
  // The reads run side by side. Each one catches its own failure, so one bad value can't discard
  // the others.
  const [region, isOn, sehri, iftar] = await Promise.all([
    read('region', HOME_REGION, (text) => text),
    read('isOn', false, (json) => flag.read(parsed(json))),
    read('sehri', atExactTime, options),
    read('iftar', atExactTime, options),
  ]);
  return { region, isOn, sehri, iftar };
}
