import type { ComponentProps } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { device } from '@/platform/device';
import { BottomBar } from '@/ui/pages/BottomBar';
import { Modal } from '@/ui/sheets/Modal';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { PDFViewer } from './PDFViewer';

type Page = Pick<
  ComponentProps<typeof ModalWithWebview>,
  'executeJavascript' | 'customScript' | 'cacheRemoved' | 'additionalOrigins' | 'onNavigationStateChange'
>;
type Props = Page & {
  isVisible: boolean;
  height?: DimensionValue;
  /** The URL of the offer's document, which iOS shows in a web view. */
  hyperlink: string;
  btnText?: string;
  clickHandler: () => void;
  /** Called for the backdrop, the close button and the hardware back button. */
  onPressBackdrop: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
};

export function OfferModal({
  isVisible,
  height,
  hyperlink,
  btnText = '',
  clickHandler,
  onPressBackdrop,
  customContainerStyle,
  ...page
}: Props) {
  const footer = <BottomBar text={btnText} onPress={clickHandler} />;
  const ways = { isVisible, onPressClose: onPressBackdrop, onPressBackdrop, footer };
  // Without a URL a web view would load forever; the viewer says that there is no document.
  if (device.os === 'ios' && hyperlink)
    return (
      <ModalWithWebview
        {...ways}
        {...page}
        isFooterKept
        hyperlink={hyperlink}
        containerStyle={[{ height }, customContainerStyle]}
      />
    );
  return (
    <Modal {...ways} height={height} customContainerStyle={customContainerStyle}>
      <PDFViewer key={hyperlink} url={hyperlink} />
    </Modal>
  );
}
