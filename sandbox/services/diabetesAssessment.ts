/*
 * Takes the answers of a diabetes risk assessment, grades the score they carry with riskOf and
 * keeps the matching label for the account. A record with an associateId is checked but not kept.
 */
import { Hono } from 'hono';
import { riskOf } from '@/features/vitalis/DiabetesRiskAssessment/score';
import type { DiabetesAssessmentRecord } from '@/services/requests/assessments';
import { keepRisk } from '../data/healthResults';
import { signedIn } from '../sessions';
import { personBy } from '../state';

const risks = { LOW: 'Low', MODERATE: 'Moderate', HIGH: 'High' };
/**
 * A record must have all of these. The check is for undefined, so false, 0 and null count as
 * answers.
 */
const fields: (keyof DiabetesAssessmentRecord)[] = [
  'dateOfBirth',
  'gender',
  'placeOfBirth',
  'hasFamilyHistoryOfDiabetes',
  'isExistingDiabetesPatient',
  'isTakingMedication',
  'isSmoker',
  'eatVegetablesOrFruits',
  'hasRegularExercise',
  'waistMeasurement',
  'riskScore',
];

export const diabetesAssessment = new Hono()
  .basePath('/diabetic-service/v1')
  .use(signedIn)
  .post('/:uuid/assessment', async (c) => {
    const person = personBy(c.req.param('uuid'));
    const record = await c.req.json<DiabetesAssessmentRecord>();
    if (!person || fields.some((field) => record[field] === undefined))
      return c.json({ message: 'Unknown user, or a field is missing.' }, 400);
    if (!record.associateId)
      keepRisk(person.profile.uuid, 'Diabetes Risk Assessment', risks[riskOf(Number(record.riskScore))]);
    return c.json({ success: true });
  });
