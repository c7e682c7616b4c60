/*
 * Supplies a pressable card shell with a cross for hiding it, and a standard card built on that
 * shell. CardFrame owns the surface and both touch areas and takes its content as children, so
 * other cards can reuse it. FeatureCard hands title and callbacks through to it and fills it with
 * an icon, the title, an optional line and a link text.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';

type FrameProps = {
  /** The accessibility label. */
  title: string;
  onPress: () => void;
  onHide: () => void;
  children: ReactNode;
};

/** A card that opens a feature, with a cross to hide it. */
export function CardFrame({ title, onPress, onHide, children }: FrameProps) {
  // Joined with the title as the cross's label, as in "Hide: Prayer times", so that screen readers
  // can tell the crosses of several cards apart.
  const hide = useOwnTexts({ en: 'Hide', bd: 'লুকান' });
  // The two pressables are siblings, not nested, and the cross comes later and so lies on top. A
  // tap on it therefore hides the card without also opening the feature.
  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.face, pressed && { opacity: 0.6 }]}>
        {children}
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${hide}: ${title}`}
        onPress={onHide}
        style={({ pressed }) => [styles.close, pressed && { opacity: 0.5 }]}
      >
        <X size={20} color={COLORS.darkgray} />
      </Pressable>
    </View>
  );
}

type Props = Omit<FrameProps, 'children'> & {
  icon: PictureProps['source'];
  /** Shown between the title and the link; double asterisks mark bold text. */
  line?: string;
  link: string;
};

/**
 * The box around the line is drawn even without a text, so cards with and without one keep the
 * same layout. The double negation matters: an empty string would otherwise be rendered as a bare
 * child of a View, which React Native rejects.
 */
export const FeatureCard = ({ icon, line, link, ...frame }: Props) => (
  <CardFrame {...frame}>
    <View style={styles.top}>
      <Picture source={icon} contentFit="contain" style={styles.icon} />
      <FontedText text={frame.title} style={styles.title} />
    </View>
    <View style={styles.line}>{!!line && <MarkedParagraph text={line} style={styles.lineText} />}</View>
    <FontedText text={link} style={styles.link} />
  </CardFrame>
);

/**
 * The cross is 44 wide. The face's padding of 16 plus the 28 to the right of the title row makes
 * 44 as well, so a long title wraps before reaching it.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1, minHeight: 130 },
  face: { flex: 1, padding: 16 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 28 },
  icon: { width: 44, height: 32 },
  title: { flex: 1, fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 16, lineHeight: 22 },
  line: { flexGrow: 1, minHeight: 20, justifyContent: 'center', marginVertical: 6 },
  lineText: { fontSize: 14, lineHeight: 20 },
  link: { ...textStyles.bold, color: COLORS.blue2 },
});
