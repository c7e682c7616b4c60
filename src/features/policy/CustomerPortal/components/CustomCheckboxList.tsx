/*
 * Renders a checkbox for each option and reports the whole new selection on each change, without
 * keeping any state.
 */
import { Checkbox } from '@/ui/choices/Checkbox';
import type { FilterOption } from '../filterTransactions';

type Props = {
  optionsList?: FilterOption[];
  selected: FilterOption[];
  setSelected: (selected: FilterOption[]) => void;
};

/** Controlled: the caller holds the selection, in the order in which it was checked. */
export const CustomCheckboxList = ({ optionsList = [], selected, setSelected }: Props) =>
  optionsList.map((option) => {
    // Options are matched by label, not by object identity. With A and B selected, A leaves only
    // B, and 1 < 2 marks A as checked. Checking it again later gives B, A.
    const others = selected.filter(({ label }) => label !== option.label);
    return (
      <Checkbox
        key={option.value}
        isChecked={others.length < selected.length}
        onCheck={(isChecked) => setSelected(isChecked ? [...others, option] : others)}
      >
        {option.label}
      </Checkbox>
    );
  });
