import { defaultFilters } from './defaultFilters';
import { getGenderKey, getGenderValue } from './genderCodes';
import { MatchmakingActionCreator as Matchmaking } from './MatchmakingActionCreator';
import { matchmakingReducer as reduce } from './matchmakingReducer';

const answered = [
  Matchmaking.updateFilters({ reasons: ['SLEEP'] }),
  Matchmaking.setSkip(3),
  Matchmaking.professionals.success([], { required: ['gender'] }),
].reduce(reduce, reduce(undefined, Matchmaking.setFormComplete(true)));

test('resetting the form forgets the answers and the page, but it still counts as completed', () => {
  expect(answered.filters).toEqual({ ...defaultFilters, reasons: ['SLEEP'] });
  expect(reduce(answered, Matchmaking.resetForm())).toMatchObject({
    filters: defaultFilters,
    skip: 0,
    isCompleted: true,
  });
});

test('a failed page drops the shown one and keeps the offset', () => {
  const { professionals, searchFilterApplied, skip } = reduce(answered, Matchmaking.professionals.failure('down'));
  expect([professionals, searchFilterApplied, skip]).toEqual([{ isLoading: false, error: 'down' }, undefined, 3]);
});

test('gender codes and keys map to each other; anything else to an empty text', () => {
  expect([getGenderKey('NB'), getGenderKey('X'), getGenderValue('TransMale'), getGenderValue('All')]).toEqual([
    'NonBinary',
    '',
    'TM',
    '',
  ]);
});
