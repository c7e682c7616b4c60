/*
 * Loads the partners of a category and lists them; pressing one records the visit and then opens
 * the partner's shop in a web sheet. Closing the sheet does not lead back to this list: it starts
 * a short timer that returns to the dashboard with the two flags from the route. A visit that
 * cannot be recorded opens nothing and ends in a toast.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { listKey } from '@/base/listKey';
import { getVendor, type HealthMartVendor, saveVendorVisitedLog } from '@/services/requests/healthMart';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useTimeout } from '@/state/hooks/useTimeout';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, returnTo } from '@/state/navigation';
import { VendorRow } from '@/ui/cards/VendorRow';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { useInsets } from '@/ui/pages/useInsets';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { HIDE_PARTNER_HEADER } from './hidePartnerHeader';

/**
 * How long the page waits after hiding the web sheet before it navigates away.
 */
const SLID_OUT_MS = 350;

/** Deep links pass no category; the server then lists all partners. */
type Params = {
  category?: string;
  title?: string;
  /** The notice that the dashboard shows after a partner's page is closed. */
  showToast?: boolean;
  /**
   * Not used on this page, only passed on to the dashboard, like `showToast`.
   */
  showQuitModal?: boolean;
};

/** The partners of one category; each opens its own shop. */
export default function SelectVendor({ route }: StaticScreenProps<Params | undefined>): React.JSX.Element {
  // `params` itself may be undefined, so the fallback object keeps the destructuring from
  // throwing. The empty category is sent to the server as it is.
  const { category = '', title, showToast, showQuitModal } = route.params ?? {};
  const { language, translate } = useLocalization();
  const { profile } = useAuth();
  const { bottom } = useInsets();
  const oneAtATime = useOneAtATime();
  const tellNotSaved = useNotSaved();
  const { show, hide, sheet } = useWebPage();
  const [isLeaving, setIsLeaving] = useState(false);
  // The delay stays null until the sheet is closed, so nothing navigates while the user is still
  // choosing or shopping.
  useTimeout(() => returnTo('dashboard', { showToast, showQuitModal }), isLeaving ? SLID_OUT_MS : null);

  // An answer without `success` counts as an empty list, so the user sees the empty state rather
  // than the failed one.
  const { data, hasFailed, reload } = useLoad('once', async () => {
    const answer = (await getVendor(category, language)).data;
    return answer.success ? answer.data : [];
  });
  const visit = ({ id, url }: HealthMartVendor) =>
    oneAtATime(async () => {
      // The visit is recorded before the shop opens. Both a rejected request and an answer without
      // `success` skip `show` and reach `tellNotSaved`.
      const log = { uuid: profile?.uuid, vendorId: id, category };
      if (!(await saveVendorVisitedLog(log)).data.success) throw new Error('not recorded');
      OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
      show(url);
    }).catch(tellNotSaved);

  return (
    <>
      <HeaderAnimatedTol
        shrinkHeader
        title={title || translate('healthmart', 'title')}
        showBackBtn
        backHandler={goBack}
        isProgressBar={false}
      >
        <FlatList
          data={data}
          keyExtractor={({ id }, index) => listKey(id, index)}
          renderItem={({ item }) => (
            <VendorRow
              title={item.vendorTitle}
              description={item.description}
              picture={item.vendorLogo}
              onPress={() => void visit(item)}
            />
          )}
          ListEmptyComponent={
            data || hasFailed ? <ListState hasFailed={hasFailed} onRetry={() => void reload()} /> : null
          }
          contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
        />
      </HeaderAnimatedTol>
      <ToastPopup />
      <ModalWithWebview
        {...sheet}
        customScript={HIDE_PARTNER_HEADER}
        onPressClose={() => {
          // Hide first, then arm the timer, so that the sheet is closing while the delay runs.
          hide();
          setIsLeaving(true);
        }}
      />
    </>
  );
}

/**
 * `flexGrow` lets the empty or failed state fill the page when there are no rows.
 */
const styles = StyleSheet.create({ list: { flexGrow: 1, padding: 16, gap: 12 } });
