import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { FormStep } from '@/ui/pages/FormStep';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { answerTextOf, questionData } from '../questionData';

type Props = {
  /** The radio group's accessibility label. */
  question: string;
  /** The previously selected answer. */
  level?: string;
  onNext: (level: string) => void;
};

export function CalorieLevel({ question, level, onNext }: Props) {
  const [chosen, setChosen] = useState(() => questionData.find((row) => answerTextOf(row) === level));

  function proceed() {
    if (chosen) onNext(answerTextOf(chosen));
    else showErrorToast('Please select an option');
  }
  return (
    <FormStep foot={<OrvantaButton isFullWidth text="Calculate Calorie" onPress={proceed} />}>
      <RadioGroup
        aria-label={question}
        direction="column"
        value={chosen?.id}
        onValueChange={(id) => setChosen(questionData.find((row) => row.id === id))}
        style={styles.levels}
      >
        {questionData.map(({ id, questionP1, questionP2 }) => (
          <Radio
            key={id}
            value={id}
            label={<MarkedParagraph text={questionP1 ? `**${questionP1}** ${questionP2}` : questionP2} />}
          />
        ))}
      </RadioGroup>
    </FormStep>
  );
}

const styles = StyleSheet.create({ levels: { gap: 16 } });
