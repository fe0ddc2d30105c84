import { planRun } from 'app/screens/welcome/onboarding/machine/planRun';
import { keepMissingProfileSteps } from './keepMissingProfileSteps';

const complete = { hasName: true, hasGender: true, hasBirthdate: true, hasPhoneNumber: true };
const empty = { hasName: false, hasGender: false, hasBirthdate: false, hasPhoneNumber: false };

test.each([
  [
    'everything (the phone is asked for last)',
    empty,
    ['name', 'gender', 'birthdate', 'phoneNumber', 'phoneValidationCode'],
    ['personalData', 'phone', null],
  ],
  ['name and birth date', { hasName: false, hasBirthdate: false }, ['name', 'birthdate'], ['personalData', null]],
  ['the gender', { hasGender: false }, ['gender'], [null]],
  ['nothing', {}, [], []],
])('a profile that lacks %s', (_case, missing, steps, links) => {
  const run = keepMissingProfileSteps(planRun({ asksForReasons: true }), { ...complete, ...missing });
  expect(run).toMatchObject({ steps, currentStep: steps[0], totalSteps: steps.length });
  expect(Object.values(run.flows).map((flow) => flow.next)).toEqual(links);
});
