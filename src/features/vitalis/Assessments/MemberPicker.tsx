import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { Listing } from '@/features/account/ManageFamilyMembers/Listing';
import { type Member, useFamilyMembers } from '@/state/hooks/useFamilyMembers';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';

type Props = {
  title: string;
  /** "small" is collapsed from the start. */
  headerType?: 'no-stepper' | 'small';
  onMemberSelect: (member: Member) => void;
  onClickAddMember: () => void;
  /** Each shows its button. */
  onPressClose?: () => void;
  onPressBack?: () => void;
};

/** Whom a health tool is used for: the user, one of the family, or somebody new. Each tool has a screen that says where these lead. */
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
        members={members.length ? members : undefined} // a list that has come holds the user at least
        hasFailed={hasFailed}
        onRetry={refreshMemberList}
      />
    </HeaderAnimatedTolV2>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.lightgray } });
