/*
 * Shows the number without its prefix and puts the prefix back on saving: "1711 555 666" becomes
 * "+8801711555666". An empty text stays empty and gets no prefix.
 */
import type { ComponentProps } from 'react';
import { getFormattedPhoneNumber, regroupedMobileNumber, typedMobileNumber } from '@/base/mobileNumber';
import { TextEditor } from './TextEditor';

/**
 * Left out because this editor sets them itself.
 */
type Props = Omit<ComponentProps<typeof TextEditor>, 'prefixText' | 'keyboardType' | 'typed' | 'tested'>;

/** Edits a mobile number, with its ten national digits shown in groups. */
export const NumberEditor = ({ value, onSave, ...editor }: Props) => (
  <TextEditor
    {...editor}
    value={getFormattedPhoneNumber(value)}
    prefixText="+880"
    keyboardType="number-pad"
    typed={typedMobileNumber}
    tested={regroupedMobileNumber}
    onSave={(text) => onSave(text && `+880${text.replaceAll(' ', '')}`)}
  />
);
