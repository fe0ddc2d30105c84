import { act } from '@testing-library/react-native';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { ServicePostSessionRating } from 'app/services/ratings/ServicePostSessionRating';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { useLastPostSessionRating } from './useLastPostSessionRating';
import { usePostSessionRatingAction } from './usePostSessionRatingAction';

const LAST = '/surveys/session/rating/last';
const DUE = { sessionId: 7, canRateSessionAfter15Minutes: true };

let rating: ReturnType<typeof useLastPostSessionRating> & ReturnType<typeof usePostSessionRatingAction>;

function Probe() {
  rating = { ...useLastPostSessionRating(), ...usePostSessionRatingAction() };
  return null;
}

async function start(json: object) {
  fakeHttp.on('GET', LAST, { json });
  await renderWithApp(<Probe />, { user: await signInForRequests() });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

test.each([
  ['due, and named by its room', DUE, '7', true, true],
  ['due, but another session is asked for', DUE, 8, true, false],
  ['complete', { ...DUE, completed: true }, 7, false, true],
  ['too early', { sessionId: 7 }, 7, false, false],
])('the last rating is %s', async (_case, stored, sessionId, isRequired, notFetchingData) => {
  await start(stored);
  const onRequest = jest.fn();
  EventEmitterInstance.once('PostSessionRating', onRequest);
  rating.requestOpenRatingAlert(sessionId, { trackingFrom: 'card' });

  expect(rating.requiredRating).toBe(isRequired);
  expect(onRequest).toHaveBeenCalledWith(expect.objectContaining({ sessionId, notFetchingData, trackingFrom: 'card' }));
});

test('the rating of a running call is not due, and a slower load does not replace it', async () => {
  const answerSlowly = fakeHttp.hold('GET', LAST);
  await start(DUE);
  act(() => rating.getLastSessionRating(7, 'post_session_rating'));
  await settle();
  answerSlowly({ json: { ...DUE, sessionId: 3 } });
  await settle();

  expect(rating).toMatchObject({ data: { sessionId: 7 }, requiredRating: false });
});

test.each([
  [
    { overall: 'bad', ratingReason: 'other', comment: '', rating: null, isFirstSession: true, lastStep: true },
    { overall: 'bad', comment: '', firstSession: true, badRatingReason: 'other', isComplete: true },
  ],
  [
    { overall: 'great', ratingReason: 'helpful', rating: 5, comment: null },
    { overall: 'great', rating: 5, firstSession: false, goodRatingReason: 'helpful', isComplete: false },
  ],
] as const)('the request body for %j', (sheet, body) => {
  expect(ServicePostSessionRating.formatValuesToInput(sheet)).toStrictEqual(body);
});
