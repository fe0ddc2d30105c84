import * as sdk from '@react-native-firebase/auth';
import { identitySdk } from './identitySdk.vendor';

jest.mock('@react-native-firebase/app', () => ({}));
jest.mock('@react-native-firebase/auth', () => ({
  getAuth: () => ({ currentUser: null }),
  onAuthStateChanged: jest.fn(),
  setLanguageCode: jest.fn(),
  verifyPhoneNumber: jest.fn(),
  signInWithCredential: jest.fn(async () => ({ user: {} })),
  PhoneAuthProvider: { credential: (id: string, code: string) => [id, code] },
}));

test.each([
  ['a message with a code', { state: 'sent', verificationId: 'id' }, '123456', ['id', '123456']],
  [
    'no message: the phone has proved its number',
    { state: 'verified', verificationId: '+5511987650001' },
    '',
    [null, ''],
  ],
])('after %s the number signs its owner in', async (_case, snapshot, code, credential) => {
  const on = (_event: string, observe: (snapshot: object) => void) => observe(snapshot);
  (sdk.verifyPhoneNumber as jest.Mock).mockReturnValue({ on });

  const id = await identitySdk.sendPhoneCode('+5511987650001');
  await identitySdk.signInWithPhoneCode(id, code);
  expect(jest.mocked(sdk.signInWithCredential).mock.lastCall?.[1]).toEqual(credential);
});
