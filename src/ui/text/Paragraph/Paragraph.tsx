import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '../FontedText';
import { markedRuns } from './markedRuns';

type Props = { children: ReactNode; style?: StyleProp<TextStyle> };

/** Texts and links that flow as one paragraph. Each `FontedText` inside has its own font and colour. */
export const Paragraph = ({ children, style }: Props) => <Text style={[styles.text, style]}>{children}</Text>;

type MarkedProps = { text: string; style?: StyleProp<TextStyle>; boldStyle?: StyleProp<TextStyle> };

/** A paragraph in which text between double asterisks is bold. */
export const MarkedParagraph = ({ text, style, boldStyle = styles.bold }: MarkedProps) => (
  <Paragraph style={style}>
    {markedRuns(text).map((run, index) => (
      <FontedText key={`${index}`} text={run.text} style={[styles.text, style, run.isBold && boldStyle]} />
    ))}
  </Paragraph>
);

const styles = StyleSheet.create({
  text: { ...textStyles.large, color: COLORS.darkestgray },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
});
