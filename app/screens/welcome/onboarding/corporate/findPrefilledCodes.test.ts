import { findPrefilledCodes } from './findPrefilledCodes';

const pending = { signUpCode: 'PENDING', validationCode: 'pending' };

test.each([
  ['the link, before a pending code', { referralCode: 'A', validationCode: 'v' }, pending, 'A', 'v'],
  ['the first that is not empty', { referralCode: '', activateReferralCode: { signUpCode: 'B' } }, undefined, 'B', ''],
  ['a pending code', {}, pending, 'PENDING', 'pending'],
  ['no code of a user', { type: 'user', referralCode: 'A' }, undefined, '', ''],
  ['no code of a professional', { type: 'professional', referralCode: 'A' }, undefined, '', ''],
])('takes %s', (_case, params, stored, activationCode, validationCode) => {
  expect(findPrefilledCodes(params, stored)).toEqual({ activationCode, validationCode });
});
