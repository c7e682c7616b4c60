import { type ComponentProps, type ComponentRef, useRef, useState } from 'react';
import { type DimensionValue, type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { Modal } from '@/ui/sheets/Modal';
import { entryError, MOST_DIGITS } from '../entryRules';

type FormProps = {
  /** The field's label. */
  titleText?: string;
  /** The field's value each time the sheet opens. */
  defaultValue?: string | number;
  alphabetOnly?: boolean;
  /** Takes precedence over `alphabetOnly`. */
  integerOnly?: boolean;
  keyboardType?: KeyboardTypeOptions;
  showPrimaryBtn?: boolean;
  primaryButtonText?: string;
  showSecondaryBtn?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
  /** Called with valid text. The caller hides the sheet. */
  onSave?: (text: string) => void;
};

type Props = FormProps & {
  isVisible?: boolean;
  mainTitle?: string;
  onPressClose?: () => void;
  /** Called for the backdrop and the hardware back button. */
  onPressBackdrop?: () => void;
  modalHeight?: DimensionValue;
};

/** A sheet with one text field. */
export function BottomSheetAlertWithInputField({
  isVisible = false,
  mainTitle,
  onPressClose,
  onPressBackdrop,
  modalHeight,
  ...form
}: Props) {
  const entry = useRef<ComponentRef<typeof Input>>(null);
  return (
    <Modal
      isVisible={isVisible}
      title={mainTitle}
      height={modalHeight}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
      onShow={() => entry.current?.focus()}
    >
      <Form {...form} entry={entry} />
    </Modal>
  );
}

function Form({
  entry,
  titleText,
  defaultValue = '',
  alphabetOnly = false,
  integerOnly = false,
  keyboardType,
  showPrimaryBtn = true,
  primaryButtonText = 'Exit',
  showSecondaryBtn = true,
  secondaryButtonText = 'Continue',
  onPressSecondaryButton,
  onSave,
}: FormProps & { entry: ComponentProps<typeof Input>['ref'] }) {
  const { translate } = useLocalization();
  const [text, setText] = useState(`${defaultValue}`);
  const [isTested, setIsTested] = useState(false);
  const error = entryError(text, integerOnly ? 'digits' : alphabetOnly ? 'letters' : 'any');
  const button = { width: showPrimaryBtn && showSecondaryBtn ? '48%' : '100%' } as const;

  function save() {
    setIsTested(true);
    if (!error) onSave?.(text);
  }
  return (
    <View style={styles.form}>
      <Input
        ref={entry}
        label={titleText}
        value={text}
        onChangeText={(next) => {
          setText(next);
          setIsTested(true);
        }}
        keyboardType={keyboardType}
        maxLength={integerOnly ? MOST_DIGITS : undefined}
        selectTextOnFocus={integerOnly}
        isError={isTested && !!error}
        errorMessage={error && translate('ramadan', error)}
        onSubmitEditing={save}
      />
      <View style={styles.buttons}>
        {showSecondaryBtn && (
          <OrvantaButton
            variant="secondary"
            text={secondaryButtonText}
            onPress={onPressSecondaryButton}
            style={button}
          />
        )}
        {showPrimaryBtn && <OrvantaButton text={primaryButtonText} onPress={save} style={button} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
