import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askTime, TimeWheel } from '../../platform/TimeWheel';
import { Modal } from '../Modal/Modal';
import { OrvantaButton } from '../OrvantaButton/OrvantaButton';
import { useWords } from '../words';

type Props = {
  isVisible: boolean;
  title: string;
  /** Where it opens; the chosen time keeps its day. */
  time: Date;
  onPick: (time: Date) => void;
  /** Nothing was chosen. */
  onClose: () => void;
};

/** The phone's own way to choose a time of day. The caller hides it. */
export function TimePicker({ isVisible, title, time, onPick, onClose }: Props) {
  const ask = useEffectEvent(async () => {
    const chosen = await askTime?.(time).catch(() => undefined);
    if (chosen) onPick(chosen);
    else onClose();
  });
  useEffect(() => {
    if (isVisible && askTime) void ask();
  }, [isVisible]);
  if (askTime) return null;
  return (
    <Modal isVisible={isVisible} title={title} onPressClose={onClose} onPressBackdrop={onClose}>
      <Wheel {...{ title, time, onPick }} />
    </Modal>
  );
}

function Wheel({ title, time, onPick }: Pick<Props, 'title' | 'time' | 'onPick'>) {
  const [turned, setTurned] = useState(time);
  return (
    <View style={styles.sheet}>
      <TimeWheel time={turned} label={title} onTurn={setTurned} />
      <OrvantaButton isFullWidth text={useWords().done} onPress={() => onPick(turned)} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 24, padding: 16 } });
