/*
 * Drives the account routes over HTTP with the helpers of setUpService: visit gives a caller with
 * a visitor's profile token, signIn one with an account's ID token, and caller one with whatever
 * token it is given, or none. Tests usually change something through one caller and read it back
 * through another, so they check stored state as well as answers. Calls to identity and to the
 * emulator paths stand where the app would use the Firebase SDK or a person would open a mail or a
 * text message. Several tests sign up the same newcomer or alter the same account, so they need
 * fresh data each time.
 */
import { readClaims } from 'local-service/credentials/readClaims';
import { DEMO_PASSWORD } from 'local-service/data/DEMO_PASSWORD';
import { PROJECT_ID } from 'local-service/identity/PROJECT_ID';
import { setUpService } from 'local-service/testing/setUpService';

const { caller, control, identity, signIn, visit } = setUpService();

const ANA_CPF = '11144477735';
const NEWCOMER = { name: 'Olga Souza', email: 'olga@exemplo.com.br', password: 'Segura#2026', fiscalId: '52998224725' };

/**
 * Decodes the claims, lays the changes over them and encodes them again between the old header and
 * the old signature. That signature was made for other claims, so a token which relies on it no
 * longer verifies.
 */
function withClaims(token = '', changes: object) {
  const [header, , signature] = token.split('.');
  const claims = Buffer.from(JSON.stringify({ ...readClaims(token).values, ...changes })).toString('base64url');
  return [header, claims, signature].join('.');
}

describe('credentials', () => {
  test('only a current ID token gives access to an account', async () => {
    const [ana, visitor] = [await signIn('ana'), await visit()];
    expect((await ana.get('/main/profile')).body).toMatchObject({
      displayName: 'Ana Ribeiro',
      stats: { totalPaidSessions: 4 },
    });
    // Four ways to have no valid ID token: no token, the text "null", a visitor's profile token,
    // which is of the other kind, and an ID token whose exp of 1 means one second after the start
    // of 1970.
    for (const token of [undefined, 'null', visitor.token, withClaims(ana.token, { exp: 1 })]) {
      expect((await caller(token).get('/main/profile')).status).toBe(401);
    }
  });

  test('a changed profile token is refused', async () => {
    const forged = withClaims((await visit()).token, { profileId: 1 });
    expect((await caller(forged).get('/main/content/bookmark')).status).toBe(401);
    // The ID token of this request is good, so requireAccount lets it through. It is the changed
    // token in the body that fails to verify, and the route reports that as a missing profile,
    // hence 404 and not 401.
    expect((await (await signIn('ana')).post('/main/accounts/postLogin', { profileToken: forged })).status).toBe(404);
  });

  test('signing in swaps the profile of the visitor for that of the account', async () => {
    // The visitor's token names another profile than the account's, which is the case where
    // postLogin returns a token. Had both named the same profile, the body would be empty and the
    // next request would carry no token.
    const { body } = await (await signIn('ana')).post('/main/accounts/postLogin', {
      profileToken: (await visit()).token,
    });
    expect((await caller(body.profileToken).get('/main/content/bookmark')).body.total).toBe(5);
  });

  test.each([
    ['profissional', true],
    ['ana', false],
  ])('the ID token of %s says professional: %s', async (user, expected) => {
    // The claim is read from the token itself, without asking a route, so this checks what sign-in
    // puts into the token.
    expect(readClaims((await signIn(user)).token ?? '').values.professional).toBe(expected);
  });

  test('only support staff get a token that signs in as somebody else', async () => {
    const visitor = await visit();
    const ask = (email: string) =>
      visitor.post('/main/auth/adminlogin', { email, password: DEMO_PASSWORD, userId: 'ana' });
    // The same password goes with both addresses. A signed-in account without the support role
    // gets the 401 that a failed sign-in gets.
    expect((await ask('bruno@exemplo.com.br')).status).toBe(401);
    const { token } = (await ask('suporte@exemplo.com.br')).body;
    // The route returns a custom token, which is no ID token yet. It has to be exchanged through
    // the identity service before the account routes accept it.
    const { idToken } = (await identity('signInWithCustomToken', { token, returnSecureToken: true })).body;
    expect((await caller(idToken).get('/main/profile')).body.id).toBe('ana');
  });
});

