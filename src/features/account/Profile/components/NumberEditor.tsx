import type { ComponentProps } from 'react';
import { getFormattedPhoneNumber, phoneNumberFormatting } from '../../../../base/mobileNumber';
import { TextEditor } from './TextEditor';

type Props = Omit<ComponentProps<typeof TextEditor>, 'prefixText' | 'keyboardType' | 'typed' | 'tested'>;

const bare = (text: string) => text.replaceAll(' ', '');

/** The page of a mobile number, whose ten own digits stand in groups. */
export const NumberEditor = ({ value, onSave, ...editor }: Props) => (
  <TextEditor
    {...editor}
    value={getFormattedPhoneNumber(value)}
    prefixText="+880"
    keyboardType="number-pad"
    typed={(next, shown) => phoneNumberFormatting(next, /^\d{10}$/.test(next) ? 0 : shown.length)}
    // Who deletes across a blank and types on has a right number in wrong groups.
    tested={(text) => getFormattedPhoneNumber(bare(text))}
    onSave={(text) => onSave(text && `+880${bare(text)}`)}
  />
);
