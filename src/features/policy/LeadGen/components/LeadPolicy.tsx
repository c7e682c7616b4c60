import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { type ComponentRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { problemOf } from '@/features/account/Profile/profileRules';
import { callHotline } from '@/platform/callHotline';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { FormStep } from '@/ui/pages/FormStep';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { PolicySchema } from '../leadGenRules';

type Props = { /** The value entered earlier. */ policy?: string; onNext: (policy: string) => void };

export function LeadPolicy({ policy, onNext }: Props) {
  const { translate } = useLocalization();
  const { moreInformation } = useWords();
  const [isHelping, setIsHelping] = useState(false);
  const close = () => setIsHelping(false);
  const entry = useFirstFocus<ComponentRef<typeof Input>>();
  const { field, value, check } = useField((text) => problemOf(text, PolicySchema(translate)), { initial: policy });
  const proceed = () => {
    if (check()) onNext(value);
  };
  return (
    <FormStep foot={<OrvantaButton isFullWidth text={translate('leadgenform', 'next_button')} onPress={proceed} />}>
      <Input
        {...field}
        ref={entry}
        label={translate('leadgenform', 'policy_number_field')}
        maxLength={30}
        autoCorrect={false}
        onSubmitEditing={proceed}
        icon={CircleQuestionMark}
        iconLabel={moreInformation}
        onPressIcon={() => setIsHelping(true)}
      />
      <Modal isVisible={isHelping} title={translate('leadgenform', 'modal_title').trim()} onPressClose={close}>
        <View style={styles.help}>
          <FontedText text={translate('leadgenform', 'modal_content')} style={styles.text} />
          <OrvantaButton isFullWidth text={translate('leadgenform', 'modal_btn_text')} onPress={callHotline} />
          <OrvantaButton
            isFullWidth
            variant="secondary"
            text={translate('leadgenform', 'label_close')}
            onPress={close}
          />
        </View>
      </Modal>
    </FormStep>
  );
}

const styles = StyleSheet.create({
  help: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  text: { ...textStyles.large, marginBottom: 12 },
});
