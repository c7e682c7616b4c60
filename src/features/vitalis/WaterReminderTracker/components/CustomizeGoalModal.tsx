import type { LucideIcon } from 'lucide-react-native';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { GLASS_ML, MOST_GLASSES } from '../glasses';

type Props = {
  showModal: boolean;
  title: string;
  /** The initial count. An unsaved count is kept when the sheet reopens. */
  goal: number;
  clickHandler: () => void;
  onPress: (goal: number) => void;
};

const en = { fewer: 'One glass fewer', more: 'One glass more' };
const bd: typeof en = { fewer: 'এক গ্লাস কম', more: 'এক গ্লাস বেশি' };

export function CustomizeGoalModal({ showModal, title, goal, clickHandler, onPress }: Props) {
  const words = useOwnTexts({ en, bd });
  const [count, setCount] = useState(goal);
  return (
    <Modal isVisible={showModal} title={title} onPressClose={clickHandler} onPressBackdrop={clickHandler}>
      <View style={styles.content}>
        <View style={styles.row}>
          <FontedText text="Daily Limit (glasses)" style={styles.label} />
          <Step
            icon={Minus}
            label={words.fewer}
            testID="customizeGoal-minus-btn"
            isDisabled={count <= 1}
            onPress={() => setCount(count - 1)}
          />
          <FontedText text={count} aria-live="polite" style={styles.count} />
          <Step
            icon={Plus}
            label={words.more}
            testID="customizeGoal-plus-btn"
            isDisabled={count >= MOST_GLASSES}
            onPress={() => setCount(count + 1)}
          />
        </View>
        <FontedText text={`${count} glasses = ${count * GLASS_ML} ml`} color={COLORS.darkgray2} style={styles.sum} />
        <Button text="Save" testID="button-customize-goal-save" onPress={() => onPress(count)} />
      </View>
    </Modal>
  );
}

type StepProps = { icon: LucideIcon; label: string; testID: string; isDisabled: boolean; onPress: () => void };

const Step = ({ icon: Icon, label, testID, isDisabled, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    testID={testID}
    disabled={isDisabled}
    onPress={onPress}
    style={({ pressed }) => [styles.step, isDisabled && styles.disabled, pressed && styles.pressed]}
  >
    <Icon size={22} color={isDisabled ? COLORS.mediumgray : COLORS.blue2} />
  </Pressable>
);

const { OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, ...textStyles.largeBold },
  step: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 2,
    borderColor: COLORS.blue2,
  },
  disabled: { borderColor: COLORS.gray },
  pressed: { backgroundColor: COLORS.selected },
  count: { minWidth: 56, fontFamily: OrvantaCircular.Bold, fontSize: 25, lineHeight: 32, textAlign: 'center' },
  sum: textStyles.regular,
});
