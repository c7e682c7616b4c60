import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { visited } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { bloodSugarNavigation } from '@/features/vitalis/BSLevelTracker/bloodSugarNavigation';
import { useAuth } from '@/state/AuthProvider';
import { useFamilyMembers } from '@/state/hooks/useFamilyMembers';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

/** The programme's diabetes tools. A tool shows its intro on the first visit. */
export default function DiabetesManagementList({ route }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { members } = useFamilyMembers(true);
  const { bottom } = useInsets();

  function openTest() {
    const isKnown = visited(profile, 'Diabetes Risk Assessment');
    open(isKnown ? 'SelectMember' : 'DiabetesManagemenSplash', { prevRoute: 'DiabetesManagementList' });
  }
  function openTracker() {
    const { screenName, navigationData } = bloodSugarNavigation(profile, members);
    const isKnown = visited(profile, 'Blood Sugar Level Tracker');
    open(isKnown ? screenName : 'BSLSplashScreen', { ...route.params, ...navigationData });
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('diabetesriskassessment', 'header')}
        showCloseButton={false}
        onPressBack={goBack}
      />
      <ScrollView contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}>
        <EntryCard
          cardTitle={translate('diabetesriskassessment', 'card_header_1')}
          description={translate('diabetesriskassessment', 'card_content_1')}
          showImg
          image={require('./pictures/diabetesRisk.svg')}
          onPress={openTest}
        />
        <EntryCard
          cardTitle={translate('diabetesriskassessment', 'card_header_2')}
          description={translate('diabetesriskassessment', 'card_content_2')}
          showImg
          image={require('./pictures/bloodSugar.svg')}
          onPress={openTracker}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { gap: 16, padding: 16 },
});
