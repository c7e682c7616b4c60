import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { convertBase64StringToImg } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import type { FamilyMember } from '@/services/requests/profile';
import { useLoader } from '@/state/LoaderProvider';
import { translateComputed, useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Card } from './components/Card';

/** What a card shows of a member, or of the user as "Myself". */
type Listed = { id?: number } & {
  [Field in 'firstName' | 'lastName' | 'relationship' | 'describeRelationship' | 'profilePhoto']?:
    | FamilyMember[Field]
    | null;
};

type Props<Member> = Omit<ComponentProps<typeof HeaderInnerPage>, 'title'> & {
  /** Without a list only the header shows. */
  members?: Member[];
  onMemberSelect: (member: Member) => void;
  onClickAddMember: () => void;
  title?: string;
  /** Member pickers have a header of their own. */
  showHeader?: boolean;
  /** Loading failed; the previous list stays. */
  hasFailed?: boolean;
  onRetry?: () => void;
};

/** The family as cards, and the way to add somebody. */
export function Listing<Member extends Listed>({
  members,
  onMemberSelect,
  onClickAddMember,
  title,
  showHeader = true,
  hasFailed = false,
  onRetry,
  ...header
}: Props<Member>) {
  const { translate } = useLocalization();
  const { isLoading } = useLoader();
  const { bottom } = useInsets();
  const add = translate('managefamilymembers', 'addFamily_btn');

  function content() {
    if (hasFailed && !members?.length) return isLoading ? null : <ListState hasFailed onRetry={onRetry} />;
    if (!members) return null;
    if (!members.length) return isLoading ? null : <NoFamily add={add} onPress={onClickAddMember} />;
    return (
      <>
        {members.map((member) => (
          <Card
            key={`${member.relationship} ${member.id}`}
            fname={member.firstName ?? ''}
            lname={member.lastName}
            description={member.describeRelationship || relationshipOf(member)}
            image={member.profilePhoto ? convertBase64StringToImg(member.profilePhoto) : ''}
            onPress={() => onMemberSelect(member)}
          />
        ))}
        <Card flag title={add} onPress={onClickAddMember} />
      </>
    );
  }
  const relationshipOf = ({ relationship }: Listed) =>
    relationship ? translateComputed(translate, 'profile', relationship.toLowerCase()) : undefined;

  return (
    <View style={styles.page}>
      {showHeader && <HeaderInnerPage title={title} showCloseButton={false} onPressBack={goBack} {...header} />}
      <ScrollView
        alwaysBounceVertical={false} // otherwise iOS does not scroll the surrounding screen
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      >
        {content()}
      </ScrollView>
    </View>
  );
}

const NoFamily = ({ add, onPress }: { add: string; onPress: () => void }) => {
  const { translate } = useLocalization();
  return (
    <View style={styles.empty}>
      <Picture source={require('./pictures/family.svg')} contentFit="contain" style={styles.picture} />
      <FontedText
        role="heading"
        text={translate('managefamilymembers', 'addYourFamily_title')}
        style={[fontStyles.h3, styles.centred]}
      />
      <FontedText
        text={translate('managefamilymembers', 'addYourFamily_instruction')}
        style={[fontStyles.body, styles.centred]}
      />
      <OrvantaButton text={add} onPress={onPress} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  list: { flexGrow: 1, padding: 16, gap: 12 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  picture: { width: 140, height: 96 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: 16 },
});
