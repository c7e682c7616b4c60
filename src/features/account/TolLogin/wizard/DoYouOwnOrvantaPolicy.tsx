import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { StepPage } from '../components/StepPage';

type Props = { onPressYes: () => void; onPressNo: () => void };

export function DoYouOwnOrvantaPolicy({ onPressYes, onPressNo }: Props) {
  const { translate } = useLocalization();
  return (
    <StepPage
      picture={<Image source={require('../pictures/policyCustomer.svg')} contentFit="contain" style={styles.picture} />}
      title={translate('login', 'own_orvanta_policy')}
      foot={
        <View style={styles.buttons}>
          <OrvantaButton
            variant="secondary"
            text={translate('login', 'no_button')}
            onPress={onPressNo}
            style={styles.button}
          />
          <OrvantaButton text={translate('login', 'yes_button')} onPress={onPressYes} style={styles.button} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 186, height: 128 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
