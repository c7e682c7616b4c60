import { type ComponentProps, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { BAR_HEIGHT, ProgressBar } from '@/ui/feedback/ProgressBar/ProgressBar';
import type { PictureProps } from '@/ui/photos/Picture';
import { HeaderPicture } from '../HeaderPicture/HeaderPicture';
import { TitleBand, type TitleBandProps, useBandHeight } from '../TitleBand';
import { CollapsingTexts, type CollapsingTextsProps, FOOT, SIDE } from './CollapsingTexts';
import { ScrollDriven } from './ScrollDriven';

export type CollapsingHeaderProps = Omit<CollapsingTextsProps, 'color'> & {
  picture?: PictureProps['source'];
  color?: string;
  buttons: Omit<TitleBandProps, 'color'>;
  /** Between the icons and the texts. */
  room?: number;
  progress?: ComponentProps<typeof ProgressBar>;
  /** Called with the expanded header's height, which the page reserves above its content. */
  onHeight?: (height: number) => void;
};

/** The height of the collapsed header. */
export const useCompactHeight = (progress: CollapsingHeaderProps['progress']) =>
  useBandHeight() + (progress ? (progress.height ?? BAR_HEIGHT) : 0);

/**
 * Overlays the top of a page that scrolls. The first 100 points of scrolling take it from its own height to that of a
 * plain header; the icons stay where they are.
 */
export function CollapsingHeader({
  picture,
  color = COLORS.white,
  buttons,
  room = 0,
  progress,
  onHeight,
  ...texts
}: CollapsingHeaderProps) {
  const band = useBandHeight();
  const compact = useCompactHeight(progress);
  const moving = useRef<View>(null);
  const [height, setHeight] = useState(1);
  useLayoutEffect(() => onHeight?.(height), [onHeight, height]);
  // Measured before paint, or the content would jump. Header and page then re-render together.
  useLayoutEffect(() => {
    const measured = moving.current?.getBoundingClientRect?.().height || 1;
    setHeight(measured);
    onHeight?.(measured);
  }, []);
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <View pointerEvents="box-none" style={styles.icons}>
        <TitleBand {...buttons} color={color} />
      </View>
      <ScrollDriven scroll={texts.scroll} y={Math.min(0, compact - height)}>
        <View ref={moving} pointerEvents="none" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <View style={[styles.picture, { paddingTop: band + room }]}>
            <HeaderPicture source={picture} />
            {!!texts.title && <CollapsingTexts {...texts} color={color} />}
          </View>
          {progress && <ProgressBar {...progress} />}
        </View>
      </ScrollDriven>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden', paddingHorizontal: SIDE, paddingBottom: FOOT },
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  icons: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
