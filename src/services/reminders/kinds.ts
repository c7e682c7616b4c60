// Start-up loads this file, to tell whether the rest of this folder is needed. Keep its imports light.

/** While a kind is on, it stores its plan under `planKey`, so that a top-up needs no server. */
export const reminderKinds = {
  water: { planKey: '@waterReminderPlan', owns: (id: string) => id.endsWith('waterReminder') },
  ramadan: { planKey: '@ramadanReminderPlan', owns: (id: string) => /^(sehri|ifatri)/.test(id) },
} as const;

export const isReminder = (id: string) => Object.values(reminderKinds).some(({ owns }) => owns(id));
