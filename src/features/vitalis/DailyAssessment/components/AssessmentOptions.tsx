/*
 * Lists the answers to one daily question as tappable rows, with a skip link if the question
 * allows it. It keeps no selection: a tap reports the option at once and the parent decides what
 * comes next.
 */
import { ScrollView } from 'react-native';
import { AnswerRow } from '@/features/vitalis/Assessments/AnswerRow';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import type { DailyQuestionOption } from '../questions';

type Props = {
  optionsList: DailyQuestionOption[];
  isSkip: boolean;
  /** Called as soon as an option is tapped. */
  onNext: (option: DailyQuestionOption) => void;
  onSkip: () => void;
};

export function AssessmentOptions({ optionsList, isSkip, onNext, onSkip }: Props) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  // `flexGrow: 1` stretches short content to the full height, so the link's automatic top margin
  // pushes it to the bottom. A long list scrolls, with the link after the last row.
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: 8, paddingBottom: bottom + 16 }}>
      {optionsList.map((option) => (
        <AnswerRow key={option.option} text={option.label} icon={option.icon} onPress={() => onNext(option)} />
      ))}
      {isSkip && (
        <OrvantaButton
          variant="link"
          text={translate('dailyhealthassessment', 'dailyhealthassessment_skip_button_text')}
          onPress={onSkip}
          style={{ alignSelf: 'center', marginTop: 'auto' }}
        />
      )}
    </ScrollView>
  );
}
