import { toPersonalDataUpdate } from './toPersonalDataUpdate';

test.each([
  [
    'everything, the date as local midnight',
    { displayName: 'Ana', gender: 'F', birthdate: '20/05/1990' },
    { displayName: 'Ana', gender: 'F', birthdate: '1990-05-20T03:00:00.000Z' },
  ],
  ['not wanting to say', { gender: 'prefer-not-inform', birthdate: '' }, { gender: null }],
  [
    'a date alone leaves the gender as it is',
    { displayName: '', birthdate: '20/05/1990' },
    { birthdate: '1990-05-20T03:00:00.000Z' },
  ],
] as const)('%s', (_case, entered, update) => {
  expect(toPersonalDataUpdate(entered)).toStrictEqual(update);
});
