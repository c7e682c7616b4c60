import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { monthFirstToDayFirst } from '@/base/dates';
import { logs } from '@/base/log';
import { useLogin } from '@/features/account/TolLogin/LoginProvider';
import { LogoutModal } from '@/features/account/TolLogin/LogoutModal';
import { openCreateAccount } from '@/features/shared/EntryRules/createAccount';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { ImageCropper } from '@/ui/photos/ImageCropper/ImageCropper';
import { ReferralCodeSaveModal } from './components/ReferralCodeSaveModal';
import { moduleActions } from './moduleActions';
import { Profile } from './Profile';
import { type EditorName, profileValues } from './profileFields';
import { profileRules } from './profileRules';
import { useLanguageChoice } from './useLanguageChoice';
import { useProfileChanges } from './useProfileChanges';

/** `showReferralModal` after a referral code was saved. */
type Props = StaticScreenProps<{ showReferralModal?: boolean } | undefined>;

/** The signed-in user's profile and settings. */
export default function ProfileWrapper({ route }: Props) {
  const { translate, language } = useLocalization();
  const { profile } = useAuth();
  const { logout } = useLogin();
  const navigation = useNavigation();
  const [editor, setEditor] = useState<EditorName>();
  const [sheet, setSheet] = useState<'photo' | 'logout'>();
  const hide = () => setSheet(undefined);
  const showMainPage = () => setEditor(undefined);
  const { save, remove, upload } = useProfileChanges(showMainPage);
  const updateLanguage = useLanguageChoice();

  return (
    <>
      <Profile
        region="bd"
        skipLogin
        showComponent={editor}
        values={profileValues(profile, translate)}
        rules={profileRules(translate)}
        moduleActions={moduleActions(translate, language)}
        customToggleLogoutModal={() => setSheet('logout')}
        callbacks={{
          setShowComponent: setEditor,
          showMainPage,
          onSaveDob: (date) => save('dob', { dateOfBirth: monthFirstToDayFirst(date) }),
          onSaveHeight: (height) =>
            save('height', { height: Number(height) }, { height: height.replace(/\.0+$/, ''), isHightUpdated: true }),
          onSaveWeight: (weight) => save('weight', { weight: Number(weight) }, { weight, isWeightUpdated: true }),
          onSaveEmail: (email) => save('email', { email }),
          onGenderChange: (gender) => save('gender', { gender }),
          onSaveName: (name) => save('name', name, { ...name, isLastNameUpdated: true }),
          onSavePrimaryNumber: (primaryContactNumber) => save('primaryNumber', { primaryContactNumber }),
          onSaveSecondaryNumber: (secondaryContactNumber) => save('secondaryNumber', { secondaryContactNumber }),
          removeData: remove,
          onProfilePhotoPress: () => setSheet('photo'),
          updateLanguage,
        }}
      />
      <ImageCropper
        isVisible={sheet === 'photo'}
        closeModal={hide}
        onImageCropped={(image) => {
          hide();
          void upload(image);
        }}
      />
      <ReferralCodeSaveModal
        isVisible={route.params?.showReferralModal === true}
        onClose={() => navigation.setParams({ showReferralModal: false })}
      />
      <LogoutModal
        isVisible={sheet === 'logout'}
        onPressClose={hide}
        onPressLogout={() => {
          hide();
          logout('logout').catch(logs('The logout failed.')); // the logout shows its own toast
        }}
        onPressCreateAccount={() => {
          hide();
          openCreateAccount(profile?.uuid);
        }}
      />
    </>
  );
}
