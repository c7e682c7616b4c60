import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { bd } from '@/translations/bd';
import { en } from '@/translations/en';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  button,
  open,
  press,
  see,
  seeNo,
  seeStored,
  sent,
  settled,
  stubResponse,
  tab,
  tick,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

const languages = {
  English: { intro: en.appintro_en(), login: en.login_en() },
  বাংলা: { intro: bd.appintro_bd(), login: bd.login_bd() },
};

for (const [language, { intro, login }] of Object.entries(languages))
  test(`the introduction can be completed in ${language}`, () =>
    journey(
      async (page) => {
        await see(page, bd.registration_bd().policy_check_question);
        await open(page, 'SelectLanguage');
        await see(page, languages.English.intro.welcome_title);
        await page.getByRole('radio', { name: language }).click();
        await see(page, intro.welcome_title);
        await press(page, intro.continue_button);
        await see(page, intro.consult_doctor_title);

        await press(page, intro.register_button);
        await page
          .getByText(/\/orvanta\/contact$/)
          .last()
          .waitFor();
        await back(page);
        await page.getByText(intro.declaration_n_disclamer_button).waitFor({ state: 'detached' });
        await seeStored(page, '@isAppIntroDone', 'false');
        await press(page, intro.login_button);
        await press(page, intro.accept_n_continue_button);
        await see(page, login.login_title);
        await seeStored(page, '@isAppIntroDone', 'true');
        await seeStored(page, 'locale', 'bd');
      },
      { store: { locale: 'bd', '@isAppIntroDone': 'false' } },
    ));

type Question = { id: number | string; answers: { answer: string }[] };

/** The save requests, oldest first. */
const saves = async (sandbox: string) =>
  (await sent(sandbox, '/customer-onboarding/v1'))
    .filter(({ path }) => path.endsWith('onboarding-questionnaire'))
    .map(({ method, body }) => ({ method, questions: body.questions as Question[] }));

test('a first login leads through the questionnaire to the home tab', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Log in with your fingerprint');
      await type(page, 'Verification code', '123456');
      await see(page, 'Welcome aboard!');
      await press(page, 'Continue');
      await press(page, 'Female');
      await type(page, 'Search city', 'syl');
      await press(page, 'Sylhet');
      await press(page, 'Next');
      await see(page, 'Please select at least 1 option.');
      await tick(page, 'I am raising children');
      await press(page, 'Next');
      await press(page, 'Two');
      await tick(page, 'Reading');
      await press(page, 'Next');
      await type(page, 'Search hospital', 'sylhet mother');
      await press(page, 'Sylhet Mother & Child Hospital');
      await press(page, 'Continue');
      await press(page, 'Skip');
      await tick(page, 'Asthma');
      await press(page, 'Next');
      await see(page, '3 / 3');
      await tick(page, 'Diabetes');

      await stubResponse(sandbox, {
        method: 'POST',
        path: '/customer-onboarding/*/onboarding-questionnaire',
        status: 500,
        body: {},
        times: 1,
      });
      await untilHandled(page, /onboarding-questionnaire$/, () => press(page, 'Next'));
      await press(page, 'Next');
      await see(page, 'Thank you for updating all the information patiently');
      const [refused, saved] = await saves(sandbox);
      assert.deepEqual([refused?.method, saved?.method], ['POST', 'POST']);
      assert.deepEqual(
        saved?.questions.map(({ answers }) => answers.map(({ answer }) => answer).join()),
        [
          'Female',
          'Sylhet',
          'I am raising children',
          'Two',
          'Reading',
          'Sylhet Mother & Child Hospital',
          'skipped',
          'Asthma',
          'Diabetes',
        ],
      );
      await seeStored(page, '@isOnBoardingQuestionnaireVisited', 'true');
      await press(page, 'Done');
      await tab(page, 'Home').waitFor();
      await seeNo(page.getByText('Thank you for updating')); // no questionnaire screen is left in the stack
    },
    {
      store: {
        '@isAppIntroDone': 'true',
        '@Biometrics': 'karim@example.test',
        'secure:@BiometricCredentials': JSON.stringify({ username: 'karim@example.test', password: 'Riverbank7' }),
      },
    },
  ));

test('an abandoned questionnaire resumes where it was left', () =>
  journey(
    async (page, sandbox) => {
      const goOn = async (left: number) => {
        await page.getByRole('button', { name: new RegExp(`^${left} questions`) }).click();
        await press(page, 'Continue');
      };
      await goOn(6);
      await see(page, '4 / 5');
      await press(page, 'Back');
      await page.getByRole('checkbox', { name: 'I am starting a career', checked: true }).waitFor();
      await press(page, 'Next');
      await tick(page, 'Gardening');
      await press(page, 'Next');
      await press(page, 'Close');
      await press(page, 'Proceed');

      await goOn(5);
      await see(page, '5 / 5');
      await press(page, 'International');
      await button(page, 'Others').dblclick(); // the second tap must not reach the next step
      await see(page, 'Care to share more?');
      await back(page);
      await press(page, 'Thailand'); // its tab is open again
      await page.getByRole('link', { name: 'Skip for Now' }).click();
      await press(page, 'Done');
      await tab(page, 'Home').waitFor();
      await settled(page);
      await page.getByText('questions are left').waitFor({ state: 'detached' });

      assert.deepEqual(
        (await saves(sandbox)).map(({ method, questions }) => [method, ...questions.map(({ id }) => id)]),
        [
          ['PUT', 1, 2, 3, 5],
          ['PUT', '1', '2', '3', '4', '5', '6', '7', '8', '9'],
        ],
      );
    },
    { store: signedInStore('amina@example.test') },
  ));
