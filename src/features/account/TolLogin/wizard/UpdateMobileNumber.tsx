import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontFamily } from '../../../../base/theme';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { openByName } from '../../../../state/navigation';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Input } from '../../../../ui/Input/Input';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { Paragraph } from '../../../../ui/Paragraph/Paragraph';
import { useWords } from '../../../../ui/words';
import { TermsAndCondition } from '../../../engagement/Legal/TermsAndCondition';
import { PolicyHelpSheet } from '../components/PolicyHelpSheet';
import { StepPage } from '../components/StepPage';

/** Asks for a call about a new number. No step leads here yet. */
export function UpdateMobileNumber({ onChildClose }: { onChildClose: () => void }) {
  const { translate } = useLocalization();
  const { moreInformation } = useWords();
  const [isHelping, setIsHelping] = useState(false);

  function submit() {
    onChildClose();
    openByName('UpdateMobileNumberSuccess');
  }

  return (
    <>
      <StepPage
        title={translate('login', 'update_mobile_no')}
        foot={<OrvantaButton isFullWidth text={translate('login', 'submit_button')} onPress={submit} />}
      >
        <View style={styles.fields}>
          <View style={styles.notice}>
            <Info size={24} color={COLORS.blue2} />
            <Paragraph style={styles.text}>
              <FontedText text={translate('login', 'update_mobile_notification_1')} fontSize={16} />
              <FontedText text={translate('login', 'update_mobile_notification_2')} style={styles.bold} />
              <FontedText text={translate('login', 'update_mobile_notification_3')} fontSize={16} />
            </Paragraph>
          </View>
          <Input
            label={translate('registration', 'policy_number_field')}
            keyboardType="number-pad"
            icon={CircleQuestionMark}
            iconLabel={moreInformation}
            onPressIcon={() => setIsHelping(true)}
          />
          <Input label={translate('login', 'new_mobile_no')} keyboardType="phone-pad" />
          <TermsAndCondition />
        </View>
      </StepPage>
      <PolicyHelpSheet isVisible={isHelping} onClose={() => setIsHelping(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  notice: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 8, backgroundColor: COLORS.lightgray },
  text: { flex: 1 },
  bold: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 16 },
});
