import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import type { Origin } from '@/features/vitalis/Assessments/selectedProfile';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderPicture } from '@/ui/headers/HeaderPicture/HeaderPicture';
import { TitleBand } from '@/ui/headers/TitleBand';
import { PageFoot } from '@/ui/pages/PageFoot';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = StaticScreenProps<Origin | undefined>;

/** Lists what the user needs before starting the assessment. */
export default function CardiacHome({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <HeaderPicture />
      <TitleBand
        title={translate('cardiacassessment', 'splash_page_title')}
        showBackButton={false}
        onPressClose={goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture source={require('./pictures/cardiacIllustration.svg')} contentFit="contain" style={styles.picture} />
        <FontedText
          role="heading"
          text={translate('cardiacassessment', 'home_content')}
          color={COLORS.white}
          style={styles.condition}
        />
        <View>
          <FontedText text={translate('cardiacassessment', 'subheader')} color={COLORS.white} style={styles.text} />
          {(['point_cholesterol', 'point_blood_pressure'] as const).map((point) => (
            <View key={point} style={styles.point}>
              <FontedText text="•" color={COLORS.white} style={styles.text} />
              <FontedText
                text={translate('cardiacassessment', point)}
                color={COLORS.white}
                style={[styles.text, styles.pointText]}
              />
            </View>
          ))}
        </View>
      </ScrollView>
      <PageFoot below={24}>
        <OrvantaButton
          isFullWidth
          variant="primary-reverse"
          text={translate('cardiacassessment', 'assessment_button')}
          onPress={() => open('CardiacAssessmentSelectMember', route.params)}
        />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 24, paddingVertical: 16 },
  picture: { height: 200 },
  condition: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 26 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 26 },
  point: { flexDirection: 'row', gap: 8, marginLeft: 8 },
  pointText: { flex: 1 },
});
