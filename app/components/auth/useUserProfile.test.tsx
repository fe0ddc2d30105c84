import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { profileCompleteness } from './profileCompleteness';
import { useUserProfile } from './useUserProfile';

const ANA = { id: 1, profileId: 1, email: 'ana@exemplo.com.br', displayName: 'Ana' };
const TRANSFER = { userId: '7', email: 'antiga@exemplo.com.br', fiscalId: '11144477735' };
const TAKEN = { message: 'DuplicateClientFiscalId', messageI18n: 'Já existe', data: { userId: '7', isActive: true } };
const TAKEN_RECORD = { message: 'Já existe', fiscalId: '111.444.777-35', data: TAKEN.data };

async function renderProfile() {
  const { store } = await createAccountStore();
  return renderHook(useUserProfile, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
    .result;
}

test('a refused change names the CPF that is taken, until the next change', async () => {
  const hook = await renderProfile();
  fakeHttp.once('PUT', '/profile', { status: 400, json: TAKEN });
  await act(async () => expect(await hook.current.updateProfile({ fiscalId: TRANSFER.fiscalId })).toBe(false));
  expect(hook.current).toMatchObject({ loading: false, updateErrors: { DuplicateClientFiscalId: TAKEN_RECORD } });

  const answer = fakeHttp.hold('PUT', '/profile');
  await act(async () => void hook.current.updateProfile({ displayName: 'Ana' }));
  expect(hook.current.loading).toBe(true);
  expect(hook.current.updateErrors).toEqual({});
  await act(async () => answer({ json: ANA }));
  expect(hook.current).toMatchObject({ loading: false, profile: ANA });
});

test('the answer to an older request for the profile does not undo a change', async () => {
  const hook = await renderProfile();
  const answer = fakeHttp.hold('GET', '/profile');
  await act(async () => void hook.current.fetchProfile());
  fakeHttp.once('PUT', '/profile', { json: { ...ANA, displayName: 'Ana Clara' } });
  await act(() => hook.current.updateProfile({ displayName: 'Ana Clara' }));
  await act(async () => answer({ json: ANA }));
  expect(hook.current.profile?.displayName).toBe('Ana Clara');
});

test.each([
  [TAKEN, { DuplicateClientFiscalId: { ...TAKEN_RECORD, email: TRANSFER.email } }],
  [{ message: 'EmailNotMatch', messageI18n: 'Outro e-mail' }, { EmailNotMatch: { message: 'Outro e-mail' } }],
  [{ message: TAKEN.message }, { EmailNotMatch: { message: 'Algo deu errado. Tente de novo em instantes.' } }],
])('a transfer refused with %j saves nothing; the next one does', async (json, errors) => {
  const hook = await renderProfile();
  const transfer = () => hook.current.transferFiscalId(TRANSFER, { displayName: 'Ana' });
  fakeHttp.on('PUT', '/profile', { json: ANA });
  fakeHttp.on('POST', '/transferFiscalId', { json: {} });
  fakeHttp.once('POST', '/transferFiscalId', { status: 400, json });

  await act(async () => expect(await transfer()).toBe(false));
  expect(hook.current.transferErrors).toEqual(errors);
  expect(hook.current.profile).toBeUndefined();

  await act(async () => expect(await transfer()).toBe(true));
  expect(hook.current.transferErrors).toEqual({});
  expect(hook.current.profile).toEqual(ANA);
});

test.each([
  ['everything, with a gender that was withheld', {}, false],
  ['no answer about the gender', { gender: undefined }, true],
  ['a phone that is not verified', { phoneNumber: undefined, mobilePhoneData: { number: '1' } }, true],
  ['a verified phone', { phoneNumber: undefined, mobilePhoneData: { number: '1', verified: true } }, false],
  ['no birthdate', { birthdate: '' }, true],
])('a profile with %s', (_case, differences, isMissingRequiredData) => {
  const profile = { ...ANA, gender: null, phoneNumber: '+5511987650001', birthdate: '1992-03-14', ...differences };
  expect(profileCompleteness(profile)).toMatchObject({ hasAccount: true, isMissingRequiredData });
});
