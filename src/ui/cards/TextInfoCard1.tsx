/*
 * Stacks a title, a body, an optional note and a link on a strip card. The body takes one of two
 * forms: a non-empty string becomes text cut at `lines`, and anything else is placed in a plain
 * view, with `children` standing in for an empty `description`. The component holds no state, so a
 * press on the link goes straight to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { CardLink } from './CardLink';
import { StripCard } from './StripCard';

export type TextInfoCardProps = {
  title?: string;
  /** A text, or a prepared element. */
  description?: ReactNode;
  /**
   * Cuts a string `description` only; a prepared element and `children` are rendered without a
   * limit.
   */
  lines?: number;
  /** Shown when `description` is given empty. */
  children?: ReactNode;
  cta?: string;
  onPressCTA?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
};

type Props = TextInfoCardProps & {
  showGradientLine?: boolean;
  /**
   * Applied after the panel's own style, so it can override the gap of 8 or add to it.
   */
  childContainerStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
  /** Shown between the body and the call to action. */
  note?: ReactNode;
};

/**
 * A default replaces undefined but not null, so `children` need an explicitly empty `description`;
 * when it is left out, the default text is shown instead.
 */
export const TextInfoCard1 = ({
  title = 'title prop',
  description = 'description/children prop + lines prop (can be functional)',
  lines = 2,
  children,
  cta = 'cta prop, onPressCTA prop',
  onPressCTA,
  showGradientLine = true,
  customContainerStyle,
  childContainerStyle,
  customTitleStyle,
  note,
}: Props) => (
  <StripCard
    hasStrip={showGradientLine}
    containerStyle={customContainerStyle}
    panelStyle={[styles.panel, childContainerStyle]}
  >
    <FontedText text={title} style={styles.title} customTextStyle={customTitleStyle} />
    {typeof description === 'string' && description ? (
      <FontedText text={description} numberOfLines={lines} style={styles.body} />
    ) : (
      <View>{description || children}</View>
    )}
    {note}
    <CardLink text={cta} onPress={onPressCTA} />
  </StripCard>
);

const styles = StyleSheet.create({
  panel: { gap: 8 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: fontSizes.h4, lineHeight: 22 },
  body: textStyles.regular,
});
