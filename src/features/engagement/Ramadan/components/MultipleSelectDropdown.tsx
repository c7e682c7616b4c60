/*
 * Shows a field summarising the chosen options and a sheet of check boxes for changing them.
 * Opening the sheet copies the ids of value into ticked, the check boxes alter that copy, and
 * saving turns it back into options for onSave. Closing in another way leaves the copy behind, and
 * the next opening overwrites it. The summary is made from value, so it changes when the caller
 * passes a new selection.
 */
import type { LucideIcon } from 'lucide-react-native';
import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CheckBox } from '@/ui/choices/CheckBox/CheckBox';
import { SelectBox } from '@/ui/choices/InputDropdownModal/SelectBox';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import type { FieldState } from '@/ui/fields/Input/FieldShell';
import { Modal } from '@/ui/sheets/Modal';

type Option = { id: number | string; label: string };

type Props<Chosen extends Option> = FieldState & {
  /** Controlled: the caller holds the selection. */
  value: Chosen[];
  data: Chosen[];
  btnText?: string;
  onSave?: (chosen: Chosen[]) => void;
  /** The sheet's height; by default it fits the options. */
  height?: DimensionValue;
  icon?: LucideIcon;
};

/** The part of a text that fits. A Bangla letter is never cut off from its combining marks. */
const START = /^.{0,36}(?![\u0981-\u0983\u09bc-\u09cd])/;

/**
 * Copies the list before sorting, since sort would reorder the caller's array. Ordering by id
 * makes the text independent of the order of ticking. Up to 36 characters are shown whole; 40
 * Latin letters become the first 36 and "...". If the 37th character is a Bangla combining mark,
 * the cut moves back to 35.
 */
function summary(chosen: Option[]) {
  const text = [...chosen]
    .sort((a, b) => Number(a.id) - Number(b.id))
    .map(({ label }) => label)
    .join(', ');
  const [start = ''] = START.exec(text) ?? [];
  return start.length < text.length ? `${start}...` : text;
}

/** A multi-select field that needs at least one option. The selection changes only on save. */
export function MultipleSelectDropdown<Chosen extends Option>({
  value,
  data,
  label = 'Label',
  btnText = 'Save',
  onSave,
  height,
  ...box
}: Props<Chosen>) {
  const { translate } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  // Ids in the order of ticking.
  const [ticked, setTicked] = useState<Chosen['id'][]>([]);
  const close = () => setIsOpen(false);

  function open() {
    setTicked(value.map(({ id }) => id));
    setIsOpen(true);
  }
  function save() {
    // Keeps the order of ticking and drops ids that data no longer offers. Ticks 3 and 1 yield
    // option 3, then option 1.
    const chosen = ticked.flatMap((id) => data.filter((option) => option.id === id));
    // The sheet stays open here, so the user can tick something and save again.
    if (!chosen.length) return showErrorToast(translate('freedoctorconsultation', 'checkbox_toast_msg'));
    // The result is not awaited: the sheet closes even if the caller's saving fails later, and
    // reporting that is up to the caller.
    onSave?.(chosen);
    close();
  }
  return (
    <>
      <SelectBox {...box} label={label} text={summary(value)} isOpen={isOpen} onPress={open} />
      <Modal isVisible={isOpen} height={height} title={label} onPressClose={close} onPressBackdrop={close}>
        <View style={styles.sheet}>
          {data.map(({ id, label: text }) => {
            const isTicked = ticked.includes(id);
            return (
              <CheckBox
                key={id}
                text={text}
                checked={isTicked}
                onClick={() => setTicked(isTicked ? ticked.filter((other) => other !== id) : [...ticked, id])}
              />
            );
          })}
          <OrvantaButton isFullWidth text={btnText} onPress={save} style={styles.save} />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ sheet: { padding: 16, gap: 4 }, save: { marginTop: 16 } });
