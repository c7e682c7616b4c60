/*
 * Reads the stored settings once, fetches the timetable of their region and passes the coming
 * times to the reminder service. A new region changes the query key, so another timetable arrives,
 * and the effect on its data renews the reminders if they are on. The other settings leave the
 * timetable alone, so changing one calls the service directly with the times last kept in the ref.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logs } from '@/base/log';
import { onCreateTriggerNotification } from '@/services/reminders/ramadan';
import { type FastingDay, getRamadanTimings } from '@/services/requests/ramadan';
import { useLocalization } from '@/state/LocalizationProvider';
import { serverCache } from '@/state/serverCache';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { type ReminderSettings, readSettings, storeSetting } from './reminderSettings';
import { instantsAhead } from './timetable';

/** The timetable of the chosen region, and the phone's reminders, which follow it. */
export function useSehriIftar() {
  const { translate } = useLocalization();
  const tellNotSaved = useNotSaved();
  const [settings, setSettings] = useState<ReminderSettings>();
  // A ref, because the times are needed when reminders are set and never drawn.
  const instants = useRef<ReturnType<typeof instantsAhead>>({ sehri: [], iftar: [] });
  // Until the settings are read the region is empty, which keeps the query disabled.
  const { region = '', isOn = false } = settings ?? {};

  const read = useEffectEvent(() => readSettings(translate));
  useEffect(() => {
    void read().then(setSettings);
  }, []);

  const timetable = useQuery(
    {
      queryKey: ['ramadan-time', region],
      queryFn: async () => (await getRamadanTimings(region)).data.ramadanTimingResponse,
      enabled: !!region,
      retry: false,
    },
    serverCache,
  );

  const remind = (isWanted: boolean) =>
    onCreateTriggerNotification(isWanted, instants.current.sehri, instants.current.iftar).catch(
      logs('The reminders of Ramadan were not set.'),
    );
  // An effect event sees the current `isOn` without making it a dependency, so switching the
  // toggle doesn't run the effect again.
  const follow = useEffectEvent((days: FastingDay[]) => {
    instants.current = instantsAhead(days);
    if (isOn && instants.current.sehri.length) void remind(true);
  });
  useEffect(() => {
    if (timetable.data) follow(timetable.data);
  }, [timetable.data]);

  /** Resolves to whether the setting was stored. The screen uses the new value either way. */
  async function change<Name extends keyof ReminderSettings>(name: Name, value: ReminderSettings[Name]) {
    setSettings((held) => held && { ...held, [name]: value });
    const isStored = await storeSetting(name, value).then(
      () => true,
      () => false,
    );
    if (!isStored) tellNotSaved();
    // `isOn` still holds the value from before the change, so the toggle passes its new value
    // instead. This comes after the write because the reminder service reads the stored options.
    if (name !== 'region') void remind(name === 'isOn' ? value === true : isOn);
    return isStored;
  }
  return { settings, timetable, change };
}
