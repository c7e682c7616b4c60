import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { returnTo } from '@/state/navigation';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = { isVisible: boolean; onClose: () => void };

/** Asks for confirmation before leaving the recommendation flow. It closes when another screen opens on top. */
export function QuitRecommendations({ isVisible, onClose }: Props) {
  const isFocused = useIsFocused();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isFocused) close();
  }, [isFocused]);
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText="Are you sure to quit Recommendations?"
      descriptionText="The information you entered will not be saved."
      showSecondaryBtn={false}
      primaryButtonText="Proceed"
      onPressPrimaryButton={() => {
        onClose();
        returnTo('Support');
      }}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
