import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { RowLink } from '@/ui/buttons/RowLink';
import { PageFoot } from '@/ui/pages/PageFoot';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';

const reports = ['1. Acknowledgement Receipt', '2. Application Form'];

const en = {
  title: 'Your request has not been sent',
  advice: `To apply for a loan, please contact your agent or call our hotline ${config.HOTLINE}.`,
};
const bd: typeof en = {
  title: 'আপনার অনুরোধটি পাঠানো হয়নি',
  advice: `ঋণের আবেদন করতে অনুগ্রহ করে আপনার এজেন্টের সাথে যোগাযোগ করুন অথবা আমাদের হটলাইন ${config.HOTLINE} নম্বরে কল করুন।`,
};

const goHome = () => returnTo('Home');

/** The end of the preview: nothing was sent, so the downloads have no document yet. */
export default function LoanSubmissionFinalScreen(): React.JSX.Element {
  const texts = useOwnTexts({ en, bd });
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Loan Submission" showBackButton={false} showCloseButton={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture source={require('./pictures/documentSubmitted.svg')} contentFit="contain" style={styles.picture} />
        <FontedText role="heading" text={texts.title} style={[fontStyles.h2, styles.centred]} />
        <FontedText text={texts.advice} style={[fontStyles.body, styles.centred]} />
        <View style={styles.reports}>
          <FontedText role="heading" text="Download" style={fontStyles.h4} />
          {reports.map((text) => (
            <View key={text} style={styles.line}>
              <FontedText text={text} style={[fontStyles.body, styles.name]} />
              <RowLink text="Download" aria-label={`Download ${text}`} />
            </View>
          ))}
        </View>
      </ScrollView>
      <PageFoot above={16}>
        <OrvantaButton isFullWidth text="Go Home" onPress={goHome} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16, gap: 12 },
  picture: { height: 180 },
  centred: { textAlign: 'center' },
  reports: { gap: 16, marginTop: 24 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 12 },
  name: { flexGrow: 1, flexBasis: '65%' },
});
