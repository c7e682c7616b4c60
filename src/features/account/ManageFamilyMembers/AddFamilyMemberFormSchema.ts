import { z } from 'zod/v3';
import { isBirthDate } from '@/base/dates';
import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

const LETTERS = /^[A-Za-z ]*$/;
/** "Other: " plus up to 15 characters of free text. */
const LONGEST_RELATIONSHIP = 22;
const RELATIONSHIP = /^[A-Za-z][A-Za-z ]*(: *[A-Za-z][A-Za-z ]*)?$/;
/** Marks a field as invalid without a message. */
const NO_WORDS = ' ';

/** The rules of the member form; a field shows the message of the first one that it breaks. */
export function AddFamilyMemberFormSchema(translate: Translate) {
  const required = translate('profile', 'field_error');
  const tooSmall = translate('profile', 'height_weight_error');
  const name = z
    .string({ message: required })
    .max(60, translate('profile', 'alphanumeric_character_error'))
    .regex(LETTERS, translate('profile', 'special_character_error'));
  const measure = (form: RegExp) =>
    z
      .string()
      .refine((text) => !text || Number(text) >= 1, tooSmall)
      .refine((text) => form.test(text), NO_WORDS)
      .optional();
  return z.object({
    firstName: name.refine((text) => text.trim(), required),
    lastName: name.transform((text) => text || null).nullish(),
    dob: z.string({ message: required }).min(1, required).refine(isBirthDate, translate('profile', 'dob_error')),
    relationship: z
      .string({ message: required })
      .min(1, required)
      .max(LONGEST_RELATIONSHIP, '')
      .regex(RELATIONSHIP, translate('profile', 'relationship_error')),
    gender: z.string({ message: required }).min(1, required),
    feet: z.string(),
    inch: z.string(),
    height: measure(/^(\d(\.\d{1,2})?)?$/),
    weight: measure(/^(0|[1-9]\d{0,2})?$/),
  });
}
