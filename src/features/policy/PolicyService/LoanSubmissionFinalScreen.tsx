import type { StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { fontStyles } from '../../../base/theme';
import { returnTo } from '../../../state/navigation';
import { useBackKey } from '../../../state/useBackKey';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { ToastPopup } from '../../../ui/ToastPopup/ToastPopup';
import { useInsets } from '../../../ui/useInsets';
import { RowLink } from '../CustomerPortal/components/RowLink';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';
import { useLoanReport } from './useLoanReport';

const reports = [
  { text: '1. Acknowledgement Receipt', report: 'acknowledgement' },
  { text: '2. Application Form', report: 'application' },
] as const;

const goHome = () => returnTo('Home');

type Props = StaticScreenProps<{ receiptNumber?: string } | undefined>;

/** The request has arrived. The way back to its pages is closed, so that it is not sent twice. */
export default function LoanSubmissionFinalScreen({ route }: Props): React.JSX.Element {
  const receiptNumber = route.params?.receiptNumber;
  const { bottom } = useInsets();
  const download = useLoanReport(receiptNumber);
  useBackKey(goHome);
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Loan Submission" showBackButton={false} showCloseButton={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={require('./pictures/documentSubmitted.svg')} contentFit="contain" style={styles.picture} />
        <FontedText role="heading" text="Your Request Submitted Successfully" style={[fontStyles.h2, styles.centred]} />
        <FontedText
          text="One of our representative will contact you shortly for confirmation."
          style={[fontStyles.body, styles.centred]}
        />
        {!!receiptNumber && (
          <View style={styles.reports}>
            <FontedText role="heading" text="Download" style={fontStyles.h4} />
            {reports.map(({ text, report }) => (
              <View key={report} style={styles.line}>
                <FontedText text={text} style={[fontStyles.body, styles.name]} />
                <RowLink text="Download" aria-label={`Download ${text}`} onPress={() => download(report)} />
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      <View style={{ padding: 16, paddingBottom: 16 + bottom }}>
        <OrvantaButton isFullWidth text="Go Home" onPress={goHome} />
      </View>
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16, gap: 12 },
  picture: { height: 180 },
  centred: { textAlign: 'center' },
  reports: { gap: 16, marginTop: 24 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
