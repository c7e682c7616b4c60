import { type LeadGenFormParams, leadEnquiry, startValues } from './leadEnquiry';

test.each([
  ['+8801711000002', '1711 000 002'],
  ['+880 1711000002', '1711 000 002'],
  ['1711000002', '1711 000 002'],
  [null, ''],
])('the number %s is prefilled as "%s"', (primaryContactNumber, shown) =>
  expect(startValues({ primaryContactNumber }).mobileNumber).toBe(shown),
);

test.each<[LeadGenFormParams, string, string]>([
  [{}, 'Premium', 'ProductDetails'],
  [{ membership: 'Standard', previousRoutes: 'Home' }, 'Standard', 'Home'],
  [{ membership: '', source: 'CardiacAssessmentResult', previousRoutes: 'Home' }, 'Premium', 'CardiacAssessmentResult'],
  [{ source: 'FinalAIRecommendations', previousRoutes: '' }, 'Premium', 'ProductDetails'],
])('the parameters %j give the membership %s and the origin %s', (params, membership, originatedFrom) => {
  const values = { ...startValues({ firstName: 'Amina' }), mobileNumber: '1711 000 002', location: 'Dhaka' };
  const lead = leadEnquiry(values, { ...params, discountId: 7 }, 'U', 'ProductDetails');
  expect(lead).toEqual({
    firstName: 'Amina',
    lastName: '',
    location: 'Dhaka',
    contactNo: '+8801711000002',
    email: '',
    membership,
    profileId: 'U',
    originatedFrom,
    originatedFromId: 7,
  });
});
