/*
 * Fills the slots of `TouchCard`: title, description and footer as texts, the lock note between
 * them, and an image or a framed icon at the right. The remaining props are spread after `onPress`
 * and `style` but before the content. A caller can therefore replace the handler and the style,
 * while the content always follows from the card's own props.
 */
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { style } from '../cardStyle';
import { TouchCard } from './TouchCard';

type Props = Omit<PressableProps, 'children'> & {
  cardTitle?: string;
  /**
   * An empty string removes the description; leaving it out shows the default text.
   */
  description?: string;
  footerText?: string;
  /**
   * Left out, the lock picture stands in its place, whether or not `lock` is set.
   */
  icon?: PictureProps['source'];
  /** Marks the feature behind the card as locked. */
  lock?: boolean;
  /** Shows `image` in place of `icon`. */
  showImg?: boolean;
  image?: PictureProps['source'];
  /**
   * Runs on a locked card too, as `lock` only adds the note and does not disable the press.
   */
  onCustomEntryCardPress?: () => void;
  /**
   * Overrides the card's own layout, but the pressed background comes later and wins. A `style`
   * prop replaces the whole list, pressed look included.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
};

const lockPicture = require('./pictures/lock.svg');

/** A card that opens a screen or link. `onPress` overrides `onCustomEntryCardPress`. */
export const EntryCard = ({
  cardTitle = 'Card Title',
  description = 'Description',
  footerText,
  icon = lockPicture,
  lock = false,
  showImg = false,
  image = require('./pictures/illustration.svg'),
  onCustomEntryCardPress,
  customContainerStyle,
  ...rest
}: Props) => (
  <TouchCard
    onPress={onCustomEntryCardPress}
    style={({ pressed }) => [
      style.cardContainer,
      showImg && styles.withImage,
      customContainerStyle,
      pressed && styles.pressed,
    ]}
    {...rest}
    title={cardTitle}
    description={description}
    footer={footerText}
    lines={3}
    textStyle={showImg && styles.textsBesideImage}
    note={
      lock && (
        <View style={style.eligibleContainer}>
          <View style={style.lockStyle}>
            <Picture source={lockPicture} contentFit="contain" style={style.lockIcon} />
          </View>
          <FontedText text="Unlock Feature" numberOfLines={2} style={[style.descriptionStyle, styles.unlock]} />
        </View>
      )
    }
    picture={
      showImg ? (
        <Picture source={image} contentFit="contain" style={[style.styleImage, styles.image]} />
      ) : (
        <View style={style.mainIconWrapper}>
          <Picture source={icon} contentFit="contain" style={style.iconStyle} />
        </View>
      )
    }
  />
);

/**
 * `withImage` also clips the image to the card's outline, since it reaches the edges.
 */
const styles = StyleSheet.create({
  pressed: { backgroundColor: COLORS.selected },
  // The image reaches the card's edges; the texts keep their margin.
  withImage: { paddingVertical: 0, paddingRight: 0, overflow: 'hidden' },
  textsBesideImage: { paddingVertical: 15 },
  image: { marginLeft: 10 },
  unlock: { fontFamily: fontFamily.NotoSans.Bold, flexShrink: 1 },
});
