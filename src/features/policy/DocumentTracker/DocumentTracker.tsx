import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { confirmPolicyDocSendOtp, getPolicyDocumentTrackingData } from '@/services/requests/policies';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { PagePlaceholder } from '@/ui/feedback/RequestSection';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { useInsets } from '@/ui/pages/useInsets';
import { DISPATCHED, documentDescriptions, documentSteps } from './documentSteps';
import { ProgressLog } from './ProgressLog';
import { progressLog } from './progress';
import { receiptCode } from './receiptCode';
import { StepBar } from './StepBar';
import { trackerIcons } from './trackerIcons';

const { reviewIcon, policyAcceptedIcon, documentIcon, carIcon, deliveryIcon } = trackerIcons;
const icons = [reviewIcon, policyAcceptedIcon, documentIcon, carIcon, deliveryIcon];

type Props = StaticScreenProps<{ policyNumber?: string; profileUuid?: string } | undefined>;

/** Tracks the printed policy's delivery. The holder confirms receipt here. */
export default function DocumentTracker({ route }: Props) {
  const { profile } = useAuth();
  const policyNumber = route.params?.policyNumber;
  const uuid = route.params?.profileUuid ?? profile?.uuid;
  const { bottom } = useInsets();
  const run = useOneAtATime();
  const { data, hasFailed, reload } = useQuietLoad(policyNumber, async () => {
    const answer = (await getPolicyDocumentTrackingData({ policyNumber })).data;
    return answer.status === false ? null : (answer.data ?? {});
  });

  const confirm = () =>
    run(async (isStillOpen) => {
      const request = { uuid, type: 'DOCUMENTDELIVERY', isResend: false, policyNumber } as const;
      const response = await confirmPolicyDocSendOtp(request).catch(() => undefined);
      if (!isStillOpen()) return;
      if (response?.status === 200) open('registrationOTP', receiptCode(uuid, policyNumber, data?.agentContactNo));
      else tryLater();
    });

  const steps = data && documentSteps(data);
  const isLoading = !!policyNumber && data === undefined && !hasFailed;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        {isLoading && <PagePlaceholder />}
        {steps ? (
          <>
            <StepBar steps={steps} icons={icons} color={COLORS.dot3} />
            <ProgressLog
              entries={progressLog(steps, documentDescriptions)}
              renderAction={({ title }) =>
                title === DISPATCHED && (
                  <OrvantaButton
                    isFullWidth
                    text="Confirm Receipt of Policy Document"
                    onPress={() => void confirm()}
                    style={styles.confirm}
                  />
                )
              }
            />
          </>
        ) : (
          !isLoading && <ListState hasFailed={hasFailed} onRetry={reload} title="No data found" />
        )}
      </ScrollView>
      <HeaderInnerPageGradient
        title="Policy Tracker"
        isInverted
        statusBarStyle="dark-content"
        showCloseButton={false}
        onPressBack={() => returnTo('dashboard')}
      />
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, gap: 32, paddingTop: 110, paddingHorizontal: 15 },
  confirm: { marginTop: 12 },
});
