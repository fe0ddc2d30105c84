import type { JourneysListCard } from './JourneyCard';
import { readCards, readOmviJourney, readTabs } from './readJourneyReplies';

const START = '2030-03-05T18:00:00';
const card: JourneysListCard = { body: { type: 'widget', widget: { type: 'APPOINTMENT', data: { startsAt: START } } } };

test.each([
  ['of a card of the list', () => readCards([card])],
  ['of a card in a tab', () => readTabs({ tabs: [{ key: 'home', title: '', sections: [{ cards: [card] }] }] })],
  [
    'of a past one',
    () =>
      readOmviJourney({
        id: 1,
        session: { completed: false, total: 1, history: [{ id: 1, startsAt: START, status: '' }] },
      }),
  ],
])('the start of a session has a zone: %s', (_case, read) => {
  expect(JSON.stringify(read())).toContain(`"startsAt":"${START}Z"`);
});
