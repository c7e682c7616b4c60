import dayjs from 'dayjs';
import { z } from 'zod/v3';
import { dayOf } from '@/base/dates';
import type { MedicationTiming } from '@/services/requests/bloodSugar';
import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** The record form's schema; a field shows the message of its first failing rule. */
export function bslSchema(translate: Translate) {
  const required = translate('bloodsugarlevel', 'empty_error_message');
  return z.object({
    /** "MM/DD/YYYY" */
    recordDate: z
      .string()
      .min(1, required)
      .refine((date) => dayOf(date)?.isBefore(dayjs()), translate('registration', 'invalid_date')),
    takeMedicationTimeId: z.custom<Pick<MedicationTiming, 'label'> & { value?: number }>(
      (option) => !!option && typeof option === 'object',
      required,
    ),
    bloodSugarLevel: z
      .string()
      .min(1, required)
      .regex(/^\d+(\.\d+)?$/, translate('bloodsugarlevel', 'field_before_after_error'))
      .refine((level) => Number(level) >= 1, translate('bloodsugarlevel', 'blood_sugar_level_error')),
    note: z.string(),
  });
}

export type RecordForm = z.infer<ReturnType<typeof bslSchema>>;

/** A level with a decimal point is rounded to one decimal. */
export const sentLevel = (level: string) => (level.includes('.') ? Number(level).toFixed(1) : level);
