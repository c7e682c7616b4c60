/*
 * Puts a labelled icon and a pressable text side by side, and leaves the action to the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeadingWithText } from './HeadingWithText';
import { LinkCustom } from './LinkCustom';

/**
 * The icon's type is taken from HeadingWithText, so the two cannot drift apart.
 */
type Props = { icon: ComponentProps<typeof HeadingWithText>['icon']; label: string; text: string; onPress: () => void };

/** One of a hospital's contact details. */
export const ContactRow = ({ icon, label, text, onPress }: Props) => (
  <View style={styles.row}>
    <View style={styles.heading}>
      <HeadingWithText icon={icon} text={label} />
    </View>
    <View style={styles.link}>
      <LinkCustom text={text} onPress={onPress} />
    </View>
  </View>
);

/**
 * A fixed share for the heading makes the links of successive rows line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  heading: { width: '35%' },
  link: { flex: 1 },
});
