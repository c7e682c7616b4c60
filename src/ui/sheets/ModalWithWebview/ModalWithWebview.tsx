/*
 * Shows a web page in a sheet and decides for each address whether it loads there or opens outside
 * the app. The first address is checked before anything is shown: a foreign one goes to the system
 * and the sheet reports itself closed. Later navigation passes through `mayLoad`, which applies
 * the same list of origins. A failed load swaps the page for an error notice, and a retry or a new
 * address mounts a fresh page.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { WebView } from '@/platform/WebView';
import type { WebPage, WebViewProps } from '@/platform/webViewTypes';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { WebviewLoader } from '@/ui/feedback/WebviewLoader';
import { useInsets } from '@/ui/pages/useInsets';
import { ServerErrorNotice } from '../ServerErrorModal/ServerErrorNotice';
import { Sheet } from '../Sheet/Sheet';
import { SheetHeader, type SheetHeaderProps } from '../Sheet/SheetHeader';
import { opensInside, WEBVIEW_ORIGINS } from './origins';

type PageProps = {
  hyperlink: string;
  /** Hides the header and the sub-navigation of the insurer's own pages. */
  executeJavascript?: boolean;
  /** Runs after each load in place of the script that hides the header. */
  customOpinatScript?: string;
  /** Runs before the page's content and again whenever more has loaded. */
  customScript?: string;
  /** Forgets what the page stores, and the web view's cache. */
  cacheRemoved?: boolean;
  /**
   * Added to the fixed list for this sheet. Entries are compared by scheme and host, so a path in
   * one does not narrow it.
   */
  additionalOrigins?: readonly string[];
  onMessage?: WebViewProps['onMessage'];
  onNavigationStateChange?: WebViewProps['onNavigate'];
};

type Props = PageProps &
  Pick<SheetHeaderProps, 'showBackButton' | 'showCloseButton' | 'onPressBack' | 'onPressClose'> & {
    isVisible: boolean;
    /**
     * Null is accepted for callers without a title and becomes undefined for the sheet and its
     * header.
     */
    title?: string | null;
    /** Called by the backdrop or the hardware back button. */
    onPressBackdrop?: () => void;
    /** A link has opened outside the app. */
    onLeave?: () => void;
    /**
     * Fills the default footer with one button. A `footer` passed by the caller replaces it.
     */
    isLeadGenButton?: boolean;
    leadGenButtonText?: string;
    onClickLeadGenBtn?: () => void;
    /** Below the page, while it shows. */
    footer?: ReactNode;
    /** Also shows the footer below the error notice. */
    isFooterKept?: boolean;
    /**
     * Applied last, so it can override the sheet's own sizes, as `useWebPage` does with
     * `maxHeight`.
     */
    containerStyle?: StyleProp<ViewStyle>;
  };

/**
 * Touches only the first element of each class and skips one that is absent, so it does no harm on
 * pages without these parts.
 */
const HIDE_HEADER = `
for (const name of ['global-header', 'subnav-node']) {
  const part = document.getElementsByClassName(name)[0];
  if (part) part.style.display = 'none';
}
document.body.style.paddingTop = '0px'`;

