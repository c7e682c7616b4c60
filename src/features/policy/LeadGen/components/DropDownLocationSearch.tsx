/*
 * Joins a field with a searchable modal list and keeps only the open state itself. The chosen
 * value belongs to the caller: it comes in as value, and a pick goes out through onSelect. A press
 * opens the list at once while the caller fetches data, so state can fill the list until names
 * arrive.
 */
import { type ComponentProps, useState } from 'react';
import { capitalised } from '@/base/capitalised';
import { useLocalization } from '@/state/LocalizationProvider';
import { SelectBox } from '@/ui/choices/InputDropdownModal/SelectBox';
import { SearchLocationModal } from './SearchLocationModal';

type Props = Pick<ComponentProps<typeof SearchLocationModal>, 'data' | 'value' | 'state'> & {
  label: string;
  errMsg?: string;
  /** Called on each press of the field. */
  onchange: () => void;
  onSelect: (name: string) => void;
};

/** A field whose value is picked from a searchable list. */
export function DropDownLocationSearch({ label, value, errMsg = '', onchange, onSelect, ...list }: Props) {
  const { translate } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Only the field's text is altered: dashes become spaces before capitalised runs. The modal and
  // onSelect work with the name as it is in the data.
  return (
    <>
      <SelectBox
        label={label}
        text={capitalised(value.replaceAll('-', ' '))}
        isError={!!errMsg}
        errorMessage={errMsg}
        isOpen={isOpen}
        onPress={() => {
          setIsOpen(!isOpen);
          onchange();
        }}
      />
      <SearchLocationModal
        {...list}
        value={value}
        showModal={isOpen}
        modalTitle={label}
        placeholder={translate('leadgenform', 'search_city_button')}
        clickHandler={close}
        onPressModalSearchListCard={(name) => {
          // Closing without a pick goes through clickHandler alone and leaves the value as it was.
          close();
          onSelect(name);
        }}
      />
    </>
  );
}
