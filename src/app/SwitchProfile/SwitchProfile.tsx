import { useEffect } from 'react';
import { View } from 'react-native';
import { COLORS } from '../../base/palette';
import type { UserProfile } from '../../base/profile';
import { whileBusy } from '../../base/whileBusy';
import { config } from '../../config';
import { getUrl } from '../../services/endpoints';
import { axiosPrivate } from '../../services/httpClient';
import { useAuth } from '../../state/AuthProvider';
import { useSetLoading } from '../../state/LoaderProvider';
import { goBack } from '../../state/navigation';
import { HeaderInnerPage } from '../../ui/HeaderInnerPage/HeaderInnerPage';
import { InputDropdownModal } from '../../ui/InputDropdownModal/InputDropdownModal';
import { mockUserProfiles } from './mockUserProfiles';

const nameOf = ({ firstName, lastName }: UserProfile, tier?: string) => `${firstName} ${lastName} - ${tier}`;
const samples = Object.values(mockUserProfiles);
const options = samples.map((sample) => ({ label: nameOf(sample, sample.membership), value: sample.uuid }));

/** For developers: the app as a member of another tier sees it. */
export default function SwitchProfile(): React.JSX.Element | null {
  const isOffered = config.DEVELOPER_PAGES === 'true';
  useEffect(() => {
    if (!isOffered) goBack(); // anyone can write a link to this page
  }, [isOffered]);
  return isOffered ? <SampleProfiles /> : null;
}

function SampleProfiles() {
  const { profile, setProfile } = useAuth();
  const setLoading = useSetLoading();

  async function choose(uuid: string) {
    const sample = samples.find((known) => known.uuid === uuid);
    const url = getUrl('profileService', 'getProfile', ['uuid'], [uuid]);
    try {
      const { data } = await whileBusy(setLoading, () => axiosPrivate.get<UserProfile>(url));
      const userActivityDetails = data.userActivityDetails ?? [];
      if (Object.keys(data).length) setProfile({ ...data, membershipType: sample?.membership, userActivityDetails });
      else if (!profile) setProfile({ userActivityDetails });
    } catch {
      console.log('The sample profile was not loaded.');
    }
  }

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
    </View>
  );
}
