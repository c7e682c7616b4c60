import { useEffect, useState } from 'react';
import {
  type Animated,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { FontedText } from '@/ui/text/FontedText';
import { lineCount } from '../TallHeader/lineCount';
import { tallTitle } from '../TallHeader/TallHeader';
import { ICON_LINE } from '../TitleBand';
import { ScrollDriven } from './ScrollDriven';
import { COLLAPSE_DISTANCE } from './scrollDrivenTypes';

/** The room at the sides of the texts and under them. */
export const SIDE = 16;
export const FOOT = 19;
const BUTTON = 48;
const CAPTION_HEIGHT = 27;

export type CollapsingTextsProps = {
  scroll: Animated.Value;
  title: string;
  titleID?: string;
  titleStyle?: StyleProp<TextStyle>;
  color: string;
  /** The title's maximum lines when expanded and when collapsed. */
  maxLines?: number;
  compactLines?: number;
  /** The title's size in the collapsed header. */
  compactScale: number;
  counter?: string;
  counterID?: string;
  /** The counter goes as soon as the page moves, instead of moving above the title. */
  counterFades?: boolean;
  onLines?: (lines: number) => void;
};

/** Counter and title: large at the left of the open header, small and in the middle of the collapsed one. */
export function CollapsingTexts({
  scroll,
  title,
  titleID,
  titleStyle,
  color,
  maxLines,
  compactLines = 1,
  compactScale,
  counter,
  counterID,
  counterFades = false,
  onLines,
}: CollapsingTextsProps) {
  const { width, fontScale } = useWindowDimensions();
  const [titleSize, measureTitle] = useSize();
  const [counterSize, measureCounter] = useSize();
  const style = [tallTitle.title, titleStyle];
  const lines = lineCount(titleSize.height, title, style, fontScale);
  const isLong = lines > 1;
  const isCentred = useCollapsed(scroll, isLong);
  useEffect(() => onLines?.(lines), [onLines, lines]);

  const toMiddle = (ownWidth: number) => width / 2 - SIDE - ownWidth / 2;
  // A long title is laid out again for the collapsed header, between the buttons, and replaces the large one.
  const centredWidth = (width - 2 * BUTTON) / compactScale;
  const staysAbove = counter && !counterFades ? 8 : 0;
  // Until then it needs the counter's place.
  const counterLeaves = counterFades || (isLong && !isCentred);
  return (
    <View>
      {counter ? (
        <ScrollDriven
          scroll={scroll}
          until={counterFades ? 1 : undefined}
          opacity={counterLeaves ? 0 : 1}
          x={counterFades ? 0 : toMiddle(counterSize.width)}
          y={counterFades ? 0 : FOOT + titleSize.height + CAPTION_HEIGHT / 2 - ICON_LINE - 6}
          style={{ alignSelf: 'flex-start' }}
          onLayout={measureCounter}
        >
          <FontedText text={counter} testID={counterID} color={color} style={tallTitle.caption} />
        </ScrollDriven>
      ) : null}
      <ScrollDriven
        scroll={scroll}
        x={toMiddle(isCentred ? centredWidth : titleSize.width)}
        y={FOOT + titleSize.height / 2 - ICON_LINE + staysAbove}
        scale={compactScale}
        style={
          isCentred
            ? { width: centredWidth, height: titleSize.height, justifyContent: 'center' }
            : { alignSelf: 'flex-start', maxWidth: '100%' }
        }
        onLayout={isCentred ? undefined : measureTitle}
      >
        <FontedText
          role="heading"
          testID={titleID}
          text={title}
          numberOfLines={isCentred ? compactLines : maxLines}
          color={color}
          style={[style, isCentred && { textAlign: 'center' }]}
        />
      </ScrollDriven>
    </View>
  );
}

function useSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize((old) =>
      old.width === layout.width && old.height === layout.height ? old : { width: layout.width, height: layout.height },
    );
  return [size, measure] as const;
}

/** Re-renders its component only when the header collapses or expands, and only if that matters. */
function useCollapsed(scroll: Animated.Value, matters: boolean) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  useEffect(() => {
    if (!matters) return;
    const listener = scroll.addListener(({ value }) => setIsCollapsed(value >= COLLAPSE_DISTANCE));
    return () => scroll.removeListener(listener);
  }, [scroll, matters]);
  return matters && isCollapsed;
}
