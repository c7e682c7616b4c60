/*
 * Draws one option of a radio group: a ring and its label inside one pressable row. The group
 * around it holds the chosen value, and useOption compares that with this option's value. A press
 * only reports the value, so the ring changes once the group is rendered with it.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ChoiceLabel } from './RadioGroup/ChoiceLabel';
import { useOption } from './RadioGroup/RadioGroup';
import { Ring } from './RadioGroup/Ring';

type Props = {
  value?: unknown;
  label?: ReactNode;
  testID?: string;
  /**
   * Comes after the outer box's own style, so it can replace the minimum width of 40%.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
  customLabelStyles?: StyleProp<TextStyle>;
};

export function Radio({ value = '', label, testID, customContainerStyle, customLabelStyles }: Props) {
  const { isSelected, isError, select } = useOption(value);
  return (
    <View style={[styles.option, customContainerStyle]}>
      <Pressable role="radio" aria-checked={isSelected} testID={testID} onPress={select} style={styles.row}>
        {({ pressed }) => (
          <>
            <Ring isSelected={isSelected} isPressed={pressed} isError={isError} />
            <ChoiceLabel textStyle={customLabelStyles}>{label}</ChoiceLabel>
          </>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  option: { minWidth: '40%' },
  row: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', minHeight: 44, minWidth: 44 },
});
