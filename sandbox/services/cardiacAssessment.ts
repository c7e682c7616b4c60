/*
 * Accepts a cardiac assessment whose risk the sender has already worked out, and keeps it with its
 * readings. Nothing is stored until user, date, gender and risk have passed the check, and a
 * record with an associateId is acknowledged without being kept.
 */
import { Hono } from 'hono';
import type { CardiacAssessmentRecord } from '@/services/requests/assessments';
import { isRisk, keepRisk } from '../data/healthResults';
import { signedIn } from '../sessions';
import { personBy } from '../state';

/**
 * A pressure of 120 becomes '120 mmHg'. Empty, zero or non-numeric input becomes null, so a unit
 * never stands alone.
 */
const reading = (value: string | number, unit: string) => (Number(value) ? `${value} ${unit}` : null);

export const cardiacAssessment = new Hono()
  .basePath('/cardiac-assessment/v1')
  .use(signedIn)
  .post('/:uuid/save', async (c) => {
    const person = personBy(c.req.param('uuid'));
    const record = await c.req.json<CardiacAssessmentRecord>();
    const { associateId, dateOfBirth, gender, diseaseRisk, upperBloodPressure, cholesterolLevel } = record;
    if (!person || !/^\d\d\/\d\d\/\d{4}$/.test(dateOfBirth) || !gender || !isRisk(diseaseRisk))
      return c.json({ message: 'Unknown user, or a field is missing.' }, 400);
    if (!associateId)
      keepRisk(person.profile.uuid, 'Cardiac Assessment', diseaseRisk, {
        bloodPressure: reading(upperBloodPressure, 'mmHg'),
        cholesterol: reading(cholesterolLevel, 'mg/dL'),
      });
    return c.json({ success: true });
  });
