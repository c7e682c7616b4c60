import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { returnTo } from '@/state/navigation';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';

type Props = { isVisible: boolean; onClose: () => void };

/** Asks for confirmation before leaving the recommendation flow. It closes when another screen opens on top. */
export function QuitRecommendations({ isVisible, onClose }: Props) {
  const isFocused = useIsFocused();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isFocused) close();
  }, [isFocused]);
  return (
    <QuitQuestion
      isVisible={isVisible}
      title="Are you sure to quit Recommendations?"
      description="The information you entered will not be saved."
      button="Proceed"
      onQuit={() => returnTo('Support')}
      onClose={onClose}
    />
  );
}
