import type { Facet, OmviResult } from 'app/services/omvi/OmviResult';
import { generateTabBarInterpolate } from 'mobile-ui/tab-view/generateTabBarInterpolate';
import { calcAnimationDimensions } from './calcAnimationDimensions';
import { knownFacetsOf } from './facetDetails';
import { convertFacetLevel, getAverageLevelText } from './facetLevels';
import { formatOmviResultResponseToAction } from './formatOmviResultResponseToAction';

test.each([
  ['burnout', ['high', 'medium', 'low']],
  ['additionToWork', ['high', 'medium', 'low']],
  ['workEnvironment', ['high', 'medium', 'low']],
  ['volumeDemandControl', ['low', 'medium', 'high']],
  ['relationshipColleaguesChief', ['low', 'medium', 'high']],
  ['an unknown facet', ['high', 'medium', 'low']],
])('the levels low, medium and high of %s are shown as %j', (facetId, shown) => {
  expect((['low', 'medium', 'high'] as const).map((level) => convertFacetLevel(facetId, level))).toEqual(shown);
});

test.each([
  ['burnout', 56.99, 60, 'menos saudável'],
  ['burnout', 56.99, 55, 'na média'],
  ['burnout', 56.99, 54, 'mais saudável'],
  ['volumeDemandControl', 68.54, 72, 'mais saudável'],
  ['volumeDemandControl', 68.54, 65, 'menos saudável'],
  ['burnout', 40, 38, 'na média'],
  ['burnout', 40, 42, 'na média'],
  ['burnout', 40, 43, 'menos saudável'],
  ['burnout', 40, undefined, 'na média'],
  ['burnout', 0, 0, 'na média'],
  ['burnout', 0, 1, 'menos saudável'],
])('%s with the average %d: a score of %s is "%s"', (facetId, average, value, words) => {
  const sentence = getAverageLevelText({ facetId, average, value, facetName: 'Exaustão' });
  expect(sentence).toContain(`Seu nível de exaustão está ${words}`);
});

const blocked = { resultBlocked: true, formToken: 'r1' };

test.each<[string, OmviResult | undefined, string | null]>([
  ['no result', undefined, null],
  ['not blocked', { formToken: 'r1', isDifferentOmviOfActiveJourney: true }, null],
  ['no journey', blocked, 'CREATE_JOURNEY'],
  [
    'another result, which counts first',
    { ...blocked, isDifferentOmviOfActiveJourney: true },
    'CREATE_OR_CONTINUE_JOURNEY_MODAL',
  ],
  ["the journey's own result", { ...blocked, hasActiveJourney: true }, 'GO_TO_ACTIVE_JOURNEY'],
  ['no form token', { resultBlocked: true, isDifferentOmviOfActiveJourney: true }, 'GO_TO_ACTIVE_JOURNEY'],
])('what follows a result: %s', (_case, result, action) => {
  expect(formatOmviResultResponseToAction(result)).toBe(action);
});

test('a facet that the app does not know is left out, and the others stay', () => {
  const known = { id: 'burnout', level: 'low' };
  const category = [null, { id: 'sleep', level: 'low' }, { id: 'workEnvironment', level: 'extreme' }, known];
  expect(knownFacetsOf({ category: category as Facet[] })).toEqual([known]);
});

test.each([
  [[100, 80, 120], { outputRange: [0, 100, 180], width: 300, paddingRight: 40 }],
  [[0, 0], { outputRange: [0, 0], paddingRight: -40 }],
  [[100], { outputRange: [0], paddingRight: 0 }],
])('the offsets of tabs of the widths %j', (widths, expected) => {
  expect(generateTabBarInterpolate([...widths.keys()], widths)).toMatchObject(expected);
});

test.each([
  ['hangs from the top of a phone', 400, { x: 200, y: 0, r: 280 }],
  ['lies above the top of a tablet', 600, { x: 300, y: -240, r: 480 }],
])('the disc %s', (_case, width, coordinates) => {
  expect(calcAnimationDimensions({ width, height: 800 }).coordinates).toEqual(coordinates);
});
