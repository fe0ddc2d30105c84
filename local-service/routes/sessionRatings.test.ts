import { setUpService } from 'local-service/testing/setUpService';

const { signIn, control } = setUpService();

const BASE = '/services/surveys/session';
const ANSWERS = { overall: 'good', rating: 5, firstSession: false, isComplete: true };
/** Ana's session of tomorrow. */
const SESSION = 504;

test('nobody is asked unprompted; only the person who had a session can rate it, once it is over', async () => {
  const [ana, bruno] = [await signIn('ana'), await signIn('bruno')];
  const rate = async (caller: typeof ana) => (await caller.post(`${BASE}/${SESSION}/rating`, ANSWERS)).status;
  const read = async () => (await ana.get(`${BASE}/rating/last?sessionId=${SESSION}`)).body;
  expect(await rate(ana)).toBe(422);

  await control({ command: 'moveClock', minutes: 2 * 24 * 60 });
  expect((await ana.get(`${BASE}/rating/last`)).body).toEqual({});
  expect(await read()).toMatchObject({ canRateSessionAfter15Minutes: true, completed: false, rated: false });
  expect([await rate(bruno), await rate(ana)]).toEqual([404, 200]);
  expect(await read()).toMatchObject({ completed: true, rated: true });
});
