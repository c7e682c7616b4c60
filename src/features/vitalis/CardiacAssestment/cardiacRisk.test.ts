import { type ChartInput, calculateRisk, cardioVascularRiskAssesment } from './cardiacRisk';

const translate = ((_: string, key: string) => key) as Parameters<typeof calculateRisk>[1];
const person = (text: string): ChartInput => {
  const [diabetes, gender, habit, age, bloodPressure = '', cholesterol = ''] = text.split(' ');
  return {
    isDiabetic: diabetes === 'diabetic',
    gender,
    isSmoke: habit === 'smoker',
    age: Number(age),
    bloodPressure,
    cholesterol,
  };
};

test.each([
  ['healthy Male abstainer 50 130 210', 'Low', '5-9%'],
  ['diabetic Male smoker 70 120 72', 'High', '25-29%'],
  ['healthy Female abstainer 40 170 309', 'Low', '5-9%'],
  ['healthy Female smoker 60 141 194', 'High', '16-19%'],
  ['diabetic Female abstainer 44 160 193', 'Low', '5-9%'],
  ['diabetic Female abstainer 45 160 193', 'Moderate', '10-15%'],
  ['healthy Male smoker 74 161 271', 'High', '>30%'],
  ['healthy Male abstainer 35 120 155', 'Low', '<5%'],
  ['healthy Male smoker 50 150 140', 'Moderate', '10-15%'],
  // both sides of a column boundary and of a row boundary
  ['healthy Female abstainer 50 160 154', 'Low', '<5%'],
  ['healthy Female abstainer 50 160 155', 'Low', '5-9%'],
  ['healthy Male smoker 50 150 193', 'Moderate', '10-15%'],
  ['healthy Male smoker 50 150 194', 'High', '16-19%'],
  ['healthy Female abstainer 50 161 232', 'Low', '5-9%'],
  ['healthy Female abstainer 50 161 233', 'Moderate', '10-15%'],
  ['healthy Female abstainer 50 160 233', 'Low', '5-9%'],
  ['healthy Male smoker 60 160 270', 'High', '25-29%'],
  ['healthy Male smoker 60 160 271', 'High', '>30%'],
  ['healthy Male smoker 60 141 233', 'High', '25-29%'],
  ['healthy Male smoker 60 140 233', 'High', '20-24%'],
  ['healthy Male smoker 60 999 72', 'High', '25-29%'],
  // a birthday during the assessment
  ['healthy Male smoker 75 161 271', 'High', '>30%'],
])('the chart rates %s as %s, %s', (text, risk, percentage) => {
  expect(calculateRisk(person(text), translate)).toMatchObject({ risk, percentage });
});

test('higher blood pressure, cholesterol or age, smoking and diabetes never lower the risk', () => {
  const riskOf = (one: ChartInput) => ['Low', 'Moderate', 'High'].indexOf(calculateRisk(one, translate)?.risk ?? '');
  const worse = (one: ChartInput): ChartInput[] => [
    { ...one, isDiabetic: true },
    { ...one, isSmoke: true },
    { ...one, age: Math.min(70, one.age + 10) },
    { ...one, bloodPressure: `${Number(one.bloodPressure) + 20}` },
    { ...one, cholesterol: `${Math.min(309, Number(one.cholesterol) + 39)}` },
  ];
  const everyone = ['healthy', 'diabetic'].flatMap((diabetes) =>
    ['Male', 'Female'].flatMap((gender) =>
      ['abstainer', 'smoker'].flatMap((habit) =>
        [40, 50, 60, 70].flatMap((age) =>
          [120, 140, 160, 180].flatMap((pressure) =>
            [72, 154, 193, 232, 270, 309].map((fat) => person([diabetes, gender, habit, age, pressure, fat].join(' '))),
          ),
        ),
      ),
    ),
  );
  expect(everyone.filter((one) => riskOf(one) < 0 || worse(one).some((other) => riskOf(other) < riskOf(one)))).toEqual(
    [],
  );
});

test.each([
  ['5.42', '68', 'Low', 'Low'],
  ['5.75', '92', 'Low', 'Moderate'],
  ['6.00', '100', 'Low', 'Moderate'],
  ['6.67', '124', 'Moderate', 'High'],
])('%s feet and %s kg give risk %s, or %s with diabetes in the family', (height, weight, alone, withHistory) => {
  const riskOf = (isFamilyHistory: boolean) =>
    cardioVascularRiskAssesment({ height, weight, isFamilyHistory }, translate).risk;
  expect([riskOf(false), riskOf(true)]).toEqual([alone, withHistory]);
});
