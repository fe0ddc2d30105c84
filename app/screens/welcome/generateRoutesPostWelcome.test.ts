import { extractCurrentRouteFromState } from 'app/navigation/extractCurrentRouteFromState';
import { NavigationService } from 'app/navigation/NavigationService';
import { createAccountStore } from 'testing/createAccountStore';
import { currentRoute, perform } from 'testing/renderNavigation';
import { renderWelcome } from 'testing/renderWelcome';
import { generateRoutesPostWelcome } from './generateRoutesPostWelcome';

const params = { withOpenedFilter: 'typeComplaints' };

test.each([
  [undefined, { route: 'DASHBOARD_HOME' }],
  ['search-professional-filter', { route: 'SearchProfessional', params }],
  ['triage-preference-contextFlow', { route: 'conciergeTriage', params }],
  [
    'journeys_main',
    { route: 'GUIDED_JOURNEY_SURVEY', params: { from: 'post_welcome', surveyId: 'guided-journey-triage-survey' } },
  ],
])('the destination %s shows %j', (route, shown) => {
  expect(extractCurrentRouteFromState(generateRoutesPostWelcome({ route, params }).payload)).toMatchObject(shown);
});

test('the navigators take the reset, and going back leads through the search to the home and no further', async () => {
  const { store } = await createAccountStore();
  jest.useFakeTimers();
  renderWelcome(store);
  const reset = generateRoutesPostWelcome({ route: 'triage-preference-contextFlow', params });
  await perform(() => NavigationService.navigator?.dispatch(reset));

  for (const route of [/^conciergeTriage/, /^SearchProfessional/]) {
    expect(currentRoute().route).toMatch(route);
    await perform(NavigationService.goBack);
  }
  expect(currentRoute().route).toMatch(/^DASHBOARD_HOME/);
  expect(NavigationService.navigator?.canGoBack()).toBe(false);
});
