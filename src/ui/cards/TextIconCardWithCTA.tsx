/*
 * Presents texts with a framed icon at the right by filling `TouchCard`, limiting title and
 * description to two lines each. The border is always 2 wide and only changes colour, so pressing
 * the card does not shift its content.
 */
import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { style } from './cardStyle';
import { TouchCard } from './EntryCard/TouchCard';

/**
 * Leaves out `hasBorder`, which the component adds to these props itself.
 */
export type TextIconCardProps = Omit<PressableProps, 'children'> & {
  cardTitle?: string;
  description?: string;
  footerText?: string;
  icon?: PictureProps['source'];
  /**
   * An `onPress` among the remaining props replaces this handler, because they are spread after
   * it.
   */
  onCustomEntryCardPress?: () => void;
  /**
   * Cannot change the border's width and colour or the background, which are set after it.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** Its border shows while it is pressed, or always with `hasBorder`. */
export const TextIconCardWithCTA = ({
  cardTitle = 'Card Title',
  description = 'Description',
  footerText,
  icon,
  onCustomEntryCardPress,
  customContainerStyle,
  hasBorder = false,
  ...rest
}: TextIconCardProps & { hasBorder?: boolean }) => (
  <TouchCard
    onPress={onCustomEntryCardPress}
    style={({ pressed }) => [
      style.cardContainer,
      customContainerStyle,
      {
        borderWidth: 2,
        borderColor: pressed || hasBorder ? COLORS.blue2 : COLORS.white,
        backgroundColor: pressed ? COLORS.selected : COLORS.white,
      },
    ]}
    {...rest}
    title={cardTitle}
    description={description}
    footer={footerText}
    footerStyle={{ fontFamily: fontFamily.OrvantaCircular.Bold }}
    lines={2}
    textStyle={{ flex: 0.8 }}
    picture={
      <View style={style.mainIconWrapper}>
        <Picture source={icon} contentFit="contain" style={style.iconStyle} />
      </View>
    }
  />
);
