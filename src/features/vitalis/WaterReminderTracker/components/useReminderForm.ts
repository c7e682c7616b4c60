import { useState } from 'react';
import type { ReminderTimeRow } from '@/services/databases/reminder';
import { formOf } from '../reminderForm';

/** The form's state, kept by the parent so that it survives the form unmounting. */
export function useReminderForm(stored?: ReminderTimeRow) {
  const [openedAt] = useState(() => new Date());
  const [form, setForm] = useState(() => formOf(stored, openedAt));
  return { openedAt, form, setForm };
}
