import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { monthFirstToDayFirst } from '../../../base/dates';
import { emit } from '../../../base/events';
import { saveAssesment } from '../../../services/requests/assessments';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { ChoiceStep } from '../Assessments/ChoiceStep';
import { DateOfBirthStep } from '../Assessments/DateOfBirthStep';
import { getToastMessages, type SavedToProfileMessage, showSavedToProfile } from '../Assessments/getToastMessages';
import { JourneyPage } from '../Assessments/JourneyPage';
import { dateOfBirthSchema } from './answerRules';
import { WaistStep } from './components/WaistStep';
import { diabetesQuestions } from './questions';
import SelectMember from './SelectMember';
import { agePoints, type DiabetesAnswer, type DiabetesAnswers, recordOf, scoreOf, waistPoints } from './score';

export type DiabetesTestParams = {
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  membership?: string;
  /** Of the family member; nothing for the user. */
  associateId?: number | null;
  myself?: boolean;
  /** Where the choice of a person returns to. */
  prevRoute?: string;
  tabName?: string;
  /** Missing for a member who was just added. */
  selectedProfile?: { firstName?: string | null; lastName?: string | null; relationship?: string; id?: number };
};
type Props = StaticScreenProps<DiabetesTestParams | undefined>;

/** The ten questions for one person; without one it asks for whom they are. */
export default function FamilyMemeberAssessment({ route }: Props): React.JSX.Element {
  const { myself, associateId } = route.params ?? {};
  if (!myself && !associateId) return <SelectMember route={route} />;
  return <Test key={associateId} {...route.params} />;
}

function Test(params: DiabetesTestParams) {
  const { dateOfBirth, membership, associateId, myself = false } = params;
  const { translate, language } = useLocalization();
  const submit = useSubmit(params);
  const [position, setPosition] = useState(0);
  const [answers, setAnswers] = useState<DiabetesAnswers>({});
  /** The answer also goes into the profile; each question asks anew. */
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
  function onNext({ value, point }: DiabetesAnswer, message?: SavedToProfileMessage) {
    if (message) showSavedToProfile(message, language);
    const given = { ...answers, [key]: { value, point } };
    setAnswers(given);
    if (position < questions.length - 1) show(position + 1);
    else submit(given);
  }
  function answerBirth(date: string, isSaved: boolean) {
    const { msgInBd, ...message } = getToastMessages(myself).DOB_TOAST_MESSAGE;
    const told = { ...message, msgInBd: { ...msgInBd, string2: ' সেভ হয়েছে।' } };
    if (isSaved) emit('refreshProfile');
    onNext({ value: monthFirstToDayFirst(date), point: agePoints(date) }, isSaved ? told : undefined);
  }
  return (
    <JourneyPage
      assessment="diabetesriskassessment"
      title={question.question}
      current={position + 1}
      final={questions.length}
      onBack={position ? () => show(position - 1) : undefined}
      quitTo="Home"
    >
      {data ? (
        <ChoiceStep
          options={data}
          gender={key === 'gender' ? saving : undefined}
          onChoose={(option, isSaved) =>
            onNext(option, isSaved ? getToastMessages(myself).GENDER_TOAST_MESSAGE : undefined)
          }
        />
      ) : key === 'dateOfBirth' ? (
        <DateOfBirthStep
          {...saving}
          canSave={!myself || membership?.toLowerCase() === 'basic'}
          dateOfBirth={answers.dateOfBirth?.value ?? dateOfBirth}
          actualDateOfBirth={dateOfBirth}
          problemOf={dateOfBirthSchema(translate)}
          onNext={answerBirth}
        />
      ) : (
        <WaistStep onNext={(inches) => onNext({ value: inches, point: waistPoints(inches, answers) })} />
      )}
    </JourneyPage>
  );
}

/** Saves the answers and shows the result. When they could not be saved, the last question stays and can be sent again. */
function useSubmit({ associateId, selectedProfile, myself = false, prevRoute, tabName }: DiabetesTestParams) {
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const { firstName, lastName, relationship, id } = selectedProfile ?? {};
  return (answers: DiabetesAnswers) =>
    void oneAtATime(async () => {
      if (!profile?.uuid) return;
      const { data } = await saveAssesment(recordOf(answers, associateId), profile.uuid);
      const person = { firstName, lastName, relationship, id };
      if (data) open('AssesmentResult', { score: scoreOf(answers), myself, prevRoute, tabName, ...person });
    }).catch(() => console.log('The diabetes assessment was not saved.'));
}
