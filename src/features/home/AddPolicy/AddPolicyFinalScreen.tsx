import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { promptHotline } from '@/platform/callHotline';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, type RouteName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TitleBand } from '@/ui/headers/TitleBand';
import { PageFoot } from '@/ui/pages/PageFoot';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

type Props = StaticScreenProps<{ isSuccess?: boolean; policyNumber?: string; status?: string } | undefined>;

/** Whether the policy now belongs to the user. */
export default function AddPolicyFinalScreen({ route }: Props) {
  const { isSuccess = false, policyNumber = '', status } = route.params ?? {};
  const { translate } = useLocalization();

  function leaveFor(name: RouteName, params: object) {
    emit('refreshProfile');
    open(name, params);
  }
  const goHome = () => leaveFor('dashboard', { screen: 'Home' });
  useBackKey(isSuccess ? goHome : goBack); // a used code must not be asked for again

  const number = translate(
    'dashboard',
    isSuccess ? 'add_policy_success_description_2' : 'add_policy_error_description_2',
  );
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Picture source={images.appBg} contentFit="cover" style={StyleSheet.absoluteFill} />
      <TitleBand title={translate('dashboard', 'add_your_policy_title')} showBackButton={false} onPressClose={goHome} />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture
          source={isSuccess ? images.successWoman2 : images.documentAlert}
          contentFit="contain"
          style={styles.picture}
        />
        <FontedText
          role="heading"
          text={translate('dashboard', isSuccess ? 'add_policy_success' : 'add_policy_error')}
          style={styles.title}
        />
        <Paragraph style={styles.text}>
          <FontedText
            text={translate('dashboard', isSuccess ? 'add_policy_success_description' : 'add_policy_error_description')}
            style={styles.text}
          />
          <FontedText
            text={number.replace('{policyNumber}', () => policyNumber)}
            style={[styles.text, styles.number]}
          />
          {!isSuccess && (
            <FontedText text={translate('dashboard', 'add_policy_error_description_3')} style={styles.text} />
          )}
        </Paragraph>
      </ScrollView>
      <PageFoot above={16}>
        {isSuccess ? (
          <OrvantaButton
            isFullWidth
            variant="primary-reverse"
            text={translate('dashboard', 'view_details_button')}
            onPress={() => leaveFor('PolicyDashboard', { policyNumber, status })}
          />
        ) : (
          <OrvantaButton
            isFullWidth
            variant="primary-reverse"
            text={translate('dashboard', 'call_customer_support')}
            onPress={promptHotline}
          />
        )}
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  picture: { width: 260, height: 180 },
  title: { ...fontStyles.h1, marginTop: 24, marginBottom: 12, color: COLORS.white, textAlign: 'center' },
  text: {
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 16,
    lineHeight: 24,
    color: COLORS.white,
    textAlign: 'center',
  },
  number: { fontFamily: fontFamily.NotoSans.Bold },
});
