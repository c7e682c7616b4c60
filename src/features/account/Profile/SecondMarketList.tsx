import Headset from 'lucide-react-native/icons/headset';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { promptCall } from '@/platform/callHotline';
import { useAuth } from '@/state/AuthProvider';
import { openByName } from '@/state/navigation';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { Loader } from '@/ui/feedback/PreLoader/Loader';
import { useInsets } from '@/ui/pages/useInsets';
import { BiometricsResetModal } from '@/ui/sheets/BiometricsResetModal';
import { FontedText } from '@/ui/text/FontedText';
import { LogOut } from './components/LogOut';
import { Row, RowLink } from './components/RowComponent';
import { Action, Heading } from './ProfileLogin';
import type { ListProps } from './profileTypes';
import { useBiometricSwitch } from './useBiometricSwitch';

/** The user record of the older login. */
type Account = {
  name?: string;
  userName?: string;
  healthSubscriptionLevel?: string;
  status?: string;
  email?: string;
  userAddress?: Record<string, string> | null;
};

type Props = Pick<ListProps, 'customToggleLogoutModal'> & Record<'onTermsConditons' | 'onPrivacy', () => void>;

/** The settings list of the second market. */
export function SecondMarketList({ onTermsConditons, onPrivacy, customToggleLogoutModal }: Props) {
  const { bottom } = useInsets();
  const account = (useAuth().profile ?? {}) as Account;
  const { name, userName, healthSubscriptionLevel, status, email, userAddress } = account;
  const biometrics = useBiometricSwitch(userName);
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <FontedText role="heading" text={name || userName || ''} style={styles.name} />
      <Value title="Username" text={userName} />
      <Value title="Membership Tier" text={healthSubscriptionLevel} />
      <Value title="Membership Status" text={status} />
      <Heading text="Contact Details" />
      <Value title="Contact Number" text={userName} />
      <Value title="Contact Email" text={email} />
      <Value title="Address" text={userAddress ? Object.values(userAddress).filter(Boolean).join(', ') : ' - '} />
      <View style={styles.support}>
        <Headset size={32} color={COLORS.blue2} />
        <View style={styles.supportTexts}>
          <FontedText
            text="You may contact our customer support team to update your contact details."
            style={fontStyles.body}
          />
          <RowLink text="Call Customer Support" onPress={() => promptCall(config.SECOND_MARKET.CALL_CENTER)} />
        </View>
      </View>
      <Heading text="Security & Privacy" />
      <ActionButtonComponent
        divider
        title="Biometric ID"
        textStyle={styles.action}
        rightComponent={
          <ToggleSwitch
            aria-label="Biometric ID"
            isOn={biometrics.isOn}
            offColor={COLORS.darkgray}
            onToggle={biometrics.toggle}
          />
        }
      />
      <ActionButtonComponent
        title="Password"
        textStyle={styles.action}
        rightComponent={<FontedText text="Edit" style={styles.edit} />}
        onPress={() => openByName('ChangePassword')}
      />
      <Heading text="Disclaimer Notice" />
      <Action text="Terms & Condition" onPress={onTermsConditons} />
      <Action text="Privacy Statement" onPress={onPrivacy} />
      <LogOut customToggleLogoutModal={customToggleLogoutModal} />
      <BiometricsResetModal
        isVisible={biometrics.isAsking}
        onPressContinue={biometrics.enable}
        onPressCancel={biometrics.cancel}
        onPressClose={biometrics.cancel}
        onPressBackdrop={biometrics.cancel}
      />
      {!biometrics.isOn && biometrics.isLoading && <Loader />}
    </ScrollView>
  );
}

const Value = ({ title, text }: { title: string; text?: string }) => (
  <Row title={title}>
    <FontedText text={text ?? ''} style={styles.value} />
  </Row>
);

const styles = StyleSheet.create({
  name: { ...fontStyles.h3, textAlign: 'center', marginVertical: 24 },
  value: { ...fontStyles.body, flex: 1 },
  support: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    margin: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: COLORS.selected,
  },
  supportTexts: { flex: 1 },
  action: { ...fontStyles.body, color: COLORS.darkestgray },
  edit: { ...fontStyles.link, color: COLORS.blue2 },
});
