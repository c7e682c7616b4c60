import type { LucideIcon } from 'lucide-react-native';
import { type ReactNode, type Ref, useState } from 'react';
import { type DimensionValue, ScrollView, View } from 'react-native';
import type { FieldState } from '@/ui/fields/Input/FieldShell';
import { Modal } from '@/ui/sheets/Modal';
import { type DropdownOption, OptionList } from './OptionList';
import { SelectBox } from './SelectBox';

type Props<Value extends string | number> = FieldState & {
  ref?: Ref<View>;
  /** Controlled: the caller holds the selection. */
  value?: Partial<DropdownOption<Value>> | null;
  data?: DropdownOption<Value>[];
  onChangeOption?: (option: DropdownOption<Value>) => void;
  onChange?: (value: Value) => void;
  /** The sheet's height; by default it fits the list. */
  height?: DimensionValue;
  /** Shown above the options. */
  customContent?: ReactNode;
  icon?: LucideIcon;
  testID?: string;
};

/** Opens a sheet with options; choosing one reports it and closes the sheet. */
export function InputDropdownModal<Value extends string | number = string>({
  value,
  data = [{ label: 'Option 1', value: 'option1' as Value }],
  label = 'Label',
  onChangeOption,
  onChange,
  height = 'auto',
  customContent,
  ...box
}: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  function choose(option: DropdownOption<Value>) {
    onChangeOption?.(option);
    onChange?.(option.value);
    close();
  }
  const Place = height === 'auto' ? View : ScrollView; // an auto-height sheet has its own scroll view
  return (
    <>
      <SelectBox {...box} label={label} text={value?.label} isOpen={isOpen} onPress={() => setIsOpen(true)} />
      <Modal isVisible={isOpen} height={height} title={label} onPressClose={close} onPressBackdrop={close}>
        <Place>
          {customContent}
          <OptionList label={label} data={data} value={value?.value} onChoose={choose} />
          <View style={{ height: 35 }} />
        </Place>
      </Modal>
    </>
  );
}