/** A page of a known site, over the current screen. */
export function ModalWithWebview({
  isVisible,
  title,
  showBackButton,
  showCloseButton,
  onPressBack,
  onPressClose,
  onPressBackdrop,
  onLeave,
  isLeadGenButton = false,
  leadGenButtonText,
  onClickLeadGenBtn,
  footer = isLeadGenButton && (
    <View style={styles.footer}>
      <OrvantaButton text={leadGenButtonText} isFullWidth onPress={onClickLeadGenBtn} />
    </View>
  ),
  isFooterKept = false,
  containerStyle,
  hyperlink,
  additionalOrigins = [],
  ...page
}: Props) {
  const { height } = useWindowDimensions();
  // Without a footer or an error the padding is at least 35: an inset of 20 gives 35, but with a
  // footer it stays 20.
  const { bottom } = useInsets();
  // Holds the address that failed, not a flag, so a failure cannot be shown against a different
  // address.
  const [failedLink, setFailedLink] = useState<string>();
  const hasFailed = failedLink === hyperlink;
  // Setting state during render makes React render again at once. The condition is false on that
  // second pass, which prevents a loop, and returning to the old address later starts without the
  // error.
  if (failedLink !== undefined && !hasFailed) setFailedLink(undefined);

  const origins = [...WEBVIEW_ORIGINS, ...additionalOrigins];
  const isKnown = opensInside(hyperlink, origins);
  // An effect event reads the latest address and close handler without making them dependencies of
  // the effect.
  const leave = useEffectEvent(() => {
    openOutside(hyperlink);
    onPressClose?.();
  });
  // An empty address is not foreign, since `useWebPage` starts with one, and a hidden sheet opens
  // nothing.
  const isStranger = isVisible && !!hyperlink && !isKnown;
  // Depending on the flag alone keeps a parent's re-render from opening the address again.
  useEffect(() => {
    if (isStranger) leave();
  }, [isStranger]);

  // The sheet is already hidden in the render that finds a foreign address, before the effect
  // runs.
  return (
    <Sheet
      isVisible={isVisible && !isStranger}
      label={title ?? undefined}
      onPressBackdrop={onPressBackdrop}
      backdropTestID="customModal-backdrop-btn"
      style={[
        styles.body,
        { maxHeight: height - 55, paddingBottom: Math.max(bottom, footer || hasFailed ? 0 : 35) },
        hasFailed ? styles.failed : styles.full,
        containerStyle,
      ]}
    >
      <SheetHeader
        title={title ?? undefined}
        showBackButton={showBackButton}
        showCloseButton={showCloseButton}
        onPressBack={onPressBack}
        onPressClose={onPressClose}
      />
      {hasFailed ? (
        <ScrollView bounces={false} style={styles.notice}>
          <ServerErrorNotice
            descriptionText="We are sorry, an unexpected error has occurred. You can wait a bit and try again or restart this app. If this error repeats, please contact our customer support."
            onPressPrimaryButton={() => setFailedLink(undefined)}
            onPressSecondaryButton={() => openOutside(`tel:${config.HOTLINE}`)}
          />
        </ScrollView>
      ) : (
        <Page
          key={hyperlink}
          {...page}
          hyperlink={hyperlink}
          mayLoad={(address) => {
            // A refused address goes to the system while the current page stays in place.
            // `onLeave` is told only about these links, not about a foreign first address.
            if (opensInside(address, origins)) return true;
            openOutside(address);
            onLeave?.();
            return false;
          }}
          onFail={() => setFailedLink(hyperlink)}
        />
      )}
      {(!hasFailed || isFooterKept) && footer}
    </Sheet>
  );
}

/**
 * Also takes `tel:` addresses, as for the hotline. A failure is logged, so callers need not wait
 * or catch.
 */
const openOutside = (address: string) =>
  void openAddress(address).catch(logs('No app on this phone opens the address.'));

/**
 * Mounted with the address as its key, so a new address gets a new web view and a new loading
 * state. `customOpinatScript` replaces the header script even when `executeJavascript` is true.
 */
function Page({
  hyperlink,
  executeJavascript = true,
  customOpinatScript,
  customScript,
  cacheRemoved = false,
  onMessage,
  onNavigationStateChange,
  ...rest
}: PageProps & Pick<WebViewProps, 'mayLoad' | 'onFail'>) {
  // Nothing sets it back to true, so the loader covers the first load and not later navigation
  // inside the page.
  const [isLoading, setIsLoading] = useState(true);
  // Repeats the custom script because content that arrives late was not there for the earlier run.
  const moreLoaded = (page: WebPage) => {
    if (customScript) page.run(customScript);
    if (cacheRemoved) setTimeout(page.wipe, 200);
  };
  return (
    <View style={styles.page}>
      <WebView
        {...rest}
        address={hyperlink}
        scriptBefore={customScript}
        scriptAfter={customOpinatScript ?? (executeJavascript ? HIDE_HEADER : undefined)}
        onProgress={moreLoaded}
        onLoad={() => setIsLoading(false)}
        onNavigate={onNavigationStateChange}
        onMessage={onMessage}
      />
      {isLoading && <WebviewLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    minHeight: 200,
    paddingTop: 30,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.white,
  },
  full: { height: '100%' },
  failed: { minHeight: 383 },
  notice: { flexGrow: 0, flexShrink: 1 },
  page: { flex: 1 },
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16, backgroundColor: COLORS.white },
});
