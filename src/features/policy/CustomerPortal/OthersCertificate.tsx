/*
 * Loads up to four kinds of certificate for a policy and shows each one found in its own
 * collapsible section, from which its documents can be saved. The certificates are requested one
 * after another and collected by title, so the order of display is independent of the order of
 * loading. A failure part way keeps what has already arrived and adds a retry below it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useDocument } from '@/features/shared/Documents/useDocument';
import {
  type CertificateReport,
  CouponCertificateInformation,
  InsuranceCertificateInformation,
  PartialMaturityCertificateInformation,
  type PdfReport,
  SurrenderCertificateInformation,
} from '@/services/requests/customerPortal';
import { useLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { Accordian } from '@/ui/cards/Accordian';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { useInsets } from '@/ui/pages/useInsets';
import { CertificateView } from './components/CertificateView';
import { SaveTree } from './components/SaveTree';

/**
 * `title` is both the translation key and the key under which the report is stored, so it must
 * differ between the four entries. `fileName` starts the document's name: for policy 123 the first
 * document is `Insurance_Certificate-123` and the second `Insurance_Certificate-123-2`.
 */
const insurance = {
  title: 'insurance_certificate_title',
  fileName: 'Insurance_Certificate',
  ask: InsuranceCertificateInformation,
} as const;
const surrender = {
  title: 'surrender_certificate_title',
  fileName: 'Surrender_Certificate',
  ask: SurrenderCertificateInformation,
} as const;
const partialMaturity = {
  title: 'partial_maturity_certificate_title',
  fileName: 'Partial_Maturity_Certificate',
  ask: PartialMaturityCertificateInformation,
} as const;
const coupon = {
  title: 'coupon_certificate_title',
  fileName: 'Coupon Certificate',
  ask: CouponCertificateInformation,
} as const;

const shown = [insurance, surrender, partialMaturity, coupon];
/**
 * The order matters because loading stops at the first failure. If the coupon request fails, the
 * insurance and surrender reports are kept and partial maturity is not requested, although it is
 * displayed before the coupon.
 */
const asked = [insurance, surrender, coupon, partialMaturity];

/** Loads the certificates in sequence, up to the first failure. A missing insurance certificate is listed too: its button shows why. */
async function certificatesOf(policyNumber: string) {
  const reports: Partial<Record<(typeof asked)[number]['title'], CertificateReport>> = {};
  try {
    for (const { title, ask } of asked) {
      const { data: report } = await ask(policyNumber);
      // Other certificates with a falsy `status` are left out, so no section is drawn for them.
      // That is not a failure, and the loop goes on.
      if (report.status || title === insurance.title) reports[title] = report;
    }
  } catch {
    // The error is turned into a result, because a rejection would lose the reports collected so
    // far. The page therefore has to read `isWhole` to learn of a failure.
    return { reports, isWhole: false };
  }
  return { reports, isWhole: true };
}

/** A policy's certificates, except the premium certificate. */
export default function OthersCertificate({ route }: StaticScreenProps<{ policyNumber?: string } | undefined>) {
  const { translate } = useLocalization();
  // The reports are already loaded when a button is pressed, so the handler below wraps one in an
  // async function shaped like a response instead of requesting it again.
  const save = useDocument();
  const policyNumber = route.params?.policyNumber;
  // While this is pending `data` is undefined, so neither sections nor list state appear. Without
  // a policy number the list state is shown, but not as a failure.
  const { data, reload } = useLoad(policyNumber || undefined, () => certificatesOf(policyNumber ?? ''));

  /** The second of two documents gets its own file name, so that it does not overwrite the first. */
  const handleViewCirtificate = (fileName: string) => (report: PdfReport, index: number) =>
    void save(async () => ({ data: report }), `${fileName}-${policyNumber}${index ? `-${index + 1}` : ''}`);
  // `useInsets` is a hook called inside this JSX, so an early return must not be placed above it.
  return (
    <View style={styles.page}>
      <HeaderAnimatedTol
        title={translate('customerportal', 'others_certificate_title')}
        showBackBtn
        backHandler={goBack}
        isProgressBar={false}
        childrenContainerStyles={styles.ground}
      >
        {shown.map(({ title, fileName }, index) => {
          // Undefined before the answer, for a certificate left out and for one not reached.
          // Insurance comes first in both lists, so whenever there is any report, the section
          // given `show` is there too.
          const report = data?.reports[title];
          const name = translate('customerportal', title);
          return (
            report && (
              <Accordian key={title} title={name} show={!index}>
                <CertificateView
                  data={report}
                  title={name}
                  subtitle={translate('customerportal', 'pdf_download_available')}
                  viewCertificateButtonText={translate('customerportal', 'view_certificate_button')}
                  handleViewCirtificate={handleViewCirtificate(fileName)}
                />
              </Accordian>
            )
          );
        })}
        {(!policyNumber || data?.isWhole === false) && <ListState hasFailed={!!policyNumber} onRetry={reload} />}
      </HeaderAnimatedTol>
      <View style={{ paddingBottom: useInsets().bottom }}>
        <SaveTree />
      </View>
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, ground: { backgroundColor: COLORS.whitegray } });
