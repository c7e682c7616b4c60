/*
 * Shows a card whose texts form the label of a check box, with a text field or the caller's own
 * content below. The card keeps the tick itself: a press runs `toggle`, which flips the state,
 * marks the strip card as selected and tells the caller through `onCheck` or `unCheck`. No prop
 * sets the tick from outside.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logs } from '@/base/log';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { CheckBox } from '@/ui/choices/CheckBox/CheckBox';
import { Input } from '@/ui/fields/Input/Input';
import { FontedText } from '@/ui/text/FontedText';
import { CardLink } from './CardLink';
import { StripCard } from './StripCard';

/**
 * What both callbacks receive, so one handler can tell several cards apart.
 */
type Choice = { title: string; value: unknown };
type Props = {
  title?: string;
  description?: string;
  lines?: number;
  cta?: string;
  ctaPress?: () => void;
  /** For the text field that is rendered when there are no `children`. */
  label?: string;
  inputDesc?: string;
  /**
   * Null or undefined brings up the text field; `false` leaves the place empty, because the
   * fallback uses `??`.
   */
  children?: ReactNode;
  /**
   * Not read by the card, just handed back in the callbacks.
   */
  value?: unknown;
  onCheck?: (choice: Choice) => void;
  unCheck?: (choice: Choice) => void;
  customContainerStyle?: StyleProp<ViewStyle>;
};

const filler =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur.';

export function TextInfoCardWithCheckbox({
  title = 'title prop',
  description = `description prop ${filler}`,
  lines = 4,
  cta = 'cta prop',
  ctaPress = logs('ctaPress prop'),
  label = 'label prop',
  inputDesc = 'input desc prop',
  children,
  value,
  onCheck,
  unCheck,
  customContainerStyle,
}: Props) {
  const [isChecked, setIsChecked] = useState(false);
  // `isChecked` is still the state before the press in both lines, since setting it takes effect
  // at the next render. On the first press it is false, so the box becomes ticked and `onCheck`
  // runs; on the second it is true and `unCheck` runs.
  const toggle = () => {
    setIsChecked(!isChecked);
    (isChecked ? unCheck : onCheck)?.({ title, value });
  };
  // `flex-start` replaces the check box's centring, which keeps the box beside the title instead
  // of halfway down the text. `children` stand outside the `CheckBox`, so pressing them does not
  // toggle it.
  return (
    <StripCard isSelected={isChecked} containerStyle={customContainerStyle}>
      <CheckBox checked={isChecked} onClick={toggle} embedStyle={{ alignItems: 'flex-start' }}>
        <View style={styles.texts}>
          <FontedText text={title} style={styles.title} />
          <FontedText text={description} numberOfLines={lines} style={styles.body} />
          <CardLink text={cta} onPress={ctaPress} />
        </View>
      </CheckBox>
      {children ?? <Input label={label} description={inputDesc} />}
    </StripCard>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: fontSizes.h4, lineHeight: 22 },
  body: textStyles.regular,
});
