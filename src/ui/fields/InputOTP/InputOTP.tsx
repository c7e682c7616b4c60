/*
 * Holds the code for the row of boxes and tells the caller about each change, and separately about
 * a complete code.
 */
import { useState } from 'react';
import { CodeBoxes, type CodeBoxesProps } from './CodeBoxes';

type Props = Partial<Omit<CodeBoxesProps, 'ref' | 'code' | 'count' | 'description' | 'isDisabled'>> & {
  pinCount?: number;
  onCodeChanged?: (code: string) => void;
  onCodeFilled?: (code: string) => void;
};

/** A row of boxes that keeps its code. `BasePinInput` submits a complete code and clears itself. */
export function InputOTP({
  pinCount = 6,
  onCodeChanged,
  onCodeFilled,
  errorMessage = 'Invalid verification code',
  ...rest
}: Props) {
  const [code, setCode] = useState('');
  function change(next: string) {
    setCode(next);
    onCodeChanged?.(next);
    // Runs after `onCodeChanged`. An extra digit behind a full code does not fire it again,
    // because `CodeBoxes` reports just codes that differ.
    if (next.length === pinCount) onCodeFilled?.(next);
  }
  return (
    <CodeBoxes
      autoFocus
      fontSize={20}
      boxHeight={40}
      {...rest}
      errorMessage={errorMessage}
      count={pinCount}
      code={code}
      onChangeCode={change}
    />
  );
}
