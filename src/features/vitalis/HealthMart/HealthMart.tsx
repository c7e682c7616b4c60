/*
 * Presents the partners' shops as cards and opens their pages in one shared web sheet over the
 * screen. A tap on a card and a deep link take the same path: both call `show` with an address,
 * and the sheet's props come back from `useWebPage`. The cart is read from the global store, and a
 * bar leading to the checkout appears once it holds items. Going back leads to the dashboard, not
 * to the previous screen.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { externalUrl } from '@/base/partnerPages';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useGlobalStore } from '@/state/globalStore';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { FontedText } from '@/ui/text/FontedText';
import { MedEasyLogo } from './components/MedEasyLogo';
import { PartnerCard } from './components/PartnerCard';
import { ViewCart } from './components/ViewCart';
import { HIDE_PARTNER_HEADER } from './hidePartnerHeader';

/** Deep links use these to open a partner's page immediately. */
type Props = StaticScreenProps<{ showModal?: boolean; url?: string } | undefined>;

/** The entry screen for the partners' shops. */
export default function HealthMart({ route }: Props): React.JSX.Element {
  // `params` is undefined when the screen is opened without any, hence the optional access below.
  const { params } = route;
  const { translate } = useLocalization();
  // The first row of cards is at least 30% of the window's height, 240 in a window of 800. The
  // hook renders the screen again when the window changes, so the row adapts to rotation.
  const { height } = useWindowDimensions();
  // `items` decides whether the cart bar is shown, and `totalAmount` is passed to it as stored.
  const { items, totalAmount } = useGlobalStore(({ cart }) => cart);
  const { show, sheet } = useWebPage();

  // An effect event sees the latest `params` and `show` without making `show` a dependency. If it
  // were one, a new `show` function on a later render could reopen a page that the member had
  // closed.
  const showAsked = useEffectEvent(() => {
    // The flag is what opens the sheet: a `url` without `showModal` does nothing.
    if (params?.showModal) show(params.url);
  });
  // Runs on mount and again whenever navigation delivers a new params object, so a second link
  // opens its page even if the screen is already mounted.
  useEffect(showAsked, [params]);

  // The medicine and health product cards lead to the same page. The sheet's own props are spread
  // first, so the values written after them win. The bottom inset is added only when the cart bar
  // is absent.
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('healthmart', 'title')}
        onPressBack={() => returnTo('dashboard')}
        showCloseButton={false}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.row, { minHeight: height * 0.3 }]}>
          <View style={styles.column}>
            <PartnerCard
              title="Medicine by"
              logo={<MedEasyLogo isPill />}
              subtitle="Get 10% discount and more"
              picture={require('./pictures/medImage.svg')}
              picturePlace="right bottom"
              onPress={() => show(externalUrl.medEasy)}
            />
          </View>
          <View style={styles.column}>
            <PartnerCard
              title={'Health\nProduct'}
              subtitle="Get upto 10% off"
              picture={require('./pictures/healthProduct.svg')}
              onPress={() => show(externalUrl.medEasy)}
            />
            <PartnerCard
              title="Diagnostics"
              subtitle="Book diagnostics at home with great discount"
              picture={require('./pictures/diagonistics.svg')}
              onPress={() => show(externalUrl.diagnostics)}
            />
          </View>
        </View>
        <FontedText role="heading" text="Partner Store" style={[fontStyles.h3, styles.heading]} />
        <PartnerCard
          title="Arogga"
          subtitle="Get exciting discount and more"
          picture={require('./pictures/aroggoShoppingCart.svg')}
          picturePlace="right"
          onPress={() => show(externalUrl.arogga)}
        />
        {!items.length && <BottomInset />}
      </ScrollView>
      {items.length > 0 && (
        <ViewCart calculateTotalAmount={totalAmount} navigationNextScreen={() => open('CartCheckout')} />
      )}
      <ModalWithWebview
        {...sheet}
        cacheRemoved={false}
        containerStyle={styles.sheet}
        customScript={HIDE_PARTNER_HEADER}
      />
    </View>
  );
}

/**
 * Both columns have a flex of 1 and split the row equally: with a width of 360, a padding of 16 on
 * each side and a gap of 12, each gets (360 - 32 - 12) / 2 = 158.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 12 },
  heading: { marginTop: 12 },
  sheet: { maxHeight: '94%' },
});
