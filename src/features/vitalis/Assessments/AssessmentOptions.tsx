/*
 * Lists the answers to a question and reports the tapped one at once, without a separate confirm
 * step. When `gender` is given, a checkbox below the list decides whether the tap first goes
 * through the profile save.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '@/ui/pages/useInsets';
import { AnswerRow } from './AnswerRow';
import type { Assessment } from './JourneyPage';
import { SaveToProfile } from './SaveToProfile';
import { type AssessedPerson, useSaveToProfile } from './useSaveToProfile';

/** `option` is shown; `value` is recorded, in English whatever the language. */
export type AnswerOption = { option: string; value: string };

/**
 * Generic, so `onChoose` gets back the caller's own option type with any extra fields. Each
 * `value` must be unique in the list, since it is the React key.
 */
type Props<Given extends AnswerOption> = {
  optionsList: Given[];
  /** Called as soon as an option is tapped. */
  onChoose: (option: Given, isSaved: boolean) => void;
  /** Offers to save the answer as the person's gender. */
  gender?: AssessedPerson & { assessment: Assessment; isChecked: boolean; onCheck: (isChecked: boolean) => void };
};

export function AssessmentOptions<Given extends AnswerOption>({ optionsList, onChoose, gender }: Props<Given>) {
  const { bottom } = useInsets();
  // Hooks must run on every render, so a placeholder person is passed when there is no `gender`.
  // `save` is not called in that case.
  const save = useSaveToProfile(gender ?? { myself: true });
  return (
    <ScrollView contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 16 }}>
      {optionsList.map((option) => (
        <AnswerRow
          key={option.value}
          text={option.option}
          onPress={() =>
            gender?.isChecked ? save({ gender: option.value }, () => onChoose(option, true)) : onChoose(option, false)
          }
        />
      ))}
      {gender && (
        <View style={styles.save}>
          <SaveToProfile {...gender} />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ save: { paddingHorizontal: 16, paddingTop: 16 } });
