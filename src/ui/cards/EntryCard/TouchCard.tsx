import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontedText } from '@/ui/text/FontedText';
import { style } from '../cardStyle';

type Props = Omit<PressableProps, 'children'> & {
  title: string;
  description?: string;
  footer?: string;
  footerStyle?: StyleProp<TextStyle>;
  /** The maximum number of lines for title and description. */
  lines: number;
  /** Shown above the footer. */
  note?: ReactNode;
  textStyle?: StyleProp<ViewStyle>;
  /** Shown at the right of the texts. */
  picture: ReactNode;
};

/** The touchable card behind `EntryCard` and the two icon cards. */
export const TouchCard = ({
  title,
  description,
  footer,
  footerStyle,
  lines,
  note,
  textStyle,
  picture,
  ...rest
}: Props) => (
  <Pressable role="button" {...rest}>
    <View style={[style.contentContainer, textStyle]}>
      <View>
        <FontedText text={title} numberOfLines={lines} style={[style.cardTitleStyle, style.marginBottom]} />
        {description ? <FontedText text={description} numberOfLines={lines} style={style.descriptionStyle} /> : null}
      </View>
      {note}
      {footer ? (
        <View style={style.eligibleContainer}>
          <FontedText text={footer} numberOfLines={2} style={[style.footerText, footerStyle]} />
        </View>
      ) : null}
    </View>
    {picture}
  </Pressable>
);
