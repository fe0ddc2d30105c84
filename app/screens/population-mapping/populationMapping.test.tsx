import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { PopulationMappingRoutes } from 'app/navigation/routes/population-mapping';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { trustedFormAddress } from './trustedFormAddress';

const helpLine = () => screen.queryByRole('button', { name: 'Ligar para o CVV: 188' });

async function openResult(lastResult: object) {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());
  fakeHttp.on('GET', '/last-result', { json: lastResult });
  const { Main, SurveyResult } = PopulationMappingRoutes;
  await act(async () => NavigationService.navigateNested(Main, SurveyResult, { responseId: 'r1' }));
}

test("an earlier check-up's level is never shown, and a failed screening check leads to the search", async () => {
  await openResult({ result: 'SRQ20_HIGH', typeformEventId: 'earlier' });
  await settle(20_000);
  expect(fakeHttp.requests('GET', '/last-result')).toHaveLength(4);
  expect(helpLine()).toBeOnTheScreen();

  fakeHttp.on('GET', '/last-result', { json: { result: 'SRQ20_MEDIUM', typeformEventId: 'r1' } });
  fireEvent.press(screen.getByRole('button', { name: 'Tentar de novo' }));
  await settle(100);
  expect(helpLine()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Encontrar profissional' }));
  await settle(100);
  expect(currentRoute()).toMatchObject({ route: 'SearchProfessional' });
});

test('the highest level offers help at one tap, and does not wait long for the screening check', async () => {
  fakeHttp.hold('GET', '/screenings/can-answer');
  await openResult({ result: 'SRQ20_HIGH', typeformEventId: 'r1' });
  await settle(6000);
  expect(screen.getByText('Você merece apoio agora')).toBeOnTheScreen();
  expect(helpLine()).toBeOnTheScreen();
});

test.each([
  ['SRQ20_HIGH', 'Você merece apoio agora'],
  ['SRQ20_NEW', 'Recebemos suas respostas'],
])('%s keeps the help lines, and reloads the plans only when its page is left', async (result, title) => {
  await openResult({ result, typeformEventId: 'r1' });
  const plans = () => fakeHttp.requests('GET', '/subscriptions').length;
  const before = plans();
  await settle(6000);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(helpLine()).toBeOnTheScreen();
  expect(plans()).toBe(before);

  await act(async () => NavigationService.goBack());
  await settle(1000);
  expect(plans()).toBe(before + 1);
});

test("a link cannot send the user's ids to another site", async () => {
  jest.useFakeTimers();
  await renderNavigation(await signInForRequests());
  const { Main, Survey } = PopulationMappingRoutes;
  await act(async () => NavigationService.navigateNested(Main, Survey, { customURL: 'https://outro.example/' }));
  await settle(1000);
  expect(screen.getByTestId('SurveysScreen-typeform').props.source.baseUrl).toContain('/forms/population-mapping');
});

test.each([
  ['https://forms.example/other', true],
  ['http://forms.example/other', false],
  ['https://forms.example.evil.example/', false],
  ['https://forms.example:1@evil.example/', false],
  ['javascript:alert(1)', false],
])('the address %s may replace the form: %s', (address, isTrusted) => {
  const surveys = { checkUp: { url: 'https://forms.example/check-up' }, open: { url: '' } };
  expect(trustedFormAddress(address, surveys)).toBe(isTrusted ? address : undefined);
});
