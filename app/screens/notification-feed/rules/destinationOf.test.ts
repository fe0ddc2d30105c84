import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { aNotification } from 'testing/aNotification';
import { type Destination, destinationOf } from './destinationOf';

const rating = { link: 'velmori://journey-survey/abc', openType: { app: 'modal' }, parameters: { journeyType: 'TMC' } };
const referral = { professionalTypeRecommendation: 'nutritionist', professionalName: 'Luana', image: 'luana.svg' };

const RATING: Destination = { kind: 'journeyRating', journeyId: 'abc', journeyType: 'TMC' };
const LINK: Destination = { kind: 'link' };
const RECOMMENDATION: Destination = {
  kind: 'recommendation',
  professionalType: 'nutritionist',
  professionalName: 'Luana',
  pictureUrl: 'luana.svg',
};

test.each<[string, Partial<NotificationFeedItem>, Destination]>([
  ['a plain notification', {}, LINK],
  ['a referral wins over a rating', { ...rating, parameters: { ...rating.parameters, ...referral } }, RECOMMENDATION],
  [
    'a referral with an empty name',
    { parameters: { ...referral, professionalName: '' } },
    { ...RECOMMENDATION, professionalName: '' },
  ],
  ['a name alone is no referral', { parameters: { professionalName: 'Luana' } }, LINK],
  ['a type alone is no referral', { parameters: { professionalTypeRecommendation: 'nutritionist' } }, LINK],
  ['a rating, in any case', { ...rating, link: 'velmori://Journey-Survey/abc', openType: { app: 'Modal' } }, RATING],
  ['the journey id ends at a slash', { ...rating, link: `${rating.link}/start` }, RATING],
  ['the journey id ends at a query', { ...rating, link: `${rating.link}?x=1` }, RATING],
  ['the journey id ends at a fragment', { ...rating, link: `${rating.link}#top` }, RATING],
  ['a rating without a journey id', { ...rating, link: 'velmori://journey-survey/?x=1' }, LINK],
  ['a rating without a journey type', { ...rating, parameters: undefined }, LINK],
  ['a rating that asks for no sheet', { ...rating, openType: { app: 'deeplink' } }, LINK],
])('where a notification leads: %s', (_case, differences, destination) => {
  expect(destinationOf(aNotification(differences))).toEqual(destination);
});
