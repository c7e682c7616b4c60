import { ScrollView } from 'react-native';
import { determineEffectiveMembershipType } from '../../../base/profile';
import { useAuth } from '../../../state/AuthProvider';
import { IconCarousel } from './IconCarousel';
import { membershipIcons } from './membershipIcons';

export default function HomeDashBoard() {
  const { profile } = useAuth();
  const tier = determineEffectiveMembershipType(profile);
  return (
    <ScrollView contentContainerStyle={{ paddingTop: 100 }}>
      <IconCarousel data={membershipIcons[`kestrel${tier}`]} len={4} hasDailyHealthAssessment />
    </ScrollView>
  );
}
