import { Hono } from 'hono';
import { checkRangColor } from '../src/base/risk';
import type { CardiacAssessmentRecord } from '../src/services/requests/assessments';
import { healthResults } from './healthResults';
import { signedIn } from './sessions';
import { personBy } from './state';

const inBangla: Record<string, string> = { Low: 'কম', Moderate: 'মাঝারি', High: 'উচ্চ' };
const reading = (value: string | number, unit: string) => (Number(value) ? `${value} ${unit}` : null);

export const cardiacAssessment = new Hono()
  .basePath('/cardiac-assessment/v1')
  .use(signedIn)
  .post('/:uuid/save', async (c) => {
    const person = personBy(c.req.param('uuid'));
    const record = await c.req.json<CardiacAssessmentRecord>();
    const { associateId, dateOfBirth, gender, diseaseRisk, upperBloodPressure, cholesterolLevel } = record;
    if (!person || !/^\d\d\/\d\d\/\d{4}$/.test(dateOfBirth) || !gender || !inBangla[diseaseRisk])
      return c.json({ message: 'Unknown user, or a field is missing.' }, 400);
    if (!associateId) {
      const { uuid } = person.profile;
      healthResults.now[uuid] = {
        ...healthResults.now[uuid],
        'Cardiac Assessment': {
          result: diseaseRisk,
          resultInBd: inBangla[diseaseRisk],
          color: checkRangColor(diseaseRisk, 'Cardiac Assessment'),
          bloodPressure: reading(upperBloodPressure, 'mmHg'),
          cholesterol: reading(cholesterolLevel, 'mg/dL'),
          assessmentDate: new Date().toISOString(),
        },
      };
    }
    return c.json({ success: true });
  });
