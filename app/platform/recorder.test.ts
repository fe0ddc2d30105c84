import { record, recorded } from './recorder';

test.each([
  ['a field', { user: { id: 7, accessToken: 'abc' } }, { user: { id: 7, accessToken: '[hidden]' } }],
  ['an address', 'velmori://reset?oobCode=abc&lang=pt', 'velmori://reset?oobCode=[hidden]&lang=pt'],
  ['an error', new Error('Bad eyJa.eyJb.c'), { name: 'Error', message: 'Bad [hidden]' }],
])('hides the secret in %s', (_case, value, expected) => {
  record('door', 'call', value);
  expect(recorded('door')).toEqual([{ door: 'door', call: 'call', args: [expected] }]);
});

test('forgets the oldest calls', () => {
  record('first', 'call');
  for (let count = 0; count < 1000; count++) record('later', 'call');
  expect(recorded('first')).toEqual([]);
  expect(recorded()).toHaveLength(1000);
});
