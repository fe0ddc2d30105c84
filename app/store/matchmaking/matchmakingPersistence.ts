import { is } from 'app/store/persistence/is';
import type { SlicePersistence, StoredFields } from 'app/store/persistence/SlicePersistence';
import type { MatchmakingState } from './MatchmakingState';

const answerFields = ['filters', 'isCompleted', 'editing'] satisfies (keyof MatchmakingState)[];

const keepAnswers = (stored: StoredFields) =>
  Object.fromEntries(answerFields.filter((field) => field in stored).map((field) => [field, stored[field]]));

export const matchmakingPersistence: SlicePersistence<MatchmakingState> = {
  key: 'matchmaking',
  version: 2,
  whitelist: answerFields,
  migrations: { 1: keepAnswers, 2: keepAnswers },
  fits: is.partial({
    filters: is.record({
      reasons: is.listOf(is.id),
      categories: is.listOf(is.record()),
      genders: is.mapOf(is.boolean),
    }),
    isCompleted: is.boolean,
    editing: is.boolean,
  }),
};
