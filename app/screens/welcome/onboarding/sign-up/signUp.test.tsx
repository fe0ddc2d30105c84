/*
 * Drives the onboarding through its rendered pages, with faked HTTP and identity services, and
 * then looks at the current question, the requests sent, the store and the toasts. Each test
 * starts from a fiscal id that is free and a sign-up that succeeds, and overrides only the answers
 * it is about. Where timing matters, a reply is held back until something else has happened.
 */
import { StackActions } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { identity } from 'app/platform/identity';
import { keepMissingProfileSteps } from 'app/screens/account/complete-profile/keepMissingProfileSteps';
import { logIn } from 'app/store/account/thunks/signInThunks';
import { errorFeedbackSelector } from 'app/store/feedback/feedbackSelectors';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { type FakeAnswer, fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { answer, press, pressReturn, question, renderOnboarding, turn, type } from 'testing/renderOnboarding';

const PRE_CHECK = '/signup/pre-check';
const SIGN_UP = '/accounts/signup';
const FREE_CPF = '529.982.247-25';
const TAKEN_CPF = '111.444.777-35';
const EMAIL = 'ana@exemplo.com.br';
const PASSWORD = 'Velmori#2026';
/**
 * Each pattern matches the question of one page, which is how the tests tell where the user is.
 */
const QUESTIONS = { cpf: /seu CPF/, name: /se chama/, email: /e-mail/, password: /senha/, company: /benefício/ };

const sent = (path: string) => fakeHttp.requests('POST', path).map(({ json }) => json);
/**
 * A dismissed toast can still be in the list while it leaves, so those are not counted.
 */
const shownToasts = () => toasts.getAll().filter(({ isLeaving }) => !isLeaving);

/**
 * Has the shape that the pre-check reads: the code and the email lie inside `reason`,
 * `recoveryAvailable` beside it.
 */
function taken(errorCode: string, accountEmail: string, recoveryAvailable: boolean): FakeAnswer {
  return { json: { available: false, recoveryAvailable, reason: { errorCode, accountEmail } } };
}

async function reachPassword(params?: object) {
  const app = await renderOnboarding({ params });
  await answer('CPF', FREE_CPF);
  await answer('Nome', 'Ana');
  // The trailing space is deliberate: the sign-up request is later expected to hold the email
  // without it.
  await answer('E-mail', `${EMAIL} `);
  return app;
}

// Toasts live outside the rendered app, so those of the former test have to be cleared.
beforeEach(() => {
  toasts.clear();
  fakeIdentity.addAccount();
  fakeHttp.on('POST', PRE_CHECK, { json: { available: true } });
  fakeHttp.on('POST', SIGN_UP, { json: { id: 'ana', displayName: 'Ana', email: EMAIL } });
});
afterEach(() => jest.useRealTimers());

test('a person who leaves before the account exists is not signed in afterwards', async () => {
  const { store, navigator } = await reachPassword();
  // Held back, so that the user can leave while the sign-up is still running.
  const reply = fakeHttp.hold('POST', SIGN_UP);
  await answer('Senha', PASSWORD);
  await turn(() => navigator.dispatch(StackActions.popToTop()));
  await turn(() => reply({ json: { id: 'ana', displayName: 'Ana', email: EMAIL } }));
  // Looks at the store and at the identity service, since a session could be left behind in
  // either.
  expect([store.getState().account.session.data, await identity.current()]).toEqual([undefined, null]);
});

describe('the fiscal id', () => {
  test('is checked only when its digits are right, and once however often it is sent', async () => {
    await renderOnboarding();
    // One digit short: no complaint yet. With a wrong last digit the number is complete, so the
    // message appears and the button is disabled.
    await answer('CPF', '529.982.247-2');
    expect(screen.queryByText(/não parece certo/)).toBeNull();
    await answer('CPF', '529.982.247-26');
    expect(screen.getByText(/não parece certo/)).toBeTruthy();
    expect(screen.getByLabelText('Continuar')).toBeDisabled();

    await type('CPF', FREE_CPF);
    // Both presses fall in the same turn, before a render could show that a check is running.
    await turn(() => [pressReturn('CPF'), pressReturn('CPF')]);
    // Going back and on again with the same CPF has to reuse the accepted answer.
    await press('Voltar');
    await press('Continuar');

    expect(question()).toMatch(QUESTIONS.name);
    // A single entry proves that neither the double press nor the return asked again. The digits
    // are sent without their mask.
    expect(sent(PRE_CHECK)).toEqual([{ fiscalId: '52998224725' }]);
  });

  test.each<[string, FakeAnswer]>([
    ['gets no answer', { status: 0 }],
    ['is refused for an unknown reason', { json: { available: false, reason: { errorCode: 'Blocked' } } }],
  ])('a check that %s is said once, however many tries', async (_case, reply) => {
    fakeHttp.on('POST', PRE_CHECK, reply);
    await renderOnboarding();
    await answer('CPF', FREE_CPF);
    // A second try with the same entry. It does send a new request, since a failed check accepts
    // nothing.
    await press('Continuar');

    expect(sent(PRE_CHECK)).toHaveLength(2);
    // Two failures, one toast: each submit dismisses the former toast before it asks.
    expect(shownToasts()).toMatchObject([{ status: 'danger' }]);
    expect(question()).toMatch(QUESTIONS.cpf);
  });

  test('an answer about a CPF that has been changed since moves nothing', async () => {
    const reply = fakeHttp.hold('POST', PRE_CHECK);
    await renderOnboarding();
    await answer('CPF', FREE_CPF);
    // The change cancels the check, so the positive reply that follows must not open the next
    // page.
    await type('CPF', TAKEN_CPF);
    await turn(() => reply({ json: { available: true } }));

    expect(question()).toMatch(QUESTIONS.cpf);
    expect(shownToasts()).toEqual([]);
  });

  test('a taken CPF is shown for as long as it stands in the field, and leads to its recovery', async () => {
    fakeHttp.on('POST', PRE_CHECK, taken('DuplicateClientFiscalId', 'a***@exemplo.com.br', true));
    const { navigator } = await renderOnboarding();
    await answer('CPF', TAKEN_CPF);
    // One digit less no longer equals the recorded CPF, so the card goes.
    await type('CPF', '111.444.777-3');
    expect(screen.queryByText('a***@exemplo.com.br')).toBeNull();

    // The record was kept, so the full number brings the card back without being submitted again.
    await type('CPF', TAKEN_CPF);
    await press('Recuperar minha conta');
    expect(navigator.getCurrentRoute()).toMatchObject({
      name: WelcomeRoutes.AccountRecovery,
      params: { accountEmail: 'a***@exemplo.com.br', fiscalId: TAKEN_CPF },
    });
  });

  test('a taken foreign document never leads to the account of a CPF that was tried before', async () => {
    // The two answers are used in this order: first for the CPF, then for the foreign document.
    fakeHttp.once('POST', PRE_CHECK, taken('DuplicateClientFiscalId', 'a***@exemplo.com.br', true));
    fakeHttp.once('POST', PRE_CHECK, taken('DuplicateClientForeignFiscalId', 'g***@exemplo.com.br', false));
    const { navigator } = await renderOnboarding();
    await answer('CPF', TAKEN_CPF);
    // The checkbox for foreigners is not rendered while a duplicate is shown, so the CPF has to be
    // changed first.
    await type('CPF', '');
    await press('Sou de outro país e não tenho CPF');
    await press(/^Nacionalidade/);
    await press(/^Alemanha/);
    await answer('Documento fiscal', '123');
    await press('Recuperar minha conta');

    // The second answer offers no recovery, which leads to support. A leftover of the first record
    // would lead to the recovery instead.
    expect(navigator.getCurrentRoute()?.name).toBe(WelcomeRoutes.Support);
    expect(navigator.getCurrentRoute()?.params).toEqual({
      accountEmail: 'g***@exemplo.com.br',
      foreignFiscalInformation: { country: 'DE', foreignFiscalId: '123' },
    });
  });
});

test('an entry is corrected only after the first try to go on', async () => {
  await renderOnboarding();
  await answer('CPF', FREE_CPF);
  // Spaces alone don't count as a name.
  await answer('Nome', '  ');
  expect(screen.getByText('Por favor, informe um nome.')).toBeOnTheScreen();

  await answer('Nome', 'Ana');
  // The email page has not been submitted yet, so the incomplete address stays without a message
  // until the press below.
  await type('E-mail', 'ana@');
  expect(screen.queryByText('O e-mail informado é inválido.')).toBeNull();
  await press('Continuar');
  expect(screen.getByText('O e-mail informado é inválido.')).toBeOnTheScreen();
});

test('the account is created once, with the invitation of a professional', async () => {
  const { store } = await reachPassword({ type: 'professional', referralCode: 'HELENA' });
  await type('Senha', PASSWORD);
  // Two presses in one turn must not create two accounts.
  await turn(() => [pressReturn('Senha'), pressReturn('Senha')]);

  // toMatchObject also compares the length of an array, so this fails on a second request.
  expect(sent(SIGN_UP)).toMatchObject([{ name: 'Ana', email: EMAIL, fiscalId: '52998224725', referralCode: 'HELENA' }]);
  // A professional's code goes into the store as a contact, besides being sent with the sign-up.
  expect(store.getState().account.activateContactId).toEqual({ contactId: 'HELENA' });
  expect(store.getState().appState.isNewUser).toBe(true);
  expect(question()).toMatch(QUESTIONS.company);
});

// The refusals differ in where their code stands: `type` is read before `message`, so the second
// case is judged by its password rule and not by `WeakPassword`. The last brings its own text,
// which is shown as it is.
test.each([
  [{ message: 'EmailAlreadyExists' }, QUESTIONS.email, 'O e-mail informado já está em uso.'],
  [
    { message: 'WeakPassword', type: 'joi/password/passwordComplexity.symbol' },
    QUESTIONS.password,
    /ao menos 1 símbolo/,
  ],
  [{ message: 'DuplicateClientFiscalId', messageI18n: 'CPF em uso' }, QUESTIONS.cpf, 'CPF em uso'],
])('the refusal %j is shown under its field, and stays until that is changed', async (json, page, text) => {
  fakeHttp.on('POST', SIGN_UP, { status: 400, json });
  const { store } = await reachPassword();
  await answer('Senha', PASSWORD);
  // A further try with the unchanged entry must not lose the message. The fiscal page gives its
  // button no action while there is a duplicate, hence the condition.
  if (screen.queryByLabelText('Continuar')) await press('Continuar');

  expect(question()).toMatch(page);
  expect(screen.getByText(text)).toBeOnTheScreen();
  // A reason shown under a field must not raise the banner as well.
  expect(errorFeedbackSelector(store.getState()).category).toBeUndefined();
  expect(store.getState().account.session.isLoading).toBe(false);
});

test('any other failure raises the banner, which the next try takes away', async () => {
  // Only the first request fails; the retry gets the successful answer from beforeEach.
  fakeHttp.once('POST', SIGN_UP, { status: 0 });
  const { store } = await reachPassword();
  await answer('Senha', PASSWORD);
  expect(errorFeedbackSelector(store.getState()).category).toBe('connection-error');
  // The banner alone reports this failure, unlike one of the fiscal check, which shows a toast.
  expect(shownToasts()).toEqual([]);

  await press('Continuar');
  expect(question()).toMatch(QUESTIONS.company);
  expect(errorFeedbackSelector(store.getState()).category).toBeUndefined();
});

test('a sign-up that another sign-in overtakes raises no banner', async () => {
  fakeIdentity.addAccount({ uid: 'bia', email: 'bia@exemplo.com.br', token: 'bia-token' });
  const { store } = await reachPassword();
  // The reply is held until the other login has gone through, so the sign-up finishes last.
  const reply = fakeHttp.hold('POST', SIGN_UP);
  await answer('Senha', PASSWORD);
  await turn(() => void store.dispatch(logIn('bia@exemplo.com.br', PASSWORD)));
  await turn(() => reply({ json: { id: 'ana', displayName: 'Ana', email: EMAIL } }));
  // The later login keeps its session, and the sign-up it ended is not treated as a failure.
  expect(store.getState().account.session.data?.userId).toBe('bia');
  expect(errorFeedbackSelector(store.getState()).category).toBeUndefined();
});

test('somebody who completes their profile has the name saved, and is told when that fails', async () => {
  // Only name and gender are missing, so the filter leaves those steps and the gender question has
  // to follow the name.
  const facts = { hasName: false, hasGender: false, hasBirthdate: true, hasPhoneNumber: true };
  // The first save fails and the next succeeds, which lets one test cover both the message and the
  // retry.
  fakeHttp.once('PUT', '/profile', { status: 500 });
  fakeHttp.on('PUT', '/profile', { json: { id: 'ana', displayName: 'Ana' } });
  await renderOnboarding({
    user: { userId: 'ana', email: EMAIL, displayName: null },
    flowContext: 'profile',
    flowContextFilter: (config) => keepMissingProfileSteps(config, facts),
  });
  await answer('Nome', 'Ana');
  expect(screen.getByText(/Não conseguimos salvar seu nome/)).toBeOnTheScreen();

  await press('Continuar');
  // Takes the last request, which is that of the retry.
  expect(fakeHttp.requests('PUT', '/profile').at(-1)?.json).toEqual({ displayName: 'Ana' });
  expect(question()).toMatch(/gênero/);
});
