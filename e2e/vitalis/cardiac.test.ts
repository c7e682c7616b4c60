/*
 * Takes the cardiac assessment from its introduction to the saved result, for the user and for
 * relatives, and checks the routes into and out of it. The questions depend on earlier answers:
 * with a cholesterol level the form goes on to blood pressure, and without one it asks for height
 * and weight instead. Each journey answers in the order of the pages, fails a save where a retry
 * matters, and then reads the requests in the sandbox to see what was stored and how often.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  button,
  choose,
  failOnce,
  field,
  follow,
  homeLoaded,
  leaveSheet,
  openPage,
  press,
  see,
  seeCount,
  seeNo,
  seeRoute,
  seeValue,
  sent,
  settled,
  sheetClosed,
  stubResponse,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

test('a first cardiac assessment ends in a result that My Health shows', () =>
  journey(
    async (page, sandbox) => {
      const save = '/cardiac-assessment/v1/9c4f5d40-7b3e-11ee-8c99-0242ac120002/save';
      const card = page.getByRole('button', { name: /^Cardiac Assessment/ });
      await card.click();
      // The visit has to be recorded before the introduction is passed. The failed request leaves
      // the user where he is, so Continue is pressed a second time.
      await failOnce(sandbox, 'POST', '/user-activity/v1/save');
      await untilHandled(page, '/user-activity/v1/save', () => press(page, 'Continue'));
      await press(page, 'Continue');
      await press(page, 'Start Assessment');
      await press(page, 'Rahim Uddin Myself');
      await type(page, 'Date of Birth', '30062000');
      await press(page, 'Next');
      // The age is worked out from the birth date, so a valid date can still be refused for
      // falling outside 35 to 74.
      await see(page, 'Please enter an age between 35 and 74.');
      await type(page, 'Date of Birth', '30061975');
      await press(page, 'Next');
      await page.getByRole('button', { name: 'Male', exact: true }).dblclick();
      // 310 is one above the upper limit, and the 119 typed further down is one below the lower
      // limit for blood pressure, so both tests sit right at the edge.
      await type(page, 'Total Cholesterol Level (mg/dL)', '310');
      await press(page, 'Next');
      await see(page, 'Please enter a value between 72 and 309 mg/dL.');
      await type(page, 'Total Cholesterol Level (mg/dL)', '190');
      await press(page, 'Next');
      await press(page, 'No');
      await type(page, 'Systolic Blood Pressure (mmHg)', '119');
      await press(page, 'Next');
      await see(page, 'Please enter a value equal to or greater than “120mmHg”');
      await type(page, 'Systolic Blood Pressure (mmHg)', '130');
      await press(page, 'Next');

      await failOnce(sandbox, 'POST', save);
      // The last answer also submits the assessment. Waiting until the failure has been handled
      // keeps the next click from falling into the save that is still running.
      await untilHandled(page, save, () => press(page, 'No'));
      await button(page, 'No').dblclick();
      await see(page, 'The chances of you developing cardiovascular disease are relatively low.');
      const records = await sent(sandbox, save);
      // One request failed and one came from the double click. A third would mean that the second
      // click had saved the result again.
      assert.equal(records.length, 2);
      // Height and weight are null because this path, with a cholesterol level, never asks for
      // them. The advice is sent as plain text, its items joined by commas without spaces.
      assert.deepEqual(records[1]?.body, {
        dateOfBirth: '30/06/1975',
        gender: 'Male',
        hasDiabetes: false,
        isSmoker: false,
        cholesterolLevel: '190',
        upperBloodPressure: '130',
        height: null,
        weight: null,
        diseaseRisk: 'Low',
        doComments:
          'Exercise for 30 minutes every day,Eat a healthy diet,Get sufficient and regular sleep,Health check-up every 6 months,Maintain weight according to BMI',
        dontComments: 'Smoke,Drink alcohol,Eat oily and fatty foods,Take too much pressure',
      });

      await press(page, 'Go to Home');
      await page.getByRole('dialog', { name: 'Rate Cardiac Assessment' }).waitFor();
      // The two sheets must come one after the other: the suggestion may only open once the rating
      // has been closed.
      await seeNo(page.getByRole('button', { name: 'Explore More' }));
      await press(page, 'Close');
      await page.getByRole('button', { name: 'Explore More' }).waitFor(); // after a good result
      await leaveSheet(page, 'Close');
      await page.getByRole('button', { name: /^Cardiac Assessment .*Low.*130.*190/ }).waitFor({ state: 'attached' });
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a family member is assessed without a cholesterol level, and the answers are saved to the profile', () =>
  journey(
    async (page, sandbox) => {
      const family = '/profile-service/v1/user-profile/8b3e4c30-7b3e-11ee-8c99-0242ac120002/associate';
      await openPage(page, 'CardiacJourney'); // no person yet: it asks for one
      await press(page, 'Rokeya Begum Aunt');
      await press(page, 'Next');
      await page.getByRole('checkbox', { name: 'Save to Profile' }).click();
      // The gender question has no Next button to press: the answer itself moves on, so the box
      // has to be ticked before it.
      await press(page, 'Female');
      await see(page, 'Profile & Settings.');
      await follow(page, 'How is total cholesterol level measured?');
      await press(page, 'Go to Health Mart');
      await seeRoute(page, 'HealthMart');
      await sheetClosed(page);
      // The Health Mart was opened from the help sheet, so the first step back uncovers the sheet
      // and only the second one closes it.
      await back(page);
      await button(page, 'Go to Health Mart').waitFor(); // the help is still open
      await back(page);
      await sheetClosed(page);
      // Skipping the cholesterol level switches to the path with height and weight, and the level
      // is later sent as 0.
      await press(page, 'Skip');
      await see(page, '3 / 4');
      await press(page, 'Next');
      await seeCount(page.getByText('This field is required.'), 3);
      await choose(page, /^Feet/, '5 feet');
      await choose(page, /^Inch/, '2 inch');
      await type(page, 'Weight (kg)', '080');
      await page.getByRole('checkbox', { name: 'Save to Profile' }).click();
      await press(page, 'Next');
      await see(page, 'Do they have a family history of diabetes?');
      await back(page);
      await seeValue(field(page, 'Weight (kg)'), '80');
      // The height page is left for the second time with nothing changed. This must not save the
      // profile again, which the list of changes below confirms.
      await press(page, 'Next');
      await press(page, 'Yes');

      await see(page, 'They probably already have cardiovascular disease.');
      const changes = await sent(sandbox, family, 'PUT');
      // Each change holds only the member's id and the answers of that page, so it cannot
      // overwrite other details. 5 feet 2 inch becomes 5 + 2/12 = 5.17, and 080 loses its zero.
      assert.deepEqual(
        changes.map(({ body }) => body),
        [
          { id: 103, gender: 'Female' },
          { id: 103, height: '5.17', weight: '80' },
        ],
      );
      const [record] = await sent(sandbox, '/cardiac-assessment');
      // The fallback to an empty object makes a request that was never sent fail in the comparison
      // below, with a readable difference, and not as an error while unpacking.
      const { associateId, diseaseRisk, cholesterolLevel, height, hasDiabetes } = record?.body ?? {};
      assert.deepEqual(
        { associateId, diseaseRisk, cholesterolLevel, height, hasDiabetes },
        { associateId: '103', diseaseRisk: 'High', cholesterolLevel: 0, height: '5.17', hasDiabetes: true },
      );

      await press(page, 'Video calls');
      await leaveSheet(page, 'Continue');
      const symptom = page.getByRole('checkbox', { name: 'Fever' });
      await symptom.waitFor();
      await press(page, 'Back');
      // The result page may already be in the document beneath the symptoms, so its text alone
      // would not prove that the symptoms were left.
      await symptom.waitFor({ state: 'detached' });
      await see(page, 'They probably already have cardiovascular disease.');
      // Coming back to the result must not save it again. Waiting for open requests first makes
      // sure that a late one would be counted.
      await settled(page);
      assert.equal((await sent(sandbox, '/cardiac-assessment', 'POST')).length, 1);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a first visit that the server already knows continues to a picker, which returns to its opener', () =>
  journey(
    async (page, sandbox) => {
      const body = { message: 'Activity already visited.' };
      await openPage(page, 'DiabetesManagementList');
      await page.getByRole('button', { name: /^Diabetes Risk Assessment Watch/ }).click();
      // The server refuses with status 400 because the visit is already on record. For the user
      // this amounts to success, so the flow has to go on to the picker and not stop at the
      // message.
      await stubResponse(sandbox, { method: 'POST', path: '/user-activity/v1/save', status: 400, body });
      await press(page, 'Continue');
      await see(page, 'Select a profile for the Diabetes Risk Assessment');
      await page.getByRole('button', { name: 'Rahim Uddin Myself' }).waitFor();
      // Closing the picker has to land on the list it was opened from, or the card clicked next
      // would not be there.
      await press(page, 'Close');
      await page.getByRole('button', { name: /^Diabetes Risk Assessment Watch/ }).click();
      await see(page, 'Check if you have the best practices to keep you away from diabetic complications');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a relative whose membership is null can be assessed', () =>
  journey(
    async (page, sandbox) => {
      // The home tab finishes with the ordinary list of relatives first. The prepared list, with a
      // null membership, is then in place for the picker.
      await homeLoaded(page);
      const body = [{ id: 101, firstName: 'Salma', relationship: 'Spouse', membership: null }];
      await stubResponse(sandbox, { method: 'GET', path: '*/associate*', status: 200, body });
      await openPage(page, 'CardiacAssessmentSelectMember');
      await press(page, /^Salma/);
      await field(page, 'Date of Birth').waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
