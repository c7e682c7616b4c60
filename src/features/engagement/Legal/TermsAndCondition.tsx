import { type Ref, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Checkbox } from '@/ui/choices/Checkbox';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type LegalDocument, LegalPopup, legalDocuments, PopupTandC } from './PopupTandC';

type Props<Value> = {
  /** The check box, for a form to focus. */
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  value?: Value;
  isChecked?: boolean;
  isDisabled?: boolean;
  isError?: boolean;
  errorMessage?: string;
  onCheck?: (isChecked: boolean) => void;
  onCheckWithValue?: (value: Value | null | undefined) => void;
};

const documents = Object.keys(legalDocuments) as LegalDocument[];

/** The consent to the terms and the privacy statement, with links to both. */
export function TermsAndCondition<Value>({ style, ...box }: Props<Value>) {
  const [open, setOpen] = useState<LegalDocument>();
  return (
    <View style={style}>
      <Checkbox
        {...box}
        // A screen reader treats the line as one control and offers the links inside as actions.
        accessibilityActions={documents.map((name) => ({ name, label: legalDocuments[name].title }))}
        onAccessibilityAction={({ nativeEvent }) => setOpen(nativeEvent.actionName as LegalDocument)}
      >
        <Paragraph>
          <FontedText text="I have read and agreed to the " fontSize={16} />
          <PopupTandC type="tnc" onPress={() => setOpen('tnc')} />
          <FontedText text=" and " fontSize={16} />
          <PopupTandC type="privacy" onPress={() => setOpen('privacy')} />
          <FontedText text=" of Orvanta services." fontSize={16} />
        </Paragraph>
      </Checkbox>
      <LegalPopup type={open} onClose={() => setOpen(undefined)} />
    </View>
  );
}
