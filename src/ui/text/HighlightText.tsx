import type { StyleProp, TextStyle } from 'react-native';
import { FontedText } from './FontedText';
import { Paragraph } from './Paragraph/Paragraph';

type Props = {
  text?: string;
  searching?: string;
  style?: StyleProp<TextStyle>;
  /** Applies to the part that was searched for. */
  foundStyle?: StyleProp<TextStyle>;
};

/** Highlights the first match of the search text, ignoring case. */
export function HighlightText({ text = '', searching = '', style, foundStyle }: Props) {
  const start = searching ? text.toLowerCase().indexOf(searching.toLowerCase()) : -1;
  if (start < 0) return <FontedText text={text} style={style} />;
  const end = start + searching.length;
  return (
    <Paragraph style={style}>
      <FontedText text={text.slice(0, start)} style={style} />
      <FontedText text={text.slice(start, end)} style={[style, foundStyle]} />
      <FontedText text={text.slice(end)} style={style} />
    </Paragraph>
  );
}
