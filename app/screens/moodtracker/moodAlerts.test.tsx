import { screen } from '@testing-library/react-native';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { currentRoute } from 'app/navigation/currentRoute';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { REASONS_SCREEN } from 'app/navigation/routes/moodtracker';
import { AppointmentsApi } from 'app/services/appointments/AppointmentsApi';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { MoodTrackerDiaryActionCreators } from 'app/store/mood-tracker-diary/MoodTrackerDiaryActionCreators';
import { SESSION_USER_CHANGED } from 'app/store/sessionUserChanged';
import { delay } from 'app/utils/delay';
import { aSubscription } from 'testing/aSubscription';
import { OnlyScreen } from 'testing/OnlyScreen';
import { quietLogger } from 'testing/quietLogger';
import { perform } from 'testing/renderNavigation';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { useWeeklyAnalysisModal } from './analysis/useWeeklyAnalysisModal';
import { useMoodtrackerLoops } from './recommendation/useMoodtrackerLoops';
import { useRecommendationByReasons } from './recommendation/useRecommendationByReasons';

const SAD = { id: 7, taxonomyId: 'emotion:sad', name: 'Tristeza', icon: '' };
const OFFER = /^Conversar pode ajudar/;
const INVITATION = /^Sua análise da semana/;

function useAlerts() {
  useMoodtrackerLoops();
  return { ...useActionAlert(), ...useRecommendationByReasons(), ...useWeeklyAnalysisModal() };
}

let alerts: ReturnType<typeof useAlerts>;

function Probe() {
  alerts = useAlerts();
  return null;
}

const offer = () => perform(() => alerts.handleRecommendation(SAD, '[]', '[]', []));
const goHome = () => perform(() => currentRoute.set(DashboardRoutes.Home));

async function closeAlert() {
  await perform(() => alerts.hide());
  await settle(2000);
}

async function startInFlow() {
  const starting = renderWithApp(<OnlyScreen component={Probe} />, { route: REASONS_SCREEN });
  await jest.advanceTimersByTimeAsync(0);
  return starting;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2030-01-10T15:00') });
  quietLogger();
});

afterEach(() => jest.restoreAllMocks());

test('a save that was tried twice brings only one offer, even when the check before the second is slow', async () => {
  await startInFlow();
  await offer();
  jest.spyOn(AppointmentsApi, 'findAppointments').mockReturnValue(delay(5000).then(() => ({ items: [], total: 0 })));
  await offer();
  await goHome();
  await settle(2000);
  expect(screen.getByText(OFFER)).toBeTruthy();

  await closeAlert();
  await perform(() => jest.advanceTimersByTime(10_000));
  expect(screen.queryByText(OFFER)).toBeNull();
});

test('nobody is offered professionals whom their plan does not let them choose', async () => {
  const { store } = await startInFlow();
  const careTeamChooses = aSubscription({}, { coordinatedCareType: 'master' });
  await perform(() => store.dispatch(SubscriptionActionCreators.generic.list.success([careTeamChooses], [])));
  await offer();
  await goHome();
  expect(screen.queryByText(OFFER)).toBeNull();
});

test('an offer that is still waiting does not come to the next person', async () => {
  const { store } = await startInFlow();
  await offer();
  await perform(() => store.dispatch({ type: SESSION_USER_CHANGED }));
  await goHome();
  expect(screen.queryByText(OFFER)).toBeNull();
});

test('an offer whose search answers after the next person has signed in does not come', async () => {
  await startInFlow();
  const slowAnswer = delay(5000).then(() => ({ professionals: [] }));
  jest.spyOn(ProfessionalSearchService, 'findProfessionalsByReasons').mockReturnValue(slowAnswer as never);
  await offer();
  jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValue('fabio');
  await goHome();
  await settle(2000);
  expect(screen.queryByText(OFFER)).toBeNull();
});

test('the invitation to the analysis waits until the offer has been closed', async () => {
  const { store } = await startInFlow();
  for (const day of ['2030-01-09T12:00', '2030-01-10T12:00']) {
    const record = { id: day, emotion: SAD, reasons: [], createdDate: day, targetDate: day };
    await perform(() => store.dispatch(MoodTrackerDiaryActionCreators.add(record)));
  }
  await offer();
  await goHome();
  await perform(() => alerts.openWeeklyModal());
  expect(screen.getByText(OFFER)).toBeTruthy();
  expect(screen.queryByText(INVITATION)).toBeNull();

  await closeAlert();
  expect(screen.getByText(INVITATION)).toBeTruthy();
});
