import { mockUserProfiles } from '@/app/SwitchProfile/mockUserProfiles';
import type { UserProfile } from '@/base/profile';
import { picture } from './pictures';

export type Account = {
  login: string;
  /** When absent, every password is rejected because the account is being deleted. */
  password?: string;
  who: string;
  profile: UserProfile & { uuid: string };
  /** How many questions of the onboarding questionnaire are answered. */
  answered: number;
  /** Products are recommended after a questionnaire, not from what is known of the user. */
  hasRecommendationQuestionnaire?: true;
};

/** The first three are the sample profiles of the developers' page too. */
export const accounts: Account[] = [
  {
    login: 'karim@example.test',
    password: 'Riverbank7',
    who: 'Basic, no policy, codes by SMS only',
    answered: 0,
    profile: mockUserProfiles['6f1c2a10-7b3e-11ee-8c99-0242ac120002'],
  },
  {
    login: 'amina@example.test',
    password: 'Sunrise42',
    who: 'Standard, one policy, three onboarding questions answered',
    answered: 3,
    profile: mockUserProfiles['7a2d3b20-7b3e-11ee-8c99-0242ac120002'],
  },
  {
    login: 'rahim.khan@example.test',
    password: 'Dhaka2024x',
    who: 'Premium, policies 10000001 and 10000002, everything set up',
    answered: 10,
    profile: { ...mockUserProfiles['8b3e4c30-7b3e-11ee-8c99-0242ac120002'], profilePhoto: picture('rahim') },
  },
  {
    login: 'rahim.uddin@example.test',
    password: 'Meghna2024x',
    who: 'Standard, one policy, no feature visited yet, products recommended by questionnaire',
    hasRecommendationQuestionnaire: true,
    answered: 10,
    profile: {
      id: 4,
      uuid: '9c4f5d40-7b3e-11ee-8c99-0242ac120002',
      firstName: 'Rahim',
      lastName: 'Uddin',
      membership: 'Standard',
      membershipInBd: 'স্ট্যান্ডার্ড',
      gender: 'Male',
      dateOfBirth: '30/06/1978',
      height: 5.5,
      weight: 71,
      primaryContactNumber: '+8801711000004',
      secondaryContactNumber: null,
      email: 'rahim.uddin@example.test',
      policyNumber: '10000004',
      policyHolderFlag: 'PERSONAL',
      hasLifeCard: true,
      referralCode: null,
      profilePhoto: null,
      userActivityDetails: [],
      policyStatus: 'Valid',
      status: '1',
    },
  },
  {
    login: 'pending@example.test',
    who: 'deletion pending',
    answered: 0,
    profile: { uuid: 'ad506e50-7b3e-11ee-8c99-0242ac120002', email: 'pending@example.test', firstName: 'Pending' },
  },
];