describe('sign-up', () => {
  test('creates an account that signs in and keeps the profile of the visitor', async () => {
    const visitor = await visit();
    // The request carries the visitor's profile token. The new account must take over the
    // profileId in it, which is compared with the stored profile below.
    const { id } = (await visitor.post('/main/accounts/signup', NEWCOMER)).body;
    const { body } = await (await signIn('olga', NEWCOMER.password)).get('/main/profile');
    const { profileId } = readClaims(visitor.token ?? '').values;
    expect(body).toMatchObject({ id, profileId, displayName: 'Olga Souza', fiscalId: NEWCOMER.fiscalId });
  });

  // Each weak password breaks one rule and keeps the others, so the expected type is unambiguous.
  // "Se#2026" has upper and lower case, digits and a symbol, but just 7 characters.
  const weak = (lack: string) => ({ type: `joi/password/passwordComplexity.${lack}` });
  test.each([
    [{ email: 'ANA@exemplo.com.br' }, { message: 'EmailAlreadyExists' }],
    [{ email: 'olga@exemplo.invalid' }, { message: 'DebounceInvalidEmail' }],
    [{ password: 'Se#2026' }, weak('length')],
    [{ password: 'SEGURA#2026' }, weak('lowercase')],
    [{ password: 'segura#2026' }, weak('uppercase')],
    [{ password: 'Segura#dois' }, weak('number')],
    [{ password: 'Segura2026' }, weak('symbol')],
    [
      { fiscalId: ANA_CPF },
      { message: 'DuplicateClientFiscalId', data: { userId: 'ana', maskedEmail: 'a***@exemplo.com.br' } },
    ],
    [
      { fiscalId: undefined, foreignFiscalInformation: { country: 'PT', foreignFiscalId: '123456789' } },
      { message: 'DuplicateClientForeignFiscalId' },
    ],
  ])('refuses %j and leaves nothing behind', async (changes, refusal) => {
    const visitor = await visit();
    // The changes are spread last and so replace the newcomer's values. A fiscalId of undefined
    // disappears when the body becomes JSON, which leaves the foreign document as the one
    // identification sent.
    expect((await visitor.post('/main/accounts/signup', { ...NEWCOMER, ...changes })).body).toMatchObject(refusal);
    // The unchanged sign-up uses the same visitor and, in most rows, the same e-mail or CPF as the
    // refused one. It would fail as a duplicate if the refusal had already stored an account.
    expect((await visitor.post('/main/accounts/signup', NEWCOMER)).status).toBe(200);
  });

  test.each([
    [NEWCOMER.fiscalId, { available: true }],
    [
      ANA_CPF,
      {
        available: false,
        recoveryAvailable: true,
        reason: { errorCode: 'DuplicateClientFiscalId', accountEmail: 'a***@exemplo.com.br' },
      },
    ],
  ])('the pre-check of %s', async (fiscalId, expected) => {
    // Asked without any token, as this comes before sign-up. toEqual allows no further fields, so
    // the answer for a taken CPF may reveal nothing beyond the masked address.
    expect((await caller().post('/services/customer/v1/signup/pre-check', { fiscalId })).body).toEqual(expected);
  });
});

describe('profile', () => {
  test('takes only the fields that people may change, and believes no claim of a verified phone', async () => {
    const mobilePhoneData = { idd: '+55', number: '11911112222', verified: true };
    const changes = { displayName: 'Fábio N.', gender: 'M', profileId: 1, email: 'x@exemplo.com.br', mobilePhoneData };
    // The later keys replace those spread from changes: displayName and gender must have been
    // taken, while profileId stays 6, the e-mail stays the old one, and verified is false although
    // true was sent.
    expect((await (await signIn('fabio')).put('/main/profile', changes)).body).toMatchObject({
      ...changes,
      profileId: 6,
      email: 'fabio@exemplo.com.br',
      mobilePhoneData: { verified: false },
    });
  });

  test('a CPF moves to another account only with the e-mail of the account that has it', async () => {
    const fabio = await signIn('fabio');
    // userId names the account that holds the CPF now, and email is the proof that the caller
    // knows that account.
    const transfer = (email: string) => fabio.post('/main/profile/transferFiscalId', { userId: 'ana', email });
    expect((await fabio.put('/main/profile', { fiscalId: ANA_CPF })).body.message).toBe('DuplicateClientFiscalId');
    expect((await transfer('bruno@exemplo.com.br')).body.message).toBe('EmailNotMatch');
    await transfer('ana@exemplo.com.br');
    expect((await fabio.get('/main/profile')).body.fiscalId).toBe(ANA_CPF);
    // The transfer must also clear the CPF from the old account, since one CPF belongs to one
    // account at a time.
    expect((await (await signIn('ana')).get('/main/profile')).body.fiscalId).toBeUndefined();
  });

  test('a deleted account no longer signs in', async () => {
    expect((await (await signIn('fabio')).delete('/main/profile', {})).status).toBe(204);
    // The promise is handed over without await, because rejects has to receive it unsettled. The
    // error text is the one Firebase gives for an unknown address.
    await expect(signIn('fabio')).rejects.toThrow('EMAIL_NOT_FOUND');
  });
});

