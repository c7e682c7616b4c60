import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { memberOf, specialistRoute } from '@/features/shared/EntryRules/getRes';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { ConsultationQuitNotice } from './ConsultationQuitNotice';
import { useBooking } from './useBooking';
import { useConsent } from './useConsent';

type Params = {
  /** Opens the booking page at once. */
  showModal?: boolean;
  /** Passed by callers but ignored: there is only one booking page. */
  url?: string;
  /** Shows the notice that a booking was abandoned. */
  isQuitModal?: boolean;
};
type Props = StaticScreenProps<Params | undefined>;

/** The choice between a free consultation and a specialist's. */
export default function AccessTreatment({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { ask, consentSheet } = useConsent();
  const { book, bookingSheet } = useBooking();
  const [isQuitTold, setIsQuitTold] = useState(false);
  const hide = () => setIsQuitTold(false);
  const hasBooked = useRef(false);

  useEffect(() => {
    setIsQuitTold(params?.isQuitModal === true);
    if (!params?.showModal || hasBooked.current) return;
    hasBooked.current = true;
    book();
  }, [params]);

  /** Uses the purchased tier, not an elevated one. */
  function openSpecialist() {
    const entry = specialistRoute({ ...memberOf(profile), tier: profile?.membershipType?.toLowerCase() });
    if (entry === 'AccessTreatment') ask(book);
    else open(entry);
  }

  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('freedoctorconsultation', 'card_header')}
        onPressBack={goBack}
        onPressClose={() => returnTo('dashboard')}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        <EntryCard
          cardTitle={translate('freedoctorconsultation', 'free_doctor_consultation')}
          description={translate('freedoctorconsultation', 'free_doctor_card_text')}
          icon={require('./pictures/freeDoctor.svg')}
          customContainerStyle={styles.card}
          onPress={() => ask(() => open('FreeDoctorConsultation'))}
        />
        <EntryCard
          cardTitle={translate('freedoctorconsultation', 'specialist_consultation')}
          description={translate('freedoctorconsultation', 'specialist_card_text')}
          icon={dashboardIcons.SpecialistConsultation}
          customContainerStyle={styles.card}
          onPress={openSpecialist}
        />
        <BottomInset />
      </ScrollView>
      {consentSheet}
      <ConsultationQuitNotice isVisible={isQuitTold} onClose={hide} />
      {bookingSheet}
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  cards: { padding: 16, gap: 16 },
  card: { minHeight: 100 },
});
