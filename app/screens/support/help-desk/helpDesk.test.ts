import { pushToken } from 'app/platform/pushToken';
import { quietLogger } from 'testing/quietLogger';
import { gatherDiagnostics } from './gatherDiagnostics';
import { reportText, shownRows } from './report';

jest.mock('app/platform/deviceFacts', () => ({
  deviceFacts: { BRAND: () => 'Acme', MODEL: () => Promise.reject(new Error('denied')) },
}));

test.each([
  [true, 4, false],
  [false, 5, true],
])('in production: %s, the report has %d blocks', (isProduction, blocks, hasToken) => {
  const facts = { isProduction, permission: 'Ativa', deviceInfo: '\nMarca: Acme', deviceToken: 'secret' };
  expect(reportText(facts).split(`\n\n${'-'.repeat(53)}\n\n`)).toHaveLength(blocks);
  expect(reportText(facts).includes('secret')).toBe(hasToken);
  expect(shownRows(facts).flat().includes('secret')).toBe(hasToken);
});

test('a value that cannot be read, or not in time, is missing from the report, and the others are there', async () => {
  jest.useFakeTimers();
  quietLogger();
  jest.spyOn(pushToken, 'get').mockReturnValue(new Promise(() => {}));
  const gathering = gatherDiagnostics();
  await jest.advanceTimersByTimeAsync(5000);

  const { deviceInfo, deviceToken, hasProfileToken } = await gathering;
  expect({ deviceToken, hasProfileToken }).toEqual({ deviceToken: undefined, hasProfileToken: 'no' });
  expect(deviceInfo).toMatch(/Marca: Acme[\s\S]*Modelo: —/);
});
