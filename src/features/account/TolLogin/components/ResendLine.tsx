import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { TextLink } from '@/ui/buttons/TextLink';
import { FontedText } from '@/ui/text/FontedText';

/** Whole seconds left, negative once expired. Uses the clock, so it stays right after the phone has slept. */
function useCountdown(start: number) {
  const [{ from, seconds }, setStart] = useState(() => ({ from: Date.now(), seconds: start }));
  const [left, setLeft] = useState(start);
  useEffect(() => {
    const ticking = setInterval(() => {
      const now = seconds - Math.round((Date.now() - from) / 1000);
      setLeft(now);
      if (now < 0) clearInterval(ticking);
    }, 1000);
    return () => clearInterval(ticking);
  }, [from, seconds]);

  function restart(next: number) {
    setStart({ from: Date.now(), seconds: next });
    setLeft(next);
  }
  return { left, restart };
}

type Props = {
  /** Contains the placeholders "{minutes}" and "{second}". */
  text: string;
  link: string;
  waitSeconds: [first: number, again: number];
  /** Resolves to false when no new code has been sent. */
  onResend: () => unknown;
};

/** Counts down until a new code can be requested. */
export function ResendLine({ text, link, waitSeconds: [first, again], onResend }: Props) {
  const { left, restart } = useCountdown(first);

  async function resend() {
    if ((await onResend()) !== false) restart(again);
  }

  const time = text
    .replaceAll('{minutes}', `${Math.floor(left / 60)}`)
    .replaceAll('{second}', `${left % 60}`.padStart(2, '0'));
  return (
    <View style={resendStyles.line}>
      {left < 0 ? (
        <TextLink isCentred text={link} onPress={resend} />
      ) : (
        <FontedText text={time} color={COLORS.darkgray2} style={resendStyles.time} />
      )}
    </View>
  );
}

export const resendStyles = StyleSheet.create({
  line: { minHeight: 54, marginVertical: 8, alignItems: 'center', justifyContent: 'center' },
  time: { ...textStyles.large, textAlign: 'center' },
});
