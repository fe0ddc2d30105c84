/*
 * Checks the subscription routes through people who are signed in by name: the steps that activate
 * a company plan, the refusals, the filters of the list and the life of a periodic plan. The
 * tables rely on the plans these people hold in the service's data.
 */
import { setUpService } from 'local-service/testing/setUpService';

const { signIn } = setUpService();

const CORPORATE = '/main/subscriptions/corporate';
/**
 * The body for each step. The keys are also the last part of the step's path.
 */
const STEPS = { activate: { partnerId: 'fabio@exemplo.com.br' }, acceptTerms: { acceptTerms: true } };

// With no steps the plan must be active straight from the first answer. The code in small letters
// must work like one in capitals.
test.each([
  ['EMPRESA10', []],
  ['empresa20', ['activate']],
  ['EMPRESA30', ['activate', 'acceptTerms']],
  ['EMPRESA40', ['acceptTerms']],
] as const)('%s is active after the last of %j and not before', async (signUpCode, steps) => {
  const fabio = await signIn('fabio');
  let { body } = await fabio.post(CORPORATE, { signUpCode });
  // The plan is checked before each step too, so one that becomes active too early fails.
  // EMPRESA30 must be incomplete twice, then active.
  for (const step of steps) {
    expect(body).toMatchObject({ status: 'incomplete', active: false });
    ({ body } = await fabio.post(`${CORPORATE}/${body.id}/${step}`, STEPS[step]));
  }
  expect(body).toMatchObject({ status: 'active', active: true });
});

// The last case sends Carla's own address, so it is the plan's id that gets her refused.
test.each([
  ['an unknown code', CORPORATE, { signUpCode: 'OUTRA' }, 'CorporatePlanNotFound'],
  ['a plan she has', CORPORATE, { signUpCode: 'EMPRESA20' }, 'CorporateSubscriptionAlreadyAdded'],
  [
    'the e-mail of a colleague',
    `${CORPORATE}/2/activate`,
    { partnerId: 'bruno@exemplo.com.br' },
    'CorporateSubscriptionCodeUsed',
  ],
  [
    'an outside e-mail',
    `${CORPORATE}/2/activate`,
    { partnerId: 'carla@example.org' },
    'CorporateSubscriptionPartnerNotFound',
  ],
  ['the plan of a colleague', `${CORPORATE}/1/activate`, { partnerId: 'carla@exemplo.com.br' }, 'SubscriptionNotFound'],
])('Carla is refused %s', async (_case, path, body, message) => {
  expect((await (await signIn('carla')).post(path, body)).body).toMatchObject({
    message,
    messageI18n: expect.any(String),
  });
});

// `toMatchObject` compares the length of arrays, so `[]` demands an empty list.
test.each([
  ['bruno', '?active=true', [{ status: 'active' }]],
  ['carla', '?active=true', []],
  ['carla', '?active=true&listAll=true', [{ status: 'incomplete' }]],
  ['diego', '?active=false', [{ status: 'incomplete', acceptedTermsAt: null }]],
  ['ana', '', []],
])('the company plans of %s for "%s"', async (user, query, corporate) => {
  expect((await (await signIn(user)).get(`/main/subscriptions${query}`)).body).toMatchObject({
    corporate,
    subscriptions: [],
  });
});

test('a periodic plan is cancelled, reactivated and downgraded', async () => {
  const gabriela = await signIn('gabriela');
  // Reads the plan anew on each call, because the routes change it in between.
  const held = async () => (await gabriela.get('/main/subscriptions')).body.subscriptions[0];
  const path = `/main/subscriptions/${(await held()).id}`;
  await gabriela.delete(`${path}/cancel`);
  // A cancelled plan stays active; only `canceledAt` shows the cancellation.
  expect(await held()).toMatchObject({ status: 'active', canceledAt: expect.any(String) });
  await gabriela.post(`${path}/reactivate`);
  await gabriela.delete(`${path}/cancel?downgradeTo=quinzenal`);
  expect(await held()).toMatchObject({ status: 'active', canceledAt: null, planId: 'quinzenal' });
});
