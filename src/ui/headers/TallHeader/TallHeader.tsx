import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { ProgressBar } from '@/ui/feedback/ProgressBar/ProgressBar';
import type { PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { HeaderPicture } from '../HeaderPicture/HeaderPicture';
import { TitleBand, type TitleBandProps, useBandHeight } from '../TitleBand';
import { lineCount } from './lineCount';

type Props = {
  picture?: PictureProps['source'];
  buttons: TitleBandProps;
  /** Between the icons and the texts. */
  room?: number;
  /** Above the title: the step or the section. */
  counter?: string;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  titleLine?: number;
  /** The image's minimum height for a title of one line, two lines and so on, on a phone without a notch. */
  heights?: readonly number[];
  progress?: { percentage: string; height?: number };
};

/** A header image with icons at the top and a caption and large title at the bottom; it grows with its texts. */
export function TallHeader({
  picture,
  buttons,
  room = 0,
  counter,
  title,
  titleStyle,
  titleLine,
  heights = [],
  progress,
}: Props) {
  const { fontScale } = useWindowDimensions();
  const band = useBandHeight();
  const [lines, setLines] = useState(1);
  const style = [tallTitle.title, titleStyle];
  const least = heights[Math.min(lines, heights.length) - 1];
  return (
    <View>
      <View style={[styles.picture, { minHeight: least && least + band - 90 }]}>
        <HeaderPicture source={picture} />
        <TitleBand {...buttons} />
        <View style={[styles.texts, { paddingTop: room }]}>
          {!!counter && <FontedText text={counter} color={COLORS.white} style={tallTitle.caption} />}
          {!!title && (
            <FontedText
              role="heading"
              text={title}
              numberOfLines={titleLine}
              color={COLORS.white}
              style={style}
              onLayout={({ nativeEvent }) => setLines(lineCount(nativeEvent.layout.height, title, style, fontScale))}
            />
          )}
        </View>
      </View>
      {progress && <ProgressBar {...progress} />}
    </View>
  );
}

export const tallTitle = StyleSheet.create({
  caption: {
    fontFamily: fontFamily.NotoSans.SemiBold,
    fontSize: 12,
    lineHeight: 17,
    letterSpacing: 0.24,
    marginBottom: 10,
  },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 25, lineHeight: 28, letterSpacing: -0.25 },
});

const styles = StyleSheet.create({
  picture: { justifyContent: 'space-between' },
  texts: { paddingHorizontal: 16, paddingBottom: 17 },
});
