/*
 * Presents the membership card with the patient and the chosen hospital before the invoice number
 * is asked for. It sends no request and keeps no state. Patient and hospital come from the route
 * parameters and are forwarded unchanged to EnterInvoiceNumber, while the expiry date on the card
 * is read from the profile.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { FontedText } from '@/ui/text/FontedText';
import { LabelValueContainer } from './components/LabelValueContainer';
import { LifeCardPreview } from './components/LifeCardPreview';
import { LifeCardStep } from './components/LifeCardStep';
import { SectionHeading } from './components/SectionHeading';
import type { VisitParams } from './patient';

/**
 * Parameters may be absent, so each value read from them needs a fallback or has to tolerate
 * undefined.
 */
type Props = StaticScreenProps<VisitParams | undefined>;

/** Shows the card for the cashier to check. */
export default function ShowLifeCard({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { patientData, hospitalData } = route.params ?? {};
  // The defaults apply at two levels: a missing patient becomes an empty object, and a name or
  // policy number that is undefined becomes an empty text. The original patientData, not these
  // values, goes on to the next step.
  const { patientName = '', policyNo = '' } = patientData ?? {};
  return (
    <LifeCardStep
      step={2}
      title={translate('lifecarddiscount', 'show_life_card_title')}
      buttonText={translate('lifecarddiscount', 'next_button')}
      onNext={() => open('EnterInvoiceNumber', { hospitalData, patientData })}
    >
      <View style={styles.content}>
        <LifeCardPreview
          owner={patientName}
          policyNo={policyNo}
          validTill={profile?.elevatedMembership?.elevatedMembershipExpiryDate}
        />
        <View style={styles.hint}>
          <Info size={24} color={COLORS.blue2} />
          <FontedText
            text={translate('lifecarddiscount', 'show_life_card_info').replace('\n', ' ')}
            style={styles.hintText}
          />
        </View>
        <SectionHeading text={translate('lifecarddiscount', 'patient_details')} />
        <LabelValueContainer labelText={translate('lifecarddiscount', 'patient_name')} valueText={patientName} />
        <LabelValueContainer
          labelText={translate('lifecarddiscount', 'hospital_name')}
          valueText={hospitalData?.hospitalName}
        />
      </View>
    </LifeCardStep>
  );
}

/**
 * The hint's text takes the width beside the icon, so long translations wrap there instead of
 * running out of the box.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  hint: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 8, backgroundColor: COLORS.selected },
  hintText: { flex: 1, ...textStyles.regular },
});
