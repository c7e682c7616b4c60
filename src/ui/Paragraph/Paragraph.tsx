import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { COLORS } from '../../base/palette';
import { fontFamily } from '../../base/theme';
import { FontedText } from '../FontedText/FontedText';

type Props = { children: ReactNode; style?: StyleProp<TextStyle> };

/** Texts and links that flow on as one. Each `FontedText` inside has its own face and colour. */
export const Paragraph = ({ children, style }: Props) => <Text style={[styles.text, style]}>{children}</Text>;

type MarkedProps = { text: string; style?: StyleProp<TextStyle>; boldStyle?: StyleProp<TextStyle> };

/** A paragraph in which two asterisks stand before and after what is bold. */
export function MarkedParagraph({ text, style, boldStyle = styles.bold }: MarkedProps) {
  const pieces = text.split(/(\*\*.*?\*\*)/).filter(Boolean);
  return (
    <Paragraph style={style}>
      {pieces.map((piece, index) => {
        const isBold = piece.length >= 4 && piece.startsWith('**') && piece.endsWith('**');
        return (
          <FontedText
            key={index}
            text={isBold ? piece.slice(2, -2) : piece}
            style={[styles.text, style, isBold && boldStyle]}
          />
        );
      })}
    </Paragraph>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 23, color: COLORS.darkestgray },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
});
