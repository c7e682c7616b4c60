/*
 * Turns a question or the keywords into a list of options and lets the user choose among them. The
 * exported pages only set the look, the minimum and the texts; one shared component keeps the
 * choice, checks it and hands the ids to the next step. Without options, the caller's fallback
 * takes their place.
 */
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import type { RecommendationKeyword, RecommendationQuestion } from '@/services/requests/products';
import { Checkbox } from '@/ui/choices/Checkbox';
import { CustomPill } from '@/ui/choices/CustomPill';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { BottomBar } from '@/ui/pages/BottomBar';
import { FontedText } from '@/ui/text/FontedText';
import type { StepAnswers } from '../getProductRecommendationsData';

type Ids = StepAnswers['needs'];

type StepProps<Data> = {
  questionData?: Data;
  /** Rendered when there are no options. */
  fallback: ReactElement;
  /**
   * Receives an array even from the radio pages, where it holds a single id.
   */
  onNext: (ids: Ids) => void;
};

/**
 * `never` stands in for the data type, as the question data is dropped here and replaced by ready
 * options.
 */
type Props = Omit<StepProps<never>, 'questionData'> & {
  look: 'radio' | 'checkbox' | 'chip';
  options: { id: Ids[number]; text: string }[];
  /** The minimum number of choices, and the message shown for too few. */
  least?: number;
  tooFew: string;
  button?: string;
};

/**
 * A question that has not arrived gives an empty list, which is what makes the fallback appear.
 */
const optionsOf = (question?: RecommendationQuestion) =>
  question?.answer.map(({ id, answer }) => ({ id, text: answer })) ?? [];

export const LifeStage = ({ questionData, ...step }: StepProps<RecommendationQuestion>) => (
  <Selection {...step} look="radio" options={optionsOf(questionData)} tooFew="Please select an option" />
);

/**
 * The same single choice as the life stage; only the question passed in differs.
 */
export const HealthCoverage = LifeStage;

export const Needs = ({ questionData, ...step }: StepProps<RecommendationQuestion>) => (
  <Selection {...step} look="checkbox" options={optionsOf(questionData)} tooFew="Please select at least 1 option." />
);

/**
 * The default covers keywords that are still loading, so that mapping them gives no options
 * instead of throwing.
 */
export const Keyword = ({ questionData = [], ...step }: StepProps<RecommendationKeyword[]>) => (
  <Selection
    {...step}
    look="chip"
    options={questionData.map(({ id, keyword }) => ({ id, text: keyword }))}
    least={3}
    tooFew="Please select at least 3 keywords"
    button="Let's start the analysis"
  />
);

/** One page of the questionnaire: its options and its button. */
function Selection({ look, least = 1, tooFew, button = 'Next', options, fallback, onNext }: Props) {
  // Set exactly when there are no options, and it then hides all three looks. The button stays,
  // but with nothing chosen it only shows the message.
  const state = options.length ? undefined : fallback;
  // Kept in the order of choosing, and lost when the page unmounts.
  const [chosen, setChosen] = useState<Ids>([]);
  // With 4 and 7 chosen, toggling 4 leaves 7; toggling it again gives 7, 4. A new array is made
  // each time, as React skips a render for the same one.
  const toggle = (id: Ids[number]) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  // Two keywords with a minimum of three show the message and stay on the page; the third lets the
  // ids through.
  const proceed = () => (chosen.length < least ? showErrorToast(tooFew) : onNext(chosen));

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {state}
        {!state && look === 'radio' && (
          <RadioGroup value={chosen[0]} onValueChange={(id: Ids[number]) => setChosen([id])} direction="column">
            {options.map(({ id, text }) => (
              <View key={id} style={styles.row}>
                <Radio value={id} label={text} />
              </View>
            ))}
          </RadioGroup>
        )}
        {!state &&
          look === 'checkbox' &&
          options.map(({ id, text }) => (
            <View key={id} style={styles.row}>
              <Checkbox isChecked={chosen.includes(id)} onCheck={() => toggle(id)}>
                {text}
              </Checkbox>
            </View>
          ))}
        {!state && look === 'chip' && (
          <>
            <FontedText
              text="I looked up keywords for your precious health. Please choose at least three that interest you."
              style={fontStyles.body}
            />
            <View style={styles.chips}>
              {options.map(({ id, text }) => (
                <CustomPill
                  key={id}
                  role="checkbox"
                  text={text}
                  isActive={chosen.includes(id)}
                  onPress={() => toggle(id)}
                />
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <BottomBar text={button} onPress={proceed} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16 },
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 20 },
});
