import { LoggerService } from 'app/config/logging/LoggerService';
import { recorded } from 'app/platform/recorder';
import { InsiderProfile } from './InsiderProfile';

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ gender: 'M', mobilePhoneData: { number: '+351912' }, phoneNumber: '11' }, 0, '+351912'],
  [{ gender: 'F', phoneNumber: '11999' }, 1, '+5511999'],
  [{ gender: 'NB', phoneNumber: '' }, 2, undefined],
  [{}, null, undefined],
])('the service learns who the user is, the log only the id: %j', (fields, gender, phoneNumber) => {
  const debug = jest.spyOn(LoggerService, 'debug').mockReturnValue();
  const email = 'ana@exemplo.com.br';
  InsiderProfile.setUser({ id: 7, email, displayName: 'Ana', ...fields });

  expect(recorded('engagement').map(({ call, args }) => [call, ...args])).toEqual([
    ['setUserAttributes', { gender, name: 'Ana', email, phoneNumber }],
    ['logIn', { userId: '7', email, phoneNumber }],
  ]);
  expect(debug.mock.calls).toEqual([['[INSIDER] User', { id: '7' }]]);
});
