import { useState } from 'react';
import { View } from 'react-native';
import type { FamilyMember } from '@/services/requests/profile';
import { useLocalization } from '@/state/LocalizationProvider';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { ConfirmationModalProfilePhotoUpload } from '@/ui/photos/ImageCropper/ConfirmationModalProfilePhotoUpload';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { Detail } from './Detail';
import { type PhotoChange, type SavedMember, useSaveMember } from './useSaveMember';

type Props = {
  /** Without one a member is added. */
  member?: FamilyMember;
  onSaved: (member: SavedMember) => void;
  /** The user leaves without saving. */
  onQuit: () => void;
  /** Texts of the quit confirmation; false leaves without one. */
  quitTexts?: { title: string; description: string; button: string } | false;
  /** "Save", else "Save & Continue". */
  defaultButtonName?: boolean;
};

/** The member form with its photo, quit confirmation and saving. Every screen that adds a member uses it. */
export function MemberEditor({ member, onSaved, onQuit, quitTexts, defaultButtonName }: Props) {
  const { translate } = useLocalization();
  const [photo, setPhoto] = useState<PhotoChange>({});
  const [sheet, setSheet] = useState<'quit' | 'photo' | 'picker'>();
  const save = useSaveMember(member?.id);
  const hide = () => setSheet(undefined);

  const profilePhoto = photo.picked ? photo.picked.data : photo.isRemoved ? null : member?.profilePhoto;
  const texts = quitTexts || {
    title: translate('managefamilymembers', 'quit_modal_title'),
    description: translate('managefamilymembers', 'quit_modal_text'),
    button: translate('managefamilymembers', 'proceed_button'),
  };
  return (
    <View style={{ flex: 1 }}>
      <Detail
        memberDetail={member || profilePhoto ? { ...member, profilePhoto } : undefined}
        defaultButtonName={defaultButtonName}
        closeHandler={quitTexts === false ? onQuit : () => setSheet('quit')}
        onProfilePhotoPress={() => setSheet(profilePhoto ? 'photo' : 'picker')}
        visible={sheet === 'picker'}
        closeModal={hide}
        onProfilePhotoChange={(picked) => {
          setPhoto({ picked });
          hide();
        }}
        onSaveFamilyMember={async (values) => {
          const saved = await save(values, photo);
          if (saved) onSaved(saved);
        }}
      />
      <ConfirmationModalProfilePhotoUpload
        isVisible={sheet === 'photo'}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressRemove={() => {
          setPhoto({ isRemoved: true });
          hide();
        }}
        onPressChange={() => setSheet('picker')}
      />
      <QuitQuestion
        isVisible={sheet === 'quit'}
        title={texts.title}
        description={texts.description}
        button={texts.button}
        onQuit={onQuit}
        onClose={hide}
      />
      <ToastPopup />
    </View>
  );
}
