import { ScrollView } from 'react-native';
import type { OnboardingQuestion } from '@/services/requests/onboarding';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { BottomInset } from '@/ui/pages/BottomInset';
import type { OnNext } from '../questionnaireFrontEnd';

type Props = { isBangla?: boolean; optionsList?: OnboardingQuestion['answers']; onNext: OnNext };

/** A tap answers the question. */
export const AssessmentOptions = ({ isBangla = false, optionsList = [], onNext }: Props) => (
  <ScrollView contentContainerStyle={{ paddingVertical: 8 }}>
    {optionsList.map(({ id, text, textInBd }) => (
      <SearchListCard key={id} title={(isBangla && textInBd) || text} onPress={() => onNext([{ id, answer: text }])} />
    ))}
    <BottomInset />
  </ScrollView>
);
