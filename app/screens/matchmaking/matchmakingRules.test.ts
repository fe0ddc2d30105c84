import { answersToReset } from 'app/store/matchmaking/answersToReset';
import { defaultFilters } from 'app/store/matchmaking/defaultFilters';
import type { MatchmakingFilters } from 'app/store/matchmaking/MatchmakingState';
import { searchParamsOf } from './results/searchParamsOf';
import { levelAt, withWeight } from './steps/importance/importanceScale';
import { changeByTick, isCompleted } from './steps/preferences/preferenceChoices';

test.each([
  [0, undefined],
  [0.1, 0],
  [33.33, 0],
  [33.4, 1],
  [66.6, 1],
  [200 / 3, 2],
])('a slider released at %d %% gives the level %s', (place, level) => {
  expect(levelAt(place)).toBe(level);
});

test('a changed weight keeps its place, and one that was removed comes back at the end', () => {
  const weights = withWeight(withWeight([], 'AGE', 'LOW'), 'GENDER', 'LOW');
  expect(withWeight(weights, 'AGE', 'HIGH')[0]).toEqual({ id: 'AGE', value: 'HIGH' });
  expect(withWeight(withWeight(weights, 'AGE'), 'AGE', 'LOW').map(({ id }) => id)).toEqual(['GENDER', 'AGE']);
});

test('ticking the last gender also ticks "All"; ticking an unknown gender changes nothing', () => {
  const tick = (filters: MatchmakingFilters, code: string, checked = true) => ({
    ...filters,
    ...changeByTick(filters, 'GENDER', code, checked),
  });
  const six = ['F', 'TF', 'M', 'TM', 'NB', 'FG'].reduce((filters, code) => tick(filters, code), defaultFilters);
  const seven = tick(six, 'O');
  expect([six, seven, tick(seven, 'F', false)].map(({ genders }) => genders.All)).toEqual([false, true, false]);
  expect(isCompleted(seven, { id: 'GENDER', label: '', minSelected: 8 })).toBe(true);
  expect(changeByTick(six, 'GENDER', 'X', true)).toBeUndefined();
});

test.each([
  [{ reasons: ['WELL_BEING'] }, ['approach', 'typeSpecialties']],
  [{ reasons: ['WELL_BEING', 'ANXIETY'] }, []],
  [{ categories: [{ id: 'AGE', value: 'NOT_IMPORTANT' }] }, ['typeAges']],
  [{ categories: [{ id: 'AGE', value: 'IMPORTANT' }] }, []],
])('saving %j resets %j', (answers, fields) => {
  expect(Object.keys(answersToReset({ ...defaultFilters, ...answers }))).toEqual(fields);
});

test('the search gets the filter as texts, and none of the answers that it cannot use', () => {
  const params = searchParamsOf({ ...defaultFilters, reasons: ['ANXIETY'], approach: 'A', typeAges: ['young'] });
  expect(params).toMatchObject({ typeAges: '["young"]', priceValues: [10, 50], from: 'matchmaking_search' });
  expect(['reasons', 'categories', 'approach'].filter((field) => field in params)).toEqual([]);
});
