import Clock from 'lucide-react-native/icons/clock';
import type { ComponentProps } from 'react';
import { SelectBox } from '@/ui/choices/InputDropdownModal/SelectBox';

type Props = Omit<ComponentProps<typeof SelectBox>, 'icon' | 'isOpen' | 'text'> & { value: string };

/** A field for a time of day. It opens nothing itself. */
export const SetTime = ({ value, ...box }: Props) => <SelectBox {...box} text={value} icon={Clock} isOpen={false} />;
