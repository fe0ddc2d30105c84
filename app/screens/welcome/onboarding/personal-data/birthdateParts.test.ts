import { completeDatePart, maskDatePart } from './birthdateParts';

test.each([
  ['day', '3', '3'],
  ['day', '4', '04'],
  ['day', '31', '31'],
  ['day', '32', '3'],
  ['day', '00', '0'],
  ['day', '', ''],
  ['month', '1', '1'],
  ['month', '2', '02'],
  ['month', '13', '1'],
  ['year', '19a905', '1990'],
] as const)('the %s typed as "%s" shows "%s"', (part, typed, shown) => {
  expect(maskDatePart(part, typed)).toBe(shown);
});

test.each([
  ['day', '1', '01'],
  ['month', '0', '0'],
  ['month', '', ''],
  ['year', '1', '1'],
] as const)('the %s left as "%s" becomes "%s"', (part, left, completed) => {
  expect(completeDatePart(part, left)).toBe(completed);
});
