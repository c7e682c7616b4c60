/*
 * Lays out a callback form: a notice, a policy number, a mobile number and the terms, above one
 * button. The wording and the help sheet come from the caller, and the only state kept here is
 * whether that sheet is open. Pressing the button calls `onChildClose` and then opens the success
 * screen.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Info from 'lucide-react-native/icons/info';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { TermsAndCondition } from '@/features/engagement/Legal/TermsAndCondition';
import { openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { StepPage } from '@/ui/pages/StepPage';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { useWords } from '@/ui/text/words';

/**
 * The three parts of `notice` are rendered one after another with nothing between them, so the
 * strings must bring their own spaces: "Expect a call within ", "2 days" and "." read as one
 * sentence.
 */
type Props = {
  texts: Record<'title' | 'policyNumber' | 'mobileNumber' | 'button', string>;
  /** The callback notice; the middle part says how soon. */
  notice: [before: string, time: string, after: string];
  /** The sheet that shows where to find a policy number. */
  help: (isVisible: boolean, onClose: () => void) => ReactNode;
  onChildClose: () => void;
};

/** Asks for a call about a new number. No step leads here yet. */
export function UpdateMobileNumber({ texts, notice: [before, time, after], help, onChildClose }: Props) {
  const { moreInformation } = useWords();
  // Passed to `help` on each render, so the caller's sheet stays under this component's control
  // and closes through the callback it receives.
  const [isHelping, setIsHelping] = useState(false);

  function submit() {
    // The parent is told to close before the next screen opens.
    onChildClose();
    openByName('UpdateMobileNumberSuccess');
  }

  return (
    <>
      <StepPage title={texts.title} foot={<OrvantaButton isFullWidth text={texts.button} onPress={submit} />}>
        <View style={styles.fields}>
          <View style={styles.notice}>
            <Info size={24} color={COLORS.blue2} />
            <Paragraph style={styles.text}>
              <FontedText text={before} fontSize={16} />
              <FontedText text={time} style={styles.bold} />
              <FontedText text={after} fontSize={16} />
            </Paragraph>
          </View>
          <Input
            label={texts.policyNumber}
            keyboardType="number-pad"
            icon={CircleQuestionMark}
            iconLabel={moreInformation}
            onPressIcon={() => setIsHelping(true)}
          />
          <Input label={texts.mobileNumber} keyboardType="phone-pad" />
          <TermsAndCondition />
        </View>
      </StepPage>
      {help(isHelping, () => setIsHelping(false))}
    </>
  );
}

/**
 * `text` takes the width that the icon leaves in the row, so a long notice wraps beside it.
 */
const styles = StyleSheet.create({
  fields: { gap: 16 },
  notice: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 8, backgroundColor: COLORS.lightgray },
  text: { flex: 1 },
  bold: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 16 },
});
