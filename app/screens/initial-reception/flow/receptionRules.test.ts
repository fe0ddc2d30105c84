import { calculateProgressSteps, responsesFor, screensFor } from './receptionRules';

const answers = { reasonsScreen: ['Trabalho'], therapyScreen: 'no' as const, whichMedicineScreen: 'Sertralina' };

test.each([
  ['a newcomer', false, [25, 50, 75, 75, 100]],
  ['somebody who has had sessions', true, [33, 67, 67, 100]],
])('the bar of %s counts both medicine screens as one step', (_, skip, percents) => {
  const screens = screensFor({}, skip);
  expect(screens.map((_screen, index) => Math.round(calculateProgressSteps(screens, index)))).toEqual(percents);
});

test.each([
  ['yes', 'Sertralina'],
  ['no', ''],
] as const)('with "%s" to medicines the name sent is "%s"', (medicinesScreen, medicationName) => {
  expect(responsesFor({ ...answers, medicinesScreen }, false)).toMatchObject({ medicationName, pointOfLife: '' });
});

test('the therapy answer is mandatory only where it is asked', () => {
  const withoutTherapy = { reasonsScreen: ['Trabalho'], medicinesScreen: 'no' as const };
  expect(responsesFor(withoutTherapy, false)).toBeUndefined();
  expect(responsesFor(withoutTherapy, true)).toMatchObject({ alreadyHadTherapy: true });
});
