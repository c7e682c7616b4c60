/*
 * Shows the choices as a radio group in a sheet and reports the pressed one. The parent owns both
 * the visibility and the current value, so a press changes nothing here until new props arrive.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Value is inferred from the choices, so onChoose receives their exact union and not just a
 * string.
 */
type Props<Value> = {
  isVisible: boolean;
  title: string;
  choices: { value: Value; label: string }[];
  /**
   * A plain string, since a stored value may match none of the choices; then no radio is checked.
   */
  current?: string;
  onChoose: (value: Value) => void;
  onClose: () => void;
};

/** A single-choice sheet. Only a choice or the close button closes it. */
export const ChoiceSheet = <Value extends string>({
  isVisible,
  title,
  choices,
  current,
  onChoose,
  onClose,
}: Props<Value>) => (
  <Modal isVisible={isVisible} title={title} onPressClose={onClose}>
    <View role="radiogroup" aria-label={title} style={styles.choices}>
      {choices.map(({ value, label }) => (
        <Pressable
          key={value}
          role="radio"
          aria-checked={value === current}
          onPress={() => {
            // Closes first, so that onClose cannot undo what onChoose sets or opens. Pressing the
            // current choice reports it again.
            onClose();
            onChoose(value);
          }}
          style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
        >
          <FontedText text={label} style={[styles.label, value === current && styles.current]} />
        </Pressable>
      ))}
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  choices: { paddingHorizontal: 16, paddingBottom: 24 },
  choice: { minHeight: 56, justifyContent: 'center', borderBottomWidth: 1, borderColor: COLORS.gray },
  pressed: { backgroundColor: COLORS.selected },
  label: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
  current: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
});
