/*
 * Draws a page's top band over an image and can ask for confirmation before the page is left.
 * `isLight` picks the status bar, image, ground and text colour together, while the remaining
 * button props go straight to TitleBand. The confirmation is local state that follows changes of
 * `open`.
 */
import type { LucideIcon } from 'lucide-react-native';
import { useState } from 'react';
import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import type { PictureProps } from '@/ui/photos/Picture';
import { HeaderPicture } from './HeaderPicture/HeaderPicture';
import { headerImages } from './HeaderPicture/headerImages';
import { ExitSheet } from './HeaderSheets/ExitSheet';
import { TitleBand } from './TitleBand';

export type HeaderInnerPageProps = {
  title?: string;
  /** Dark on white. */
  isLight?: boolean;
  /**
   * When omitted, TitleBand's default applies and the button is shown; the same goes for
   * `showCloseButton`.
   */
  showBackButton?: boolean;
  onPressBack?: () => void;
  showCloseButton?: boolean;
  onPressClose?: () => void;
  closeIcon?: LucideIcon;
  backgroundImageSource?: PictureProps['source'];
  customStyle?: StyleProp<ViewStyle>;
  customBackIconStyles?: StyleProp<ViewStyle>;
  customCloseIconStyles?: StyleProp<ViewStyle>;
  /** Shows the exit confirmation; to show it again, clear and set it. */
  open?: boolean;
  /**
   * Runs after the sheet is hidden, both for its Continue button and for its `clickHandler`.
   */
  continueHandler?: () => void;
  exitHandler?: () => void;
};

export function HeaderInnerPage({
  title = 'Title',
  isLight = false,
  backgroundImageSource = isLight ? headerImages.appBackgroundWhite : undefined,
  customStyle,
  customBackIconStyles,
  customCloseIconStyles,
  open = false,
  continueHandler,
  exitHandler,
  ...buttons
}: HeaderInnerPageProps) {
  const [isAsking, setIsAsking] = useState(open);
  const [lastOpen, setLastOpen] = useState(open);
  // Only a change of the prop counts, so a sheet that the user has closed stays closed while
  // `open` is still true. Updating `lastOpen` here ends the comparison; without it the render
  // would repeat endlessly.
  if (open !== lastOpen) {
    setLastOpen(open);
    setIsAsking(open);
  }
  return (
    <View style={customStyle}>
      <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
      <HeaderPicture source={backgroundImageSource} ground={isLight ? COLORS.white : undefined} />
      <TitleBand
        {...buttons}
        title={title}
        color={isLight ? COLORS.black : undefined}
        backIconStyle={customBackIconStyles}
        closeIconStyle={customCloseIconStyles}
      />
      <ExitSheet
        isAsking={isAsking}
        hide={() => setIsAsking(false)}
        continueHandler={continueHandler}
        exitHandler={exitHandler}
      />
    </View>
  );
}
