import Clock from 'lucide-react-native/icons/clock';
import type { ComponentProps } from 'react';
import { SelectBox } from '@/ui/choices/InputDropdownModal/SelectBox';

type Props = Omit<ComponentProps<typeof SelectBox>, 'icon' | 'isOpen' | 'text'> & { value: string };

/** A time field; the caller opens the picker. */
export const SetTime = ({ value, ...box }: Props) => <SelectBox {...box} text={value} icon={Clock} isOpen={false} />;
