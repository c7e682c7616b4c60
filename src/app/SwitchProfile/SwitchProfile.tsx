import { useEffect } from 'react';
import { View } from 'react-native';
import { keptProfile, type UserProfile } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { getProfile } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { goBack } from '@/state/navigation';
import { InputDropdownModal } from '@/ui/choices/InputDropdownModal/InputDropdownModal';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { mockUserProfiles } from './mockUserProfiles';

const nameOf = ({ firstName, lastName }: UserProfile, tier?: string) =>
  [firstName, lastName, '-', tier].filter(Boolean).join(' ');
const samples = Object.values(mockUserProfiles);
const options = samples.map((sample) => ({ label: nameOf(sample, sample.membership), value: sample.uuid }));

const notLoaded = { en: 'This profile could not be loaded.', bd: 'এই প্রোফাইলটি লোড করা যায়নি।' };

/** For developers: the app as a member of another tier sees it. */
export default function SwitchProfile(): React.JSX.Element | null {
  const isOffered = config.DEVELOPER_PAGES === 'true';
  useEffect(() => {
    if (!isOffered) goBack(); // a deep link can open this screen in any build
  }, [isOffered]);
  return isOffered ? <SampleProfiles /> : null;
}

function SampleProfiles() {
  const { profile, setProfile } = useAuth();
  const notLoadedText = useOwnTexts(notLoaded);
  const run = useOneAtATime();

  const choose = (uuid: string) =>
    run(async (isStillOpen) => {
      // The service may reject a request for another user's profile.
      const response = await getProfile(uuid).catch(() => undefined);
      if (!isStillOpen()) return;
      if (!response?.data.uuid) return showErrorToast(notLoadedText);
      const sample = samples.find((known) => known.uuid === uuid);
      setProfile({ ...keptProfile(response.data), membershipType: sample?.membership });
    });

  return (
    <View style={{ flex: 1, backgroundColor: COLORS.white }}>
      <HeaderInnerPage title="Select Profile" showBackButton={false} showCloseButton={false} />
      <View style={{ padding: 16 }}>
        <InputDropdownModal
          label="Select Profile"
          data={options}
          value={profile && { label: nameOf(profile, profile.membershipType), value: profile.uuid }}
          onChange={choose}
        />
      </View>
      <ToastPopup />
    </View>
  );
}
