import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { type SavedToProfileMessage, useShowSavedToProfile } from '@/features/vitalis/Assessments/getToastMessages';
import { JourneyPage } from '@/features/vitalis/Assessments/JourneyPage';
import { PersonStep } from '@/features/vitalis/Assessments/PersonStep';
import {
  canBeAssessed,
  isMyself,
  type JourneyParams,
  type SelectedProfile,
} from '@/features/vitalis/Assessments/selectedProfile';
import { useSaveAnswers } from '@/features/vitalis/Assessments/useSaveAnswers';
import { saveCaloriecAssessment } from '@/services/requests/assessments';
import { useSteps } from '@/state/hooks/useSteps';
import { useTimeout } from '@/state/hooks/useTimeout';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import CalorieSelectMember from './CalorieSelectMember';
import { CalorieLevel } from './components/CalorieLevel';
import { type CalorieAnswers, calorieSteps, dateOfBirthSchema, recordOf } from './journey';

type Props = StaticScreenProps<JourneyParams | undefined>;

/** The four questions for one person; shows the member picker if no person is given. */
export default function CalorieJourney({ route }: Props): React.JSX.Element {
  const person = route.params?.selectedProfile;
  if (!canBeAssessed(person)) return <CalorieSelectMember route={route} />;
  return <Journey key={`${person.relationship} ${person.id}`} {...route.params} selectedProfile={person} />;
}

function Journey({
  selectedProfile: person,
  successMessage,
  prevRoute,
  tabName,
}: JourneyParams & { selectedProfile: SelectedProfile }) {
  const { translate } = useLocalization();
  const showSavedToProfile = useShowSavedToProfile();
  const myself = isMyself(person);
  const { save, leaveStep } = useSaveAnswers();
  const finish = (given: CalorieAnswers) =>
    save(
      async (uuid) => {
        const { status, data } = await saveCaloriecAssessment(recordOf(given, person, uuid));
        return status === 200 && data.success && data;
      },
      (data) => open('CalorieAssessmentResult', { data, prevRoute: { name: prevRoute, tab: tabName } }),
    );
  const { key, answers, headerTitle, onNext, ...steps } = useSteps(calorieSteps(myself, translate), finish);
  const [ticks, setTicks] = useState({ dob: false, gender: false });
  const tell = (message?: SavedToProfileMessage) => message && showSavedToProfile(message);
  useTimeout(() => tell(successMessage), 100);

  return (
    <JourneyPage
      assessment="caloriecalculator"
      title={headerTitle}
      onLeaveStep={leaveStep}
      quitTo="dashboard"
      {...steps}
    >
      {key === 'calorieactivitylevel' ? (
        <CalorieLevel question={headerTitle} level={answers[key]} onNext={onNext} />
      ) : (
        <PersonStep
          assessment="caloriecalculator"
          answerKey={key}
          answers={answers}
          person={{ ...person, myself, associateId: person.id }}
          canSave={{ dob: myself, gender: myself, enterHeightWeight: myself }}
          ticks={ticks}
          onTick={setTicks}
          birthProblemOf={dateOfBirthSchema(translate)}
          onNext={(answer, message) => {
            tell(message);
            onNext(answer);
          }}
        />
      )}
    </JourneyPage>
  );
}
