import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { Listing } from '@/features/account/ManageFamilyMembers/Listing';
import { type Member, useFamilyMembers } from '@/state/hooks/useFamilyMembers';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';

type Props = {
  title: string;
  /** "small" starts collapsed. */
  headerType?: 'no-stepper' | 'small';
  onMemberSelect: (member: Member) => void;
  onClickAddMember: () => void;
  /** Each button is rendered only if its callback is given. */
  onPressClose?: () => void;
  onPressBack?: () => void;
};

/**
 * Picks the person for a health tool: the user, a family member or a new member. Each tool's screen handles the
 * navigation.
 */
export function MemberPicker({ title, headerType = 'no-stepper', onPressClose, onPressBack, ...list }: Props) {
  const { members, hasFailed, refreshMemberList } = useFamilyMembers(true);
  return (
    <HeaderAnimatedTolV2
      title={title}
      headerType={headerType}
      showBackBtn={!!onPressBack}
      onPressBack={onPressBack}
      showCloseBtn={!!onPressClose}
      onPressClose={onPressClose}
      childrenContainerStyles={styles.page}
    >
      <Listing
        {...list}
        showHeader={false}
        members={members.length ? members : undefined} // a loaded list always contains the user
        hasFailed={hasFailed}
        onRetry={refreshMemberList}
      />
    </HeaderAnimatedTolV2>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.lightgray } });
