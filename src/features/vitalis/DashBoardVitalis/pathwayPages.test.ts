import type { CarePathway, CarePathways, MembershipPlanDetails } from '@/services/requests/carePathways';
import { getViewDetailsPlansData } from './getViewDetailsPlansData';
import { pathwayPages } from './pathwayPages';

const service = (name: string) => ({ name, nameInBd: '' });
const pathway = (...names: string[]) =>
  ({
    title: 'Access',
    tier: names.map((name) => ({ name, services: [service('View Details'), service(`${name} care`)] })),
  }) as Partial<CarePathway>;

test('pathways keep a fixed order, even missing ones, and their lists contain only services', () => {
  const pages = pathwayPages({ AccessToTreatments: pathway('Premium', 'Basic', 'Standard') } as Partial<CarePathways>);
  expect(pages.map(({ title }) => title)).toEqual([undefined, undefined, 'Access', undefined, undefined]);
  expect(pages[2]).toMatchObject({
    basicData: [service('Basic care')],
    standardData: [service('Standard care')],
    premiumData: [service('Premium care')],
  });
});

test('rejects a pathway that lacks a tier', () => {
  expect(() => pathwayPages({ OngoingCare: pathway('Basic', 'Standard') } as Partial<CarePathways>)).toThrow();
});

test('the plan sheet always shows the first section, and the others only when complete', () => {
  const plans = [{ image: 'AAAA', title: 'Savings', titleInBd: '', detailList: [{ subtitle: 'Gold', url: 'g' }] }];
  const details = { title: 'Premium', planLimit: [{}, { title: 'Half' }, { title: 'Any amount', plans }] };
  const content = getViewDetailsPlansData(details as unknown as MembershipPlanDetails);
  expect(content).toMatchObject({ subTitle: '', plans1: [], subTitle3: 'Any amount' });
  expect(content?.subTitle2).toBeUndefined();
  expect(content?.plans3?.[0]).toMatchObject({
    image: { uri: 'data:image/jpg;base64,AAAA' },
    bulletList: [{ label: 'Gold', url: 'g' }],
  });
});
