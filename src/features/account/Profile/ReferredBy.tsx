import { View } from 'react-native';
import { responseOf } from '@/services/failure';
import { updateField } from '@/services/requests/profile';
import { text } from '@/services/requests/readers';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved, useNotSavedWithoutProfile } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { TextEditor } from './components/TextEditor';

const rule = {
  pattern: { value: /^[A-Za-z0-9]{1,10}$/, message: 'Please enter a maximum of 10 letters, numbers, or both.' },
};

/** Takes the referral code of the person who recommended the app. */
export default function ReferredBy() {
  const { translate } = useLocalization();
  const { profile, setProfile } = useAuth();
  const notSaved = useNotSaved();
  const withoutProfile = useNotSavedWithoutProfile();
  const run = useOneAtATime();

  const save = (referralCode: string) =>
    run(async (isStillOpen) => {
      if (!profile?.uuid) return withoutProfile();
      try {
        const { status } = await updateField(profile.uuid, { payload: referralCode });
        if (status !== 200) return notSaved();
      } catch (failure) {
        const { status, data } = responseOf(failure) ?? {};
        const text1 = { 400: text.read(data?.message), 500: translate('profile', 'referral_error_toast') }[status ?? 0];
        return text1 ? showErrorToast(text1) : notSaved(failure);
      }
      OrvantaToast.show({ type: 'success', text1: translate('profile', 'referral_success_toast') });
      setProfile((current) => current && { ...current, referralCode });
      if (isStillOpen()) open('Profile', { showReferralModal: true });
    });

  return (
    <View style={{ flex: 1 }}>
      <TextEditor
        title={translate('profile', 'referral_code_title')}
        label={translate('profile', 'referral_code_field')}
        value={profile?.referralCode ?? ''}
        maxLength={10}
        rule={rule}
        showMainPage={() => open('Profile')}
        onSave={save}
      />
      <ToastPopup />
    </View>
  );
}
