/*
 * Stacks a picture, a title, a subtitle and optional extra content in the middle of the space it
 * is given. Each default applies only when its prop is undefined, so a caller can replace the
 * texts and the picture one by one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes, textDarkColor } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title?: string;
  subTitle?: string;
  /**
   * A caller's picture gets the same box as the default one and is fitted inside it whole.
   */
  picture?: PictureProps['source'];
  customContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** Under the texts. */
  children?: ReactNode;
};

/** An empty state, centred in its parent. */
export function NoData({
  title = 'No Result Found',
  subTitle = 'We couldn’t find what you’re looking for.',
  picture = require('./pictures/empty.svg'),
  customContainerStyle,
  titleStyle,
  subTitleStyle,
  children,
}: Props) {
  // The picture scales with the window: at a width of 400 its box is 160 by 112.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.box, customContainerStyle]}>
      <Picture source={picture} contentFit="contain" style={{ width: width * 0.4, height: width * 0.28 }} />
      <FontedText text={title} style={[styles.title, titleStyle]} />
      <FontedText text={subTitle} style={[styles.subTitle, subTitleStyle]} />
      {children}
    </View>
  );
}

/**
 * In the subtitle, textAlign follows the spread text style so that the centring wins over any
 * alignment in it.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: {
    marginTop: 16,
    color: textDarkColor,
    fontFamily: fontFamily.OrvantaCircular.Bold,
    fontSize: fontSizes.h3,
    lineHeight: 24,
    textAlign: 'center',
  },
  subTitle: {
    marginTop: 4,
    color: textDarkColor,
    ...textStyles.regular,
    textAlign: 'center',
  },
});
