import { logs } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { getNotificationInfo, getQuestionaire } from '@/services/requests/onboarding';
import { isRegistered, openByName } from '@/state/navigation';
import { signedInUuid } from '@/state/session';
import type { LoginHost } from './host';
import type { PingTokens } from './pingFlow';

/** The onboarding questions, for a user who has answered none; nothing for everyone else. */
async function openQuestions() {
  if ((await keyValueStore.get('@isOnBoardingQuestionnaireVisited')) === 'true') return undefined;
  const { data: progress } = await getNotificationInfo(await signedInUuid());
  if (progress.progressInfo?.numberOfQuestionAnswered !== 0) return undefined;
  return (await getQuestionaire()).data.questions;
}

/** Takes a user who has just signed in to the onboarding questions or, in any doubt, to the home tab. */
export async function navigateToPostLoginPage(
  { setLoading }: Pick<LoginHost, 'setLoading'>,
  params: Partial<PingTokens> = {},
) {
  setLoading(true);
  const questions = await openQuestions().catch(logs('The onboarding progress is not known.'));
  setLoading(false);
  if (questions && isRegistered('OnboardQuest')) {
    const hasSeenSplash = await keyValueStore.get('OnboardQuest@Intro').catch(() => null);
    const route = hasSeenSplash ? 'OnboardQuest' : 'SplashOnboardQuest';
    return openByName(route, { answeredQuestions: [], questions, resumeJourney: 0, ...params });
  }
  keyValueStore.set('@isAppIntroDone', 'true').catch(logs('Not stored: end of the introduction'));
  openByName('Home', params);
}
