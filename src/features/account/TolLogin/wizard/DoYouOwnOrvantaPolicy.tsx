/*
 * Asks a yes-or-no question on an illustrated page and hands the answer to the caller through one
 * of two callbacks. It keeps no state and picks no next step itself, so the caller supplies the
 * wording and decides where each answer leads.
 */
import { StyleSheet, View } from 'react-native';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { StepPage } from '@/ui/pages/StepPage';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  texts: Record<'question' | 'yes' | 'no', string>;
  onPressYes: () => void;
  onPressNo: () => void;
};

export const DoYouOwnOrvantaPolicy = ({ texts, onPressYes, onPressNo }: Props) => (
  <StepPage
    picture={<Picture source={require('../pictures/policyCustomer.svg')} contentFit="contain" style={styles.picture} />}
    title={texts.question}
    foot={
      <View style={styles.buttons}>
        <OrvantaButton variant="secondary" text={texts.no} onPress={onPressNo} style={styles.button} />
        <OrvantaButton text={texts.yes} onPress={onPressYes} style={styles.button} />
      </View>
    }
  />
);

/**
 * The same flex value lets the two buttons share the row's width equally.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 186, height: 128 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
