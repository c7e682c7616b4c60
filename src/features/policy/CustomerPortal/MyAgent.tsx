/*
 * Loads the agent of the given policy and shows the agent's card, or else a list state with a
 * button that prompts the hotline. The request is keyed by the policy number, and its result
 * decides between the two views.
 */
import { StyleSheet } from 'react-native';
import { promptHotline } from '@/platform/callHotline';
import { agentInformation } from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { AgentCard } from './AgentCard';
import { AgentStatusCheck } from './portalFormats';

type Props = { nagivationPolicyData?: { policyNumber?: string } | null };

/** The agent of one policy. The customer support button is always shown. */
export function MyAgent({ nagivationPolicyData }: Props) {
  const { translate } = useLocalization();
  const policyNumber = nagivationPolicyData?.policyNumber;
  // The agent is wrapped in an object so that an answer without an agent still gives a truthy
  // `data`. Returned bare, it would look like a pending request and the loading state would never
  // end.
  const { data, hasFailed, reload } = useQuietLoad(policyNumber || undefined, async () => {
    const { data: answer } = await agentInformation(policyNumber ?? '');
    return { agent: answer.data };
  });
  // An agent replaces everything below, so the list state only has to cover loading, failure and
  // an answer without an agent.
  if (data?.agent) return <AgentCard agent={data.agent} canCallAgent={!!AgentStatusCheck(data.agent.status)} />;
  return (
    <>
      <ListState isLoading={!!policyNumber && !data && !hasFailed} hasFailed={hasFailed} onRetry={reload} />
      <OrvantaButton
        variant="secondary"
        text={translate('customerportal', 'my_agent_call_customer_support')}
        onPress={promptHotline}
        style={styles.support}
      />
    </>
  );
}

const styles = StyleSheet.create({ support: { alignSelf: 'stretch', margin: 16 } });
