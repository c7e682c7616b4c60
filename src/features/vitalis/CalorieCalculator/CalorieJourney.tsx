import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { saveCaloriecAssessment } from '../../../services/requests/assessments';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { useSteps } from '../../../state/useSteps';
import { useTimeout } from '../../../state/useTimeout';
import { type SavedToProfileMessage, showSavedToProfile } from '../Assessments/getToastMessages';
import { JourneyPage } from '../Assessments/JourneyPage';
import { PersonStep } from '../Assessments/PersonStep';
import { isMyself, type JourneyParams, type SelectedProfile } from '../Assessments/selectedProfile';
import CalorieSelectMember from './CalorieSelectMember';
import { CalorieLevel } from './components/CalorieLevel';
import { type CalorieAnswers, calorieSteps, dateOfBirthSchema, recordOf } from './journey';

type Props = StaticScreenProps<JourneyParams | undefined>;

/** The four questions for one person; without one it asks for whom they are. */
export default function CalorieJourney({ route }: Props): React.JSX.Element {
  const person = route.params?.selectedProfile;
  if (!person || !(isMyself(person) || person.id)) return <CalorieSelectMember route={route} />;
  return <Journey key={`${person.relationship} ${person.id}`} {...route.params} selectedProfile={person} />;
}

type Person = { selectedProfile: SelectedProfile };

function Journey(params: JourneyParams & Person) {
  const { selectedProfile: person, successMessage } = params;
  const { translate, language } = useLocalization();
  const myself = isMyself(person);
  const { key, answers, headerTitle, onNext, ...steps } = useSteps(calorieSteps(myself, translate), useFinish(params));
  const [ticks, setTicks] = useState({ dob: false, gender: false });
  const tell = (message?: SavedToProfileMessage) => message && showSavedToProfile(message, language);
  useTimeout(() => tell(successMessage), 100);

  return (
    <JourneyPage assessment="caloriecalculator" title={headerTitle} quitTo="dashboard" {...steps}>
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

/** The server computes the need. When it gives none, the last question stays and can be sent again. */
function useFinish({ selectedProfile, prevRoute, tabName }: JourneyParams & Person) {
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  return (answers: CalorieAnswers) =>
    void oneAtATime(async () => {
      if (!profile?.uuid) return;
      const { status, data } = await saveCaloriecAssessment(recordOf(answers, selectedProfile, profile.uuid));
      if (status !== 200 || !data.success) return;
      open('CalorieAssessmentResult', { data, prevRoute: { name: prevRoute, tab: tabName } });
    }).catch(() => console.log('The calorie need was not computed.'));
}
