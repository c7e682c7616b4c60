/*
 * Walks through the BMI and calorie calculators, for the user and for a newly added relative, up
 * to the result and the way back. The tests type awkward input, make a save fail once, repeat it
 * with a double click, and then compare the exact bodies that the sandbox received. The expected
 * figures depend on the height and weight already on the form as well as on what is typed, so a
 * change to the signed-in profiles changes them too.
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
  leaveSheet,
  openPage,
  press,
  see,
  seeCount,
  seeValue,
  sent,
  stubResponse,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

test("the user's own BMI goes from the first visit to a result that My Health shows", () =>
  journey(
    async (page, sandbox) => {
      const profile = '/profile-service/v1/user-profile/9c4f5d40-7b3e-11ee-8c99-0242ac120002';
      const saving = page.getByRole('checkbox', { name: 'Save to Profile' });
      await page.getByRole('button', { name: /^BMI Calculator/ }).click();
      await press(page, 'Continue');
      await press(page, 'Rahim Uddin Myself');
      await type(page, 'Weight (KG)', '0');
      await press(page, 'Calculate BMI');
      await see(page, 'Please enter a value equal to or greater than "1".');
      // The leading zero must be dropped: 070 is sent as 70 and is shown as 70 when the form is
      // opened again.
      await type(page, 'Weight (KG)', '070');
      await choose(page, /^Inch/, '5 inch');
      await saving.click();

      // The height and weight go to the profile before the BMI is recorded. When that first
      // request fails, the BMI request must not be sent at all, hence the count of 0 below.
      await failOnce(sandbox, 'PUT', `${profile}/height_weight`);
      await untilHandled(page, `${profile}/height_weight`, () => press(page, 'Calculate BMI'));
      assert.equal((await sent(sandbox, `${profile}/bmi`)).length, 0);
      // The double click must still give one BMI record, which the comparison with a list of one
      // body checks.
      await page.getByRole('button', { name: 'Calculate BMI' }).dblclick();
      await see(page, 'You are at higher risk.');
      await see(page, 'Your height and weight have been saved to');
      const records = await sent(sandbox, `${profile}/bmi`);
      // 5 feet 5 inch is 5 + 5/12 = 5.42 feet after rounding. The BMI is worked out from that
      // rounded height: 5.42 × 0.3048 = 1.652 m, and 70 / 1.652² gives 25.65. The unrounded height
      // would give 25.68.
      assert.deepEqual(
        records.map(({ body }) => body),
        [{ height: '5.42', weight: '70', result: '25.65' }],
      );
      await page.getByRole('button', { name: 'Unlock Free Doctor Consultation' }).waitFor();

      await back(page);
      await page.getByRole('button', { name: /^Inch.*5 inch/ }).waitFor(); // as it is stored by now
      await seeValue(field(page, 'Weight (KG)'), '70');
      await saving.click();
      // At the same height 65 kg gives about 23.8, which moves the result from higher risk to
      // ideal and so brings up the sheets that follow a good result.
      await type(page, 'Weight (KG)', '65');
      await press(page, 'Calculate BMI');
      await see(page, 'Your weight is ideal.');
      await page.getByRole('button', { name: 'Try Other Assessments' }).waitFor();
      await page.getByRole('alert').waitFor({ state: 'detached' }); // it has a button "Close" of its own
      await press(page, 'Close');
      await page.getByRole('dialog', { name: 'Rate BMI Calculator' }).waitFor();
      await press(page, 'Close');
      await page.getByRole('button', { name: 'Explore More' }).waitFor(); // after a good result
      await leaveSheet(page, 'Close');
      // The card writes the height as 5.5, for 5 feet 5 inch, and not as the 5.42 that was sent.
      // Waiting for attached is enough here, because the card may be outside the visible part of
      // the page.
      await page.getByRole('button', { name: /^BMI Calculator .*Acceptable.*65.*5\.5/ }).waitFor({ state: 'attached' });
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a newly added family member gets a BMI result and a link to a doctor', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'SelectProfile');
      await press(page, 'Add Family Member');
      await type(page, 'First Name', 'Rina');
      // Only digits are typed, day first: 15 March 1990.
      await type(page, 'Date of Birth', '15031990');
      await choose(page, /^Relationship/, 'Daughter');
      await choose(page, /^Gender/, 'Female');
      await press(page, 'Save & Continue');
      await see(page, 'Your family member has been saved to');
      await see(page, 'Enter or confirm their current height and weight');
      await press(page, 'Calculate BMI');
      // Nothing is known about a new member's body yet, so feet, inch and weight are all three
      // reported as missing.
      await seeCount(page.getByText('This field is required.'), 3);
      await choose(page, /^Feet/, '5 feet');
      await choose(page, /^Inch/, '0 inch');
      await type(page, 'Weight (KG)', '40');
      await press(page, 'Calculate BMI');
      await see(page, 'They are underweight.');
      const [record] = await sent(sandbox, '/profile-service/v1/user-profile/8b3e4c30-7b3e-11ee-8c99-0242ac120002/bmi');
      // 5 feet is 1.524 m, and 40 / 1.524² = 17.22. The address carries the id of the signed-in
      // user, while associateId 105 in the body says whose result it is.
      assert.deepEqual(record?.body, { height: '5.00', weight: '40', result: '17.22', associateId: 105 });
      await press(page, 'Consult a Doctor for Free');
      await press(page, 'Continue');
      await see(page, 'Make a video call');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('the calorie calculator asks four questions, rejects an invalid birth date and returns to where it began', () =>
  journey(
    async (page, sandbox) => {
      const save = '/daily-assessment/v1/calorie-calculator/save';
      await openPage(page, 'MyHealth');
      await press(page, /^Calorie Calculator/);
      await press(page, 'Rahim Khan Myself');
      // The exact match is needed because a plain name also matches part of a word, and Female
      // contains male. The double click must answer this question once and not run on into the
      // next.
      await page.getByRole('button', { name: 'Male', exact: true }).dblclick();
      await type(page, 'Date of Birth', '05112084');
      await press(page, 'Next');
      await see(page, 'Please enter a valid date of birth.');
      // The year 2084 was refused because a birth date cannot lie in the future. 1984 differs in
      // one digit and passes.
      await type(page, 'Date of Birth', '05111984');
      const saving = page.getByRole('checkbox', { name: 'Save to Profile' });
      await saving.click();
      await press(page, 'Next');
      await see(page, 'Only Basic Membership users can update date of birth.');
      // Clearing the box again lets this member go on: the date is then used for the calculation
      // without changing the profile.
      await saving.click();
      await press(page, 'Next');
      await choose(page, /^Inch/, '10 inch');
      await press(page, 'Next');
      await press(page, 'Calculate Calorie');
      await see(page, 'Please select an option');
      // Going back one question must keep the 10 inch chosen there, so that Next works without
      // choosing again.
      await back(page);
      await page.getByRole('button', { name: /^Inch.*10 inch/ }).waitFor();
      await press(page, 'Next');

      await page.getByRole('radio', { name: 'Professional athlete' }).click();
      // The status is 200, yet success is false, and the page has to treat that as a failed save
      // and stay on the question.
      await stubResponse(sandbox, { method: 'POST', path: save, status: 200, body: { success: false }, times: 1 });
      await untilHandled(page, save, () => press(page, 'Calculate Calorie'));
      await page.getByRole('button', { name: 'Calculate Calorie' }).dblclick();
      await see(page, 'Your estimated daily calorie needs');
      const records = await sent(sandbox, save);
      assert.equal(records.length, 2);
      // The second record is the one that counts, the first having been turned down. Here 5.10
      // means 5 feet 10 inch, unlike the decimal feet of the BMI record, and the user's own result
      // has an empty associateId.
      assert.deepEqual(records[1]?.body, {
        uuid: '8b3e4c30-7b3e-11ee-8c99-0242ac120002',
        associateId: '',
        gender: 'Male',
        dateOfBirth: '05/11/1984',
        height: '5.10',
        weight: 74,
        activityLevel: 'Professional athlete',
      });
      // The result is read from the page, as the four-digit text that comes last, so the card can
      // be compared with it without a fixed number.
      const need = await page
        .getByText(/^\d{4}$/)
        .last()
        .innerText();
      await press(page, 'Close');
      await button(page, new RegExp(`^Calorie Calculator .*${need}`)).waitFor();
      await see(page, 'My Health');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
