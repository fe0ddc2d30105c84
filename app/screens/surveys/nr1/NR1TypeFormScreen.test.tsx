import { screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { NR1Routes } from 'app/navigation/routes/surveys';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, press, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';

const CAN_ANSWER = '/nr1/can-answer';

beforeEach(async () => {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());
});

test.each([
  ['a failure', { status: 500 }],
  ['an answer that says nothing', { json: {} }],
])("after %s and a retry, the form stands under the service's name for it", async (_case, answer) => {
  fakeHttp.once('GET', CAN_ANSWER, answer);
  await perform(() => NavigationService.navigate(NR1Routes.Survey));
  fakeHttp.on('GET', CAN_ANSWER, { json: { canAnswer: true, formName: 'Pesquisa da Horizonte' } });
  await press('Tentar de novo');
  expect(screen.getByText('Pesquisa da Horizonte')).toBeOnTheScreen();
});

test.each([
  ['over the tabs', () => NavigationService.navigate(NR1Routes.Survey)],
  ['as the only screen', () => NavigationService.reset({ index: 0, routes: [{ name: NR1Routes.Survey }] })],
])('opened %s, it sends home somebody who may not answer', async (_case, open) => {
  fakeHttp.on('GET', CAN_ANSWER, { json: { canAnswer: false } });
  await perform(open);
  await settle(2000);
  expect(fakeHttp.requests('GET', CAN_ANSWER)).toHaveLength(1);
  expect(currentRoute()).toMatchObject({ route: 'DASHBOARD_HOME' });
});
