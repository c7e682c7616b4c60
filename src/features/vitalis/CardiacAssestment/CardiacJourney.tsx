import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { type SavedToProfileMessage, useShowSavedToProfile } from '@/features/vitalis/Assessments/getToastMessages';
import { JourneyPage } from '@/features/vitalis/Assessments/JourneyPage';
import { canBeAssessed, type JourneyParams } from '@/features/vitalis/Assessments/selectedProfile';
import { useSaveAnswers } from '@/features/vitalis/Assessments/useSaveAnswers';
import { saveCardiacAssessment } from '@/services/requests/assessments';
import { useTimeout } from '@/state/hooks/useTimeout';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import CardiacAssessmentSelectMember from './CardiacAssessmentSelectMember';
import { CardiacStep } from './components/CardiacStep';
import {
  type CardiacAnswers,
  getCalculatedRisk,
  getCardiacJourneyData,
  getTransformedData,
  recordOf,
  resultParams,
} from './journey';

type Props = StaticScreenProps<JourneyParams | undefined>;

/** The questions for one person; shows the member picker if no person is given. */
export default function CardiacJourney({ route }: Props): React.JSX.Element {
  const person = route.params?.selectedProfile;
  if (!canBeAssessed(person)) return <CardiacAssessmentSelectMember route={route} />;
  return <Journey key={`${person.relationship} ${person.id}`} {...route.params} />;
}

function Journey(params: JourneyParams) {
  const { translate } = useLocalization();
  const showSavedToProfile = useShowSavedToProfile();
  const { save, leaveStep } = useSaveAnswers();
  const [answers, setAnswers] = useState<CardiacAnswers>({});
  const [position, setPosition] = useState(0);
  const [ticks, setTicks] = useState({ dob: false, gender: false });
  const tell = (message?: SavedToProfileMessage) => message && showSavedToProfile(message);
  useTimeout(() => tell(params.successMessage), 100);

  const member = getTransformedData(params.selectedProfile);
  const step = getCardiacJourneyData(member.myself, translate)[position];
  if (!step) return null;
  const { key, headerTitle, current, final, prev, next, nextIfSkipped } = step;

  function finish(given: CardiacAnswers) {
    const result = getCalculatedRisk(given, translate);
    if (!result) return;
    const record = recordOf(given, result, member.myself ? undefined : member.associateId);
    save(
      (uuid) => saveCardiacAssessment(uuid, record).then(({ status, data }) => status === 200 && data),
      () => open('CardiacAssessmentResult', resultParams(params, result)),
    );
  }
  function goOn(answer: CardiacAnswers, to = next) {
    const updated = { ...answers, ...answer };
    setAnswers(updated);
    if (to === undefined) finish(updated);
    else setPosition(to);
  }
  return (
    <JourneyPage
      assessment="cardiacassessment"
      title={headerTitle}
      current={current}
      final={final}
      onBack={prev === undefined ? undefined : () => setPosition(prev)}
      onLeaveStep={leaveStep}
      quitTo="Vitalis"
    >
      <CardiacStep
        answerKey={key}
        answers={answers}
        member={member}
        ticks={ticks}
        onTick={setTicks}
        onNext={(answer, message) => {
          tell(message);
          goOn(answer);
        }}
        onSkip={() => goOn({ [key]: undefined }, nextIfSkipped)}
      />
    </JourneyPage>
  );
}
