/*
 * Shows the collected claim data for a last look and sends it when the button is pressed. The
 * screen takes patient, hospital and invoice number from the route parameters and keeps no state
 * of its own. The same parameters go to useVerification, whose returned function is the step's
 * onNext. That function posts the claim, checks the answer, stores a flag and then opens
 * FinalLifeScreen, in this order.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { verifyDiscountDetails } from '@/services/requests/lifeCard';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { LabelValueContainer } from './components/LabelValueContainer';
import { LifeCardStep } from './components/LifeCardStep';
import { SectionHeading } from './components/SectionHeading';
import type { VisitParams } from './patient';

/**
 * The invoice number is optional because the screen can also be opened without parameters, so its
 * presence is tested before a claim is sent.
 */
type Params = VisitParams & { invoiceNumber?: string };

/** The cashier confirms what the discount is for. */
export default function DiscountDetails({ route }: StaticScreenProps<Params | undefined>): React.JSX.Element {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  // The fallback lets the screen render without parameters: the rows then get undefined values.
  const { invoiceNumber, patientData, hospitalData } = route.params ?? {};
  const verify = useVerification(route.params);
  return (
    <LifeCardStep
      step={4}
      title={translate('lifecarddiscount', 'discounts_details_title')}
      buttonText={translate('lifecarddiscount', 'verify_button')}
      onNext={verify}
    >
      <View style={styles.content}>
        <SectionHeading text={translate('lifecarddiscount', 'discounts_details')} />
        <LabelValueContainer
          labelText={translate('lifecarddiscount', 'patient_name')}
          valueText={patientData?.patientName}
        />
        {profile?.membership !== 'Basic' && (
          <LabelValueContainer
            labelText={translate('lifecarddiscount', 'policy_number')}
            valueText={patientData?.policyNo}
          />
        )}
        <LabelValueContainer
          labelText={translate('lifecarddiscount', 'hospital_name')}
          valueText={hospitalData?.hospitalName}
          showPencilIcon
          onPencilClick={() => open('SelectHospital')}
        />
        <LabelValueContainer
          labelText={translate('lifecarddiscount', 'invoice_number')}
          valueText={invoiceNumber}
          showPencilIcon
          onPencilClick={goBack}
        />
      </View>
    </LifeCardStep>
  );
}

/** Claims the discount. If that fails, the screen stays open and the user can retry. */
function useVerification({ invoiceNumber, patientData, hospitalData }: Params = {}) {
  // Read while rendering, so the function returned below works with the profile and parameters of
  // the render that created it.
  const uuid = useAuth().profile?.uuid;
  const { linkClick } = useAnalytics();
  const oneAtATime = useOneAtATime();
  const tellNotSaved = useNotSaved();
  return () => {
    void linkClick('Verify by Cashier', 'tolmar:lifecard:discount details:verify by cashier');
    // The press is tracked before this check, so it counts even when nothing can be sent. The
    // check also narrows the types, which lets the request below use the values without further
    // tests.
    if (!uuid || !invoiceNumber || !patientData || !hospitalData) return;
    void oneAtATime(async (isStillOpen) => {
      const { data } = await verifyDiscountDetails(uuid, {
        customerName: patientData.patientName,
        customerMobileNumber: patientData.primaryContactNumber,
        customerEmailAddress: patientData.email,
        hospitalId: hospitalData.id,
        hospitalName: hospitalData.hospitalName,
        invoiceNumber,
        policyNumber: patientData.policyNo,
      });
      // An empty answer counts as a failure: undefined or a plain string fails the typeof test,
      // while null and {} have no keys. An answer such as { id: 5 } passes. Throwing here skips
      // both the flag and the navigation.
      if (typeof data !== 'object' || !Object.keys(data ?? {}).length) throw new Error('not recorded');
      await keyValueStore.set('@suggestionModal', 'true').catch(() => {}); // the claim is recorded even if this fails
      // Asked after the awaits, because the user may have left while the request ran. The claim
      // and the flag then stay as they are, but no screen is opened.
      if (!isStillOpen()) return;
      OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
      open('FinalLifeScreen');
    }).catch(tellNotSaved);
  };
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
