/*
 * Lays out options side by side, each with its name above a ring, and marks the one pressed last.
 * The choice stays in local state and no callback reports it. The ring colour and the message
 * below depend on the `isSelected` prop instead, so a press does not change them.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FieldMessages } from '@/ui/fields/Input/FieldMessages';
import { FontedText } from '@/ui/text/FontedText';
import { Ring } from './RadioGroup/Ring';

/**
 * Each string in `RadioInfo` serves as key, name and identity, so the strings must differ: two
 * equal ones would be marked together. `isSelected` does not pick an option; true gives dark blue
 * rings and hides the message, false gives red rings and shows it.
 */
type Props = { RadioInfo: string[]; title?: string; isSelected?: boolean };

/** A row of options that holds its own selection (uncontrolled). */
export function CustomRadioButton({ RadioInfo, title, isSelected = false }: Props) {
  const [chosen, setChosen] = useState('');
  return (
    <View testID="container">
      <FontedText testID="title" text={title} style={styles.title} />
      <View testID="wrapper" role="radiogroup" aria-label={title} style={styles.options}>
        {RadioInfo.map((option) => (
          <View key={option} style={styles.option}>
            <FontedText text={option} style={styles.name} />
            <Pressable
              role="radio"
              aria-label={option}
              aria-checked={option === chosen}
              testID={`ButtonID-${option}`}
              onPress={() => setChosen(option)}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              <Ring isSelected={option === chosen} color={isSelected ? COLORS.darkblue : COLORS.red} />
            </Pressable>
          </View>
        ))}
      </View>
      <FieldMessages errorTestID="err" errorMessage={isSelected ? undefined : 'A selection is required'} />
    </View>
  );
}

/**
 * `capitalize` changes how a name looks, while the accessible label and the test ID keep the
 * string as given. The name is not pressable, so `button` gives the ring a target of 44 by 44.
 */
const styles = StyleSheet.create({
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 20 },
  options: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 10 },
  option: { alignItems: 'center' },
  name: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 22, textTransform: 'capitalize' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
});
