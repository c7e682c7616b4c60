import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { CodeBoxes, type CodeBoxesProps } from './InputOTP/CodeBoxes';

type Props = Partial<Omit<CodeBoxesProps, 'ref' | 'code' | 'count' | 'onChangeCode'>> & {
  ref?: Ref<{ focus: () => void }>;
  digits?: number;
  /** Called with the code after each change, also when the boxes are cleared. */
  onChangeText?: (code: string) => void;
  /** Receives a complete code; the boxes are then empty for the next attempt. */
  onCodeFilled?: (code: string) => void;
};

/** The entry for one-time codes. */
export function BasePinInput({ ref, digits = 6, onChangeText, onCodeFilled, ...rest }: Props) {
  const entry = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  /** The complete code waiting to be submitted; later edits do not change it. */
  const [filled, setFilled] = useState('');
  useImperativeHandle(ref, () => ({ focus: () => entry.current?.focus() }), []);

  function change(next: string) {
    setCode(next);
    onChangeText?.(next);
    if (next.length < digits) return;
    if (onCodeFilled) setFilled(filled || next);
    else entry.current?.blur();
  }

  const empty = useEffectEvent(() => change(''));
  useEffect(() => empty(), [digits]);

  const handOver = useEffectEvent(() => {
    setFilled('');
    onCodeFilled?.(filled);
    change('');
    entry.current?.focus();
  });
  useEffect(() => {
    if (!filled) return;
    const timer = setTimeout(handOver, 300); // lets the user see the last digit before the boxes clear
    return () => clearTimeout(timer);
  }, [filled]);

  return (
    <CodeBoxes fontSize={28} boxHeight={62} {...rest} ref={entry} count={digits} code={code} onChangeCode={change} />
  );
}
