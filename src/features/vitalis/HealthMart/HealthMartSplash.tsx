/*
 * Introduces the health mart through `FirstVisit` and then moves on in one of two ways. Without a
 * `url` the splash is replaced by the health mart; with one, the partner's page opens in a sheet
 * over the splash. Closing that page leads to the dashboard, so the member does not land on the
 * splash again.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { replace, returnTo } from '@/state/navigation';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { HIDE_PARTNER_HEADER } from './hidePartnerHeader';

/** `url` is a partner's page that opens instead of the health mart. */
type Props = StaticScreenProps<{ url?: string } | undefined>;

export default function HealthMartSplash({ route }: Props): React.JSX.Element {
  // Also decides what `onVisited` does. An empty string counts as no address and leads to the
  // health mart.
  const url = route.params?.url;
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { show, hide, sheet } = useWebPage();

  // Used by both the close button and the backdrop. The sheet is hidden before the dashboard is
  // asked to show its quit modal, so the two do not compete for the screen.
  function leavePage() {
    hide();
    returnTo('dashboard', { showQuitModal: true });
  }
  // The order of props matters: `leavePage` comes after the sheet's spread and so replaces any
  // close handlers in it, and the texts after `dailyConsent` win in the same way.
  return (
    <>
      <FirstVisit
        {...dailyConsent(translate)}
        category="Health Mart"
        headerTitle={translate('healthmart', 'title')}
        description={translate('healthmart', 'splash_content')}
        splashImage={require('./pictures/heathMartSplash.svg')}
        buttonTitle={translate('healthmart', 'continue_button')}
        onPressContinue={() => void linkClick('Continue')}
        onVisited={() => (url ? show(url) : replace('HealthMart'))}
      />
      <ModalWithWebview
        {...sheet}
        customScript={HIDE_PARTNER_HEADER}
        onPressClose={leavePage}
        onPressBackdrop={leavePage}
      />
    </>
  );
}
