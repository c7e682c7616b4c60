import { useState } from 'react';
import type { ReminderTimeRow } from '@/services/databases/reminder';
import { formOf } from '../reminderForm';

/** What the user entered, which outlives the form on the page. */
export function useReminderForm(stored?: ReminderTimeRow) {
  const [openedAt] = useState(() => new Date());
  const [form, setForm] = useState(() => formOf(stored, openedAt));
  return { openedAt, form, setForm };
}