describe('getting back into an account', () => {
  const BASE = '/services/customer/v1/account-recovery';
  const ANSWERS = {
    fiscalId: ANA_CPF,
    birthDate: '1992-03-14T03:00:00.000Z',
    currentEmail: 'ana@exemplo.com.br',
    phoneNumber: '+5511987650001',
    newEmail: 'ana.nova@exemplo.com.br',
  };
  // Sends the right answers except for those overridden, so each call below shows the effect of a
  // single wrong one.
  const validate = async (changes = {}) => (await caller().post(`${BASE}/validation`, { ...ANSWERS, ...changes })).body;

  test('recovery gives a new e-mail and password once the phone has signed in', async () => {
    expect((await validate({ newEmail: 'bruno@exemplo.com.br' })).message).toBe('EmailNotAvailable');
    const { id } = await validate();
    const complete = async () => (await caller().post(`${BASE}/${id}/complete`)).body;
    // Valid answers alone do not complete a recovery: the same call is refused here and succeeds
    // below, after the sign-in by phone.
    expect((await complete()).message).toBe('PhoneNotConfirmed');

    await identity('sendVerificationCode', { phoneNumber: ANSWERS.phoneNumber });
    const { verificationCodes } = (await caller().get('/emulator/v1/projects/demo-velmori/verificationCodes')).body;
    // The emulator lists the codes it would have texted, and the last entry belongs to the request
    // just made.
    const { sessionInfo, code } = verificationCodes.at(-1);
    await identity('signInWithPhoneNumber', { sessionInfo, code });
    await identity('resetPassword', { oobCode: (await complete()).oobCode, newPassword: 'Outra#2026' });

    expect((await (await signIn('ana.nova', 'Outra#2026')).get('/main/profile')).body.email).toBe(ANSWERS.newEmail);
  });

  test('four wrong answers block the recovery for half an hour', async () => {
    // The birth date is one day off. Two wrong phone numbers bring tries to 3, and the fourth
    // wrong answer blocks. From then on even the right answers are refused, until the clock has
    // moved 31 minutes, one more than the block lasts.
    expect(await validate({ birthDate: '1992-03-15T03:00:00.000Z' })).toMatchObject({ status: 'invalid', tries: 1 });
    expect((await validate({ phoneNumber: '+5511900000000' })).status).toBe('invalid');
    expect((await validate({ phoneNumber: '+5511900000000' })).tries).toBe(3);
    expect((await validate({ currentEmail: 'bruno@exemplo.com.br' })).status).toBe('blocked');
    expect((await validate()).status).toBe('blocked');
    await control({ command: 'moveClock', minutes: 31 });
    expect((await validate()).status).toBe('valid');
  });

  test("the account pages take only the user's own ID token", async () => {
    const { token } = await signIn('ana');
    const choose = async (query: string, password: string) =>
      (await caller().post(`/web/auth/reset-password/?${query}`, { password })).status;
    // The first call fails on its token, the second on its password. The refused password must not
    // use up the token, which the next call sends again.
    expect([await choose('token=forged', 'Outra#2026'), await choose(`token=${token}`, 'fraca')]).toEqual([401, 400]);
    expect(await choose(`token=${token}`, 'Outra#2026')).toBe(200);
    expect((await (await signIn('ana', 'Outra#2026')).get('/main/profile')).status).toBe(200);
  });

  test('the forgot-password pages set a new password, once', async () => {
    const page = await caller().post('/web/Account/ForgotPassword', { email: 'ana@exemplo.com.br' });
    // The answer is a page, so the link is cut out of its HTML. The first element of the match is
    // the whole text and is skipped.
    const [, link = ''] = /href="([^"]+)"/.exec(page.body) ?? [];
    const choose = async (password: string) => (await caller().post(link, { password })).status;
    // The calls run in order. A refused password leaves the link usable, the accepted one spends
    // it, and the third fails although its password is strong enough.
    expect([await choose('fraca'), await choose('Outra#2026'), await choose('Mais#2026')]).toEqual([400, 200, 400]);
    expect((await (await signIn('ana', 'Outra#2026')).get('/main/profile')).status).toBe(200);
  });
});

test('a newcomer is new for a week, and confirms the e-mail address by its link', async () => {
  await (await visit()).post('/main/accounts/signup', NEWCOMER);
  const olga = await signIn('olga', NEWCOMER.password);
  // Both helpers ask anew at each call, so they can be compared before and after the clock moves
  // and the link is opened.
  const isNew = async () => (await olga.get('/main/accounts/checkIfUserIsNew')).body.userIsNew;
  const isVerified = async () => (await identity('lookup', { idToken: olga.token })).body.users[0].emailVerified;
  expect([await isNew(), await isVerified()]).toEqual([true, false]);

  const url = 'http://localhost/web/email-validado';
  expect((await caller().post('/main/accounts/sendEmailToVerifyAccount', { url })).status).toBe(401);
  await olga.post('/main/accounts/sendEmailToVerifyAccount', { url });
  const { oobCodes } = (await caller().get(`/emulator/v1/projects/${PROJECT_ID}/oobCodes`)).body;
  // Opening the link is what confirms the address. With redirect set to manual the answer stays at
  // the redirect, so its location header can be read and the target page need not exist.
  const link = await fetch(oobCodes.at(-1).oobLink, { redirect: 'manual' });
  // That is 10,080 minutes, exactly one week. The route compares with "less than", so an account
  // of this age is no longer new.
  await control({ command: 'moveClock', minutes: 7 * 24 * 60 });

  expect(link.headers.get('location')).toBe(url);
  expect([await isNew(), await isVerified()]).toEqual([false, true]);
});
