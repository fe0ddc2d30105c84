import { fireEvent, screen } from '@testing-library/react-native';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import type { JourneyUserProgress } from 'app/services/journeys/CareJourney';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { JourneyBuildingProcessCard } from './JourneyBuildingProcessCard';
import { JourneyBuildingProcessDataFactory } from './JourneyBuildingProcessDataFactory';

const answered = { screening: { answered: true, subscriptionId: '6' } };
const held = { ...answered, screeningSession: { id: 7, status: 'COMPLETED' } };

function show(progress?: JourneyUserProgress) {
  const data = new JourneyBuildingProcessDataFactory().setJourneyProgress(progress).build();
  const titleOverrides = { COMPLETE_SCREENING_SESSION: 'Até já{{name}}' };
  return renderWithApp(<JourneyBuildingProcessCard data={data} titleOverrides={titleOverrides} contextFrom="here" />);
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test.each([
  ['nothing done', {}, 0, 'Responder questionário', false],
  ['a session without an id', { ...answered, screeningSession: {} }, 1, 'Agendar sessão', false],
  ['the journey is still being prepared', held, 3, 'Começar jornada', true],
  ['the journey is ready', { ...held, journey: { id: 1 } }, 3, 'Começar jornada', false],
  ['it has started', { ...held, journey: { id: 1, startDate: '2030-01-01' } }, 4, 'Ver minha jornada', false],
  ['no progress at all', undefined, 4, 'Ver minha jornada', false],
])('the steps done and the button of the card: %s', async (_case, progress, done, name, disabled) => {
  await show(progress);
  expect(screen.getByLabelText(`Etapas concluídas: ${done} de 4`)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name, disabled })).toBeOnTheScreen();
  expect(screen.queryAllByText(/Estamos preparando/)).toHaveLength(disabled ? 1 : 0);
});

test('the button leads into the session once that is near', async () => {
  const openLink = jest.spyOn(DeepLinkService, 'openDeepLink').mockResolvedValue(true);
  const day = new Date(Date.now() + 15.5 * 60_000).toISOString();
  await show({ ...answered, screeningSession: { id: 7, day, status: 'BOOKED' } });
  expect(screen.getByText('Até já')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ver minhas sessões' })).toBeOnTheScreen();

  await settle(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Entrar na sessão' }));
  expect(openLink).toHaveBeenCalledWith('velmori://session/7?from=here');
});
