import { useState } from 'react';
import { View } from 'react-native';
import { emit } from '@/base/events';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { whileBusy } from '@/base/whileBusy';
import { getProfileSettings, type ProfileSetting, saveProfileSettings } from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useSetLoading } from '@/state/LoaderProvider';
import { goBack } from '@/state/navigation';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { useNotSaved, useNotSavedWithoutProfile } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';

type Category = ProfileSetting['activityCategory'];

const features: { category: Category; title: string }[] = [
  { category: 'Prayer', title: 'Prayer timing' },
  { category: 'Tasbih', title: 'Tasbih counter' },
];

/** Switches the opt-in features on and off. */
export default function Preferences() {
  const uuid = useAuth().profile?.uuid;
  const setLoading = useSetLoading();
  const { data: stored } = useLoad(uuid, async () => (await getProfileSettings(uuid as string)).data.data);
  const notSaved = useNotSaved();
  const withoutProfile = useNotSavedWithoutProfile();
  const [changed, setChanged] = useState<Partial<Record<Category, boolean>>>({});

  const isOn = (category: Category) =>
    changed[category] ?? stored?.find((setting) => setting.activityCategory === category)?.enabled === true;

  async function toggle(activityCategory: Category) {
    const enabled = !isOn(activityCategory);
    const body = { uuid, profileSettingsCategory: [{ activityCategory, enabled }] };
    try {
      const { status } = await whileBusy(setLoading, () => saveProfileSettings(body));
      if (status !== 200) return notSaved();
    } catch (failure) {
      return notSaved(failure);
    }
    setChanged((before) => ({ ...before, [activityCategory]: enabled }));
    emit('refreshIslamicFeatures');
  }

  return (
    <View style={{ flex: 1 }}>
      <HeaderAnimatedTolV2 title="Preferences" headerType="small" showBackBtn onPressBack={goBack}>
        {features.map(({ category, title }, index) => (
          <ActionButtonComponent
            key={category}
            title={title}
            textStyle={[fontStyles.body, { color: COLORS.darkestgray }]}
            divider={index < features.length - 1}
            rightComponent={
              <ToggleSwitch
                aria-label={title}
                isOn={isOn(category)}
                offColor={COLORS.darkgray}
                onToggle={() => (uuid ? toggle(category) : withoutProfile())}
              />
            }
          />
        ))}
      </HeaderAnimatedTolV2>
      <ToastPopup />
    </View>
  );
}
