import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { ProgressLog } from '@/features/policy/DocumentTracker/ProgressLog';
import type { TrackerStep } from '@/features/policy/DocumentTracker/progress';
import { StepBar } from '@/features/policy/DocumentTracker/StepBar';
import { promptHotline } from '@/platform/callHotline';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { goBack } from '@/state/navigation';
import { RowLink } from '@/ui/buttons/RowLink';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { HeaderInnerPageV2 } from '../HeaderInnerPageV2';
import { requestIcons, requestLog } from '../requestSteps';
import { SampleNotice } from './SampleNotice';

const SHORT = 3;
const lineColors = { Declined: COLORS.red, Completed: COLORS.teal };
const toggleLabels = {
  en: { expand: 'Show all', collapse: 'Show less' },
  bd: { expand: 'সব দেখুন', collapse: 'কম দেখুন' },
};

/** The progress of one request, including a declined one. */
export function RequestDetails({ steps }: { steps: TrackerStep[] }) {
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Service Request Details" showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <Progress steps={steps} />
        <View style={styles.support}>
          <Info size={24} color={COLORS.blue2} />
          <View style={styles.supportTexts}>
            <FontedText
              text="If you have any inquiries, please contact your agent or our customer support."
              style={styles.text}
            />
            <View style={styles.call}>
              <RowLink text="Call Hotline" onPress={promptHotline} />
            </View>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

function Progress({ steps }: { steps: TrackerStep[] }) {
  const { expand, collapse } = useOwnTexts(toggleLabels);
  const [isExpanded, setIsExpanded] = useState(false);
  const log = requestLog(steps);
  const Arrow = isExpanded ? ChevronUp : ChevronDown;
  return (
    <>
      <View style={styles.band}>
        <FontedText role="heading" text="Loan Request" style={fontStyles.h3} />
        <StepBar
          steps={steps}
          icons={requestIcons}
          labels={{ Completed: 'Request Completed' }}
          color={COLORS.blue2}
          hasGreyIcons
        />
      </View>
      <SampleNotice />
      <FontedText role="heading" text="Progress Log" style={fontStyles.h3} />
      <ProgressLog entries={isExpanded ? log : log.slice(0, SHORT)} lineColors={lineColors} />
      {log.length > SHORT && (
        <Pressable
          role="button"
          aria-label={isExpanded ? collapse : expand}
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Arrow size={28} color={COLORS.blue2} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 15 },
  band: {
    gap: 16,
    marginHorizontal: -15,
    paddingHorizontal: 15,
    paddingVertical: 20,
    backgroundColor: COLORS.lightgray2,
  },
  toggle: { alignSelf: 'center', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  support: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.blue2,
    backgroundColor: COLORS.selected,
  },
  supportTexts: { flex: 1, gap: 8 },
  text: textStyles.regular,
  call: { alignSelf: 'flex-start' },
});
