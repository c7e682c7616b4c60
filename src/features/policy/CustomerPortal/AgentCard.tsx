import { StyleSheet, View } from 'react-native';
import { capitalised } from '@/base/capitalised';
import { pngSource } from '@/base/images';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { promptCall, promptHotline } from '@/platform/callHotline';
import type { AgentInfo } from '@/services/requests/policies';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Avatar } from '@/ui/photos/Avatar/Avatar';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { AgentStatusCheck } from './portalFormats';
import { portalIcons } from './portalIcons';

type Props = {
  agent: AgentInfo;
  /** Whether a button dials the agent's number. */
  canCallAgent?: boolean;
};

/** The servicing agent and their contact details. */
export function AgentCard({ agent, canCallAgent = true }: Props) {
  const { translate } = useLocalization();
  const [fname, lname] = agent.name.trim().split(/\s+/);
  const isActive = !!AgentStatusCheck(agent.status);
  const rows = [
    { label: translate('customerportal', 'my_agent_agent_code'), value: agent.code },
    {
      label: translate('customerportal', 'my_agent_status'),
      value: isActive ? 'Active' : 'Inactive',
      icon: isActive ? portalIcons.AcitveIcon : portalIcons.InactiveIcon,
    },
    { label: translate('customerportal', 'my_agent_agency_name'), value: capitalised(agent.agencyname) },
  ];
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <Avatar size={64} imageURL={pngSource(agent.picture)} fname={fname} lname={lname} />
        <FontedText role="heading" text={capitalised(agent.name)} style={styles.name} />
      </View>
      <View style={styles.rows}>
        {rows.map(({ label, value, icon }) => (
          <View key={label} style={styles.row}>
            <FontedText text={`${label}: `} style={styles.text} />
            {icon && <Picture source={icon} style={styles.icon} />}
            <FontedText text={value} style={[styles.text, styles.value]} />
          </View>
        ))}
      </View>
      {canCallAgent && !!agent.contactNumber && (
        <OrvantaButton
          isFullWidth
          text={translate('customerportal', 'my_agent_call_my_agent')}
          onPress={() => promptCall(agent.contactNumber)}
        />
      )}
      <OrvantaButton
        isFullWidth
        variant="secondary"
        text={translate('customerportal', 'my_agent_call_customer_support')}
        onPress={promptHotline}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { ...fontStyles.h3, flex: 1 },
  rows: { gap: 6, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 4 },
  text: textStyles.regular,
  value: { fontFamily: fontFamily.NotoSans.Bold, flexShrink: 1 },
});
