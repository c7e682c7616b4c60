import PhoneOff from 'lucide-react-native/icons/phone-off';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { WebView } from '@/platform/WebView';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { useInsets } from '@/ui/pages/useInsets';
import { opensInside } from '@/ui/sheets/ModalWithWebview/origins';
import { meetingPage } from '../meetingPage';

type Props = { server: string; room: string; onEnd: () => void };

/** The full-screen video meeting. If it cannot be reached, the user can retry or end it. */
export function Meeting({ server, room, onEnd }: Props) {
  const { translate } = useLocalization();
  const { top, bottom } = useInsets();
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<number>();
  const fail = () => setFailed(attempt);
  const place = { paddingTop: top, paddingBottom: bottom };
  if (failed === attempt)
    return (
      <View style={[styles.page, styles.notice, place]}>
        <ListState hasFailed onRetry={() => setAttempt(attempt + 1)} />
        <OrvantaButton
          variant="secondary"
          isFullWidth
          icon={PhoneOff}
          text={translate('freedoctorconsultation', 'end_call_button')}
          onPress={onEnd}
        />
      </View>
    );
  return (
    <View style={[styles.page, place]}>
      <StatusBar barStyle="light-content" />
      <WebView
        key={attempt}
        address={server}
        html={meetingPage(server, room)}
        mayLoad={(address) => opensInside(address, [server])}
        onMessage={(message) => (message === 'readyToClose' ? onEnd() : fail())}
        onFail={fail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.black },
  notice: { justifyContent: 'center', padding: 16, backgroundColor: COLORS.white },
});
