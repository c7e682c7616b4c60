import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { reloadProfile, useIsProfileMissing } from '@/state/profileLoad';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';

/** For a tab that has nothing to show without the profile: after a failed load it offers to try again. */
export function withProfile(Tab: ComponentType, title: 'vitalis' | 'my_insurance') {
  return function TabWithProfile() {
    const { translate } = useLocalization();
    const isProfileMissing = useIsProfileMissing();
    if (!isProfileMissing) return <Tab />;
    return (
      <View style={{ flex: 1 }}>
        <HeaderInnerPage title={translate('dashboard', title)} showBackButton={false} showCloseButton={false} />
        <ListState hasFailed onRetry={reloadProfile} />
      </View>
    );
  };
}
