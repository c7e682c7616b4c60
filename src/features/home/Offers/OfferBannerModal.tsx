import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import type { OfferBannerItem } from '@/services/requests/homeDashboard';
import { type AgentInfo, getOfferAgentInfo } from '@/services/requests/policies';
import { useAuth } from '@/state/AuthProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { countClick } from './bannerClick';
import { OfferMyAgentModal } from './OfferMyAgentModal';

type Props = Omit<ComponentProps<typeof ModalWithWebview>, 'footer'> & { itemId: OfferBannerItem['id'] };

/** The banner's offer page, with a button to consult the user's agent. The server is told whether it was used. */
export function OfferBannerModal({ itemId, onPressClose, ...page }: Props) {
  const uuid = useAuth().profile?.uuid;
  // A response that arrives after the page was closed must not affect the next visit.
  const visit = useRef({ isConsulted: false });

  async function consult() {
    const current = visit.current;
    current.isConsulted = (await countClick(itemId, uuid, true)) ?? current.isConsulted;
  }
  function close() {
    onPressClose?.();
    if (!visit.current.isConsulted) void countClick(itemId, uuid);
    visit.current = { isConsulted: false };
  }
  return <ModalWithWebview {...page} onPressClose={close} footer={<ConsultNow uuid={uuid} onConsult={consult} />} />;
}

/** Unmounts with the page if that cannot be shown. */
function ConsultNow({ uuid, onConsult }: { uuid?: string; onConsult: () => void }) {
  const [visit, setVisit] = useState<{ agent?: AgentInfo; hasFailed?: boolean }>();

  async function loadAgent() {
    const opened = {};
    setVisit(opened);
    const response = uuid ? await getOfferAgentInfo({ uuid }).catch(() => undefined) : undefined;
    setVisit((current) => (current === opened ? { agent: response?.data.data, hasFailed: !response } : current));
  }
  function consult() {
    if (visit) return;
    onConsult();
    void loadAgent();
  }
  return (
    <View style={styles.footer}>
      <FontedText text="To avail this offer consult with your Financial Associate" style={styles.text} />
      <OrvantaButton isFullWidth text="Consult Now" onPress={consult} />
      <OfferMyAgentModal
        isVisible={!!visit}
        modalName="My Agent"
        agentData={visit?.agent}
        hasFailed={visit?.hasFailed}
        onRetry={loadAgent}
        setShowPopup={() => setVisit(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16, backgroundColor: COLORS.white },
  text: { ...textStyles.regular, textAlign: 'center' },
});
