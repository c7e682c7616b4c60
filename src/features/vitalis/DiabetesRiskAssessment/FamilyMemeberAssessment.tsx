import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { AssessmentOptions } from '@/features/vitalis/Assessments/AssessmentOptions';
import {
  getToastMessages,
  type SavedToProfileMessage,
  useShowSavedToProfile,
} from '@/features/vitalis/Assessments/getToastMessages';
import { JourneyPage } from '@/features/vitalis/Assessments/JourneyPage';
import { useSaveAnswers } from '@/features/vitalis/Assessments/useSaveAnswers';
import { saveAssesment } from '@/services/requests/assessments';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { AssesmentDOB } from './components/AssesmentDOB';
import { AssesmentMeasurement } from './components/AssesmentMeasurement';
import { diabetesQuestions } from './questions';
import SelectMember from './SelectMember';
import { type DiabetesAnswer, type DiabetesAnswers, recordOf, scoreOf } from './score';

export type DiabetesTestParams = {
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  membership?: string;
  /** The family member's id; unset for the user. */
  associateId?: number | null;
  myself?: boolean;
  /** Where the member picker returns to. */
  prevRoute?: string;
  tabName?: string;
  /** Missing for a member who was just added. */
  selectedProfile?: { firstName?: string | null; lastName?: string | null; relationship?: string; id?: number };
};
type Props = StaticScreenProps<DiabetesTestParams | undefined>;

/** The ten questions for one person; shows the member picker if no person is given. */
export default function FamilyMemeberAssessment({ route }: Props): React.JSX.Element {
  const { myself, associateId } = route.params ?? {};
  if (!myself && !associateId) return <SelectMember route={route} />;
  return <Test key={associateId} {...route.params} />;
}

function Test(params: DiabetesTestParams) {
  const { dateOfBirth, membership, associateId, myself = false, selectedProfile, prevRoute, tabName } = params;
  const { translate } = useLocalization();
  const showSavedToProfile = useShowSavedToProfile();
  const { save, leaveStep } = useSaveAnswers();
  const [position, setPosition] = useState(0);
  const [answers, setAnswers] = useState<DiabetesAnswers>({});
  /** Whether to also save the answer to the profile; reset for each question. */
  const [isChecked, setIsChecked] = useState(false);

  const questions = diabetesQuestions(myself, translate);
  const question = questions[position];
  if (!question) return null;
  const { key, data } = question;
  const saving = {
    myself,
    associateId,
    assessment: 'diabetesriskassessment',
    isChecked,
    onCheck: setIsChecked,
  } as const;

  function show(next: number) {
    setPosition(next);
    setIsChecked(false);
  }
  function resultSave(given: DiabetesAnswers) {
    const { firstName, lastName, relationship, id } = selectedProfile ?? {};
    const person = { firstName, lastName, relationship, id };
    save(
      async (uuid) => (await saveAssesment(recordOf(given, associateId), uuid)).data,
      () => open('AssesmentResult', { score: scoreOf(given), myself, prevRoute, tabName, ...person }),
    );
  }
  function onNext({ option, point }: DiabetesAnswer, message?: SavedToProfileMessage) {
    if (message) showSavedToProfile(message);
    const given = { ...answers, [key]: { option, point } };
    setAnswers(given);
    if (position < questions.length - 1) show(position + 1);
    else resultSave(given);
  }
  return (
    <JourneyPage
      assessment="diabetesriskassessment"
      title={question.question}
      current={position + 1}
      final={questions.length}
      onBack={position ? () => show(position - 1) : undefined}
      onLeaveStep={leaveStep}
      quitTo="Home"
    >
      {data ? (
        <AssessmentOptions
          optionsList={data.map((answer) => ({ option: answer.value, value: answer.option, answer }))}
          gender={key === 'gender' ? saving : undefined}
          onChoose={({ answer }, isSaved) =>
            onNext(answer, isSaved ? getToastMessages(myself).GENDER_TOAST_MESSAGE : undefined)
          }
        />
      ) : key === 'dateOfBirth' ? (
        <AssesmentDOB
          {...saving}
          membership={membership}
          dateOfBirth={answers.dateOfBirth?.option ?? dateOfBirth}
          actualDateOfBirth={dateOfBirth}
          onNext={onNext}
        />
      ) : (
        <AssesmentMeasurement gender={answers.gender?.option} born={answers.placeOfBirth?.option} onNext={onNext} />
      )}
    </JourneyPage>
  );
}
