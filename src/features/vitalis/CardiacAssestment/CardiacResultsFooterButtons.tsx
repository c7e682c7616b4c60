import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { CreateAccountLink } from '@/features/vitalis/Assessments/CreateAccountLink';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CONSTANTS } from './constants';

type Props = {
  /** Empty when there is no result. */
  riskType?: string;
  /** The effective tier. */
  membershipType?: string;
  onGoToHome?: () => void;
  /** Called before other assessments are opened. */
  suggestionModal?: () => void;
};

/** The navigation buttons under the cardiac result. */
export function CardiacResultsFooterButtons({
  riskType = '',
  membershipType = '',
  onGoToHome,
  suggestionModal,
}: Props) {
  const { translate } = useLocalization();
  const isLow = riskType === CONSTANTS.LOW_RISK;
  return (
    <View style={styles.buttons}>
      {isLow && (
        <OrvantaButton
          isFullWidth
          text={translate('cardiacassessment', 'label_try_other_assessments')}
          onPress={() => {
            suggestionModal?.();
            emit('refreshMyHealthList');
            open('MyHealth');
          }}
        />
      )}
      {!isLow && membershipType !== CONSTANTS.PREMIUM && (
        <OrvantaButton
          isFullWidth
          text={translate('cardiacassessment', 'label_upgrade')}
          onPress={() => {
            emit('refreshMyHealthList');
            open('FreeDoctorUpgradeSplash', { isAssessment: true });
          }}
        />
      )}
      <OrvantaButton
        isFullWidth
        variant="secondary"
        text={translate('cardiacassessment', 'label_go_to_home')}
        onPress={() => onGoToHome?.()}
      />
      <CreateAccountLink prevRoute="CardiacAssessmentResult" />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 10, marginBottom: 24 } });
