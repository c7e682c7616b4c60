/*
 * Shows an icon button that opens an explanation in a layer over the page. A press measures the
 * icon, and the measured place both opens the bubble and positions it. Pressing the backdrop or
 * going back clears the place, which closes it. The bubble lets touches through, so a press on it
 * reaches the backdrop as well.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { Layer } from '@/ui/sheets/Sheet/Layer';
import { useIsInFront } from '@/ui/sheets/Sheet/useIsInFront';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

type Props = {
  title?: string;
  /** Called instead of showing the tooltip. */
  citationLink?: () => void;
};

const SIZE = 24;
/**
 * An icon further down than this gets its bubble above, otherwise below. With a window height of
 * 800 and y = 300, bottom is 800 - 300 + 6 = 506; with y = 100, top is 100 + 24 + 6 = 130.
 */
const ROOM_FOR_BUBBLE = 160;

/** A small mark that opens a bubble with an explanation. */
export function CustomTooltip({ title = '', citationLink }: Props) {
  const words = useWords();
  const window = useWindowDimensions();
  const mark = useRef<View>(null);
  // Undefined while closed. It is measured anew at each opening, since the icon may have moved,
  // for example by scrolling.
  const [place, setPlace] = useState<{ x: number; y: number }>();
  // Page coordinates, because Android subtracts the status bar from window coordinates.
  const open = () => mark.current?.measure((_x, _y, _width, _height, x, y) => setPlace({ x, y }));
  const close = () => setPlace(undefined);
  // The object is tested, not its numbers, so an icon at 0, 0 still counts as open.
  const isInFront = useIsInFront(!!place);

  return (
    <>
      <Pressable
        ref={mark}
        role="button"
        aria-label={words.moreInformation}
        hitSlop={10}
        onPress={citationLink ?? open}
        style={styles.mark}
      >
        <CircleAlert size={SIZE} color={COLORS.blue2} />
      </Pressable>
      {place && isInFront && (
        <Layer onBack={close}>
          <Pressable style={styles.backdrop} role="button" aria-label={words.close} onPress={close} />
          <View
            pointerEvents="none"
            style={[
              styles.bubbleRow,
              place.y > ROOM_FOR_BUBBLE ? { bottom: window.height - place.y + 6 } : { top: place.y + SIZE + 6 },
              { alignItems: place.x > window.width / 2 ? 'flex-end' : 'flex-start' },
            ]}
          >
            <View style={styles.bubble}>
              <FontedText text={` ${title}`} role="alert" color={COLORS.white} style={styles.text} />
            </View>
          </View>
        </Layer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  mark: { width: SIZE, height: SIZE, marginRight: 10 },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  bubbleRow: { position: 'absolute', left: 16, right: 16 },
  bubble: { maxWidth: 320, padding: 16, borderRadius: 8, backgroundColor: COLORS.darkestgray },
  text: { ...textStyles.regular, textAlign: 'left' },
});
