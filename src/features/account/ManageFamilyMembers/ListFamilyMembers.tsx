import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { listen } from '@/base/events';
import { getBloodSugarDataById } from '@/services/requests/bloodSugar';
import { deleteMember, type FamilyMember, getMembers } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { reloadProfile, useIsProfileMissing } from '@/state/profileLoad';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotRemoved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { BackDropModal } from './components/BackDropModal';
import { Listing } from './Listing';

/** `refresh` announces a member who was just saved. */
type Props = StaticScreenProps<{ refresh?: boolean } | undefined>;

const savedTexts = {
  en: 'Your family member’s personal details have been saved to **Manage Family Members**.',
  bd: 'আপনার **পরিবারের সদস্যের ব্যক্তিগত** তথ্য সেভ করা হয়েছে।',
};

export default function ListFamilyMembers({ route }: Props) {
  const { translate } = useLocalization();
  const savedText = useOwnTexts(savedTexts);
  const { profile, setProfile } = useAuth();
  const setLoading = useSetLoading();
  const notRemoved = useNotRemoved();
  const isProfileMissing = useIsProfileMissing();
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<FamilyMember>();
  const uuid = profile?.uuid;
  const { data: members, hasFailed, reload } = useLoad(uuid, async () => (await getMembers(uuid as string)).data);
  const hide = () => setChosen(undefined);

  // A member may be stored even if the save seemed to fail, so the list reloads when it regains focus.
  const isFocused = useIsFocused();
  const [isStale, setIsStale] = useState(false);
  useEffect(() => listen('refreshMemberList', () => setIsStale(true)), []);

  const isRefreshed = route.params?.refresh === true;
  const refresh = useEffectEvent(() => {
    setIsStale(false);
    void reload();
    if (!isRefreshed) return;
    OrvantaToast.show({ type: 'success', text1: <MarkedParagraph text={savedText} /> });
    navigation.setParams({ refresh: false });
  });
  const isDue = isRefreshed || (isStale && isFocused);
  useEffect(() => {
    if (isDue) refresh();
  }, [isDue]);

  async function remove(member: FamilyMember) {
    hide();
    if (!uuid) return;
    setLoading(true);
    try {
      await deleteMember(uuid, member.id);
    } catch (failure) {
      setLoading(false);
      return notRemoved(failure);
    }
    const text1 = translate('managefamilymembers', 'remove_family_details_toast');
    setTimeout(() => OrvantaToast.show({ type: 'success', text1 }), 500);
    void reload();
    void refreshBloodSugar();
  }

  /** The summary names the person whose readings were seen last, who may be gone now. */
  async function refreshBloodSugar() {
    if (!profile?.id) return;
    const answer = await getBloodSugarDataById(profile.id).catch(() => undefined);
    if (answer?.data) setProfile((current) => current && { ...current, bloodSugarTracker: answer.data });
  }

  return (
    <View style={{ flex: 1 }}>
      <Listing
        title={translate('managefamilymembers', 'manageFamilymembers_text')}
        members={members}
        hasFailed={hasFailed || isProfileMissing}
        onRetry={isProfileMissing ? reloadProfile : reload}
        onMemberSelect={setChosen}
        onClickAddMember={() => open('manageFamilyMembersDetail')}
      />
      <BackDropModal
        isVisible={!!chosen}
        txtValue={translate('managefamilymembers', 'update_modal_title')}
        removeButtonText={translate('managefamilymembers', 'remove_button')}
        changeButtonText={translate('managefamilymembers', 'change_button')}
        onPressCancel={() => chosen && remove(chosen)}
        onPressChange={() => {
          hide();
          open('manageFamilyMembersDetail', { memberId: chosen?.id });
        }}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
      <ToastPopup />
    </View>
  );
}
