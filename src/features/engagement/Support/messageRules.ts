import { z } from 'zod/v3';
import type { PickedDocument } from '@/platform/documentPicker';

const REQUIRED = 'This field is required';
const EMAIL = /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,4}$/i;

/** The form's rules; a field shows the message of the first one that it breaks. */
export const messageSchema = z.object({
  name: z.string().min(1, REQUIRED),
  mobileNumber: z
    .string()
    .min(1, REQUIRED)
    .regex(/^\d{10}$/, 'Please enter a valid mobile number'),
  emailId: z.string().min(1, REQUIRED).regex(EMAIL, 'Please enter a valid email address'),
  categoryType: z.string().min(1, REQUIRED),
  comments: z.string().max(100),
  agreeTnc: z
    .boolean()
    .refine(Boolean, 'You must agree Terms and Conditions and Privacy Statement of Orvanta Services to Proceed'),
});
export type Message = z.infer<typeof messageSchema>;

export const MOST_DOCUMENTS = 2;
const MOST_BYTES = 5_000_000;

/** Whether the documents together are within the size limit. */
export const fits = (documents: PickedDocument[]) =>
  documents.length <= MOST_DOCUMENTS && documents.reduce((sum, { size }) => sum + size, 0) <= MOST_BYTES;

/** "2.5 MB" */
export function sizeText(bytes = 0) {
  const [unit, name] = bytes > 1_000_000 ? [1_000_000, 'MB'] : [1000, 'KB'];
  return `${Number((bytes / unit).toFixed(1)).toLocaleString()} ${name}`;
}
