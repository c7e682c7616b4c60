import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { OnboardingQuestion } from '@/services/requests/onboarding';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { PageFoot } from '@/ui/pages/PageFoot';
import type { OnboardingAnswerMap, OnNext } from '../questionnaireFrontEnd';

type Props = {
  isBangla?: boolean;
  /** What the run holds for this question. */
  answers?: OnboardingAnswerMap[keyof OnboardingAnswerMap];
  optionsList?: OnboardingQuestion['answers'];
  showSkip?: boolean;
  onNext: OnNext;
  onSkip: () => void;
};

export function CheckBoxesList({
  isBangla = false,
  answers = [],
  optionsList = [],
  showSkip = false,
  onNext,
  onSkip,
}: Props) {
  const { translate } = useLocalization();
  const [ticked, setTicked] = useState(() =>
    optionsList.filter((option) => answers !== 'skipped' && answers.some(({ id }) => String(id) === String(option.id))),
  );

  function next() {
    const given = ticked.filter(({ text }) => text).map(({ id, text }) => ({ id, answer: text }));
    onNext(given, ticked.length ? undefined : translate('onboardingquestionnaire', 'error_text'));
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.options}>
        {optionsList.map((option) => (
          <Checkbox
            key={option.id}
            isChecked={ticked.includes(option)}
            onCheck={(isChecked) => setTicked(isChecked ? [...ticked, option] : ticked.filter((one) => one !== option))}
          >
            {(isBangla && option.textInBd) || option.text}
          </Checkbox>
        ))}
      </ScrollView>
      <PageFoot style={styles.foot}>
        {showSkip && (
          <OrvantaButton
            variant="secondary"
            text={translate('onboardingquestionnaire', 'skip_button')}
            onPress={onSkip}
            style={styles.half}
          />
        )}
        <OrvantaButton
          isFullWidth={!showSkip}
          text={translate('onboardingquestionnaire', 'next_button')}
          onPress={next}
          style={styles.half}
        />
      </PageFoot>
    </>
  );
}

const styles = StyleSheet.create({
  options: { padding: 16, gap: 8 },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
});
