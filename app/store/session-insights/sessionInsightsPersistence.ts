import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { SessionInsightsState } from './sessionInsightsReducer';

export const sessionInsightsPersistence: SlicePersistence<SessionInsightsState> = {
  key: 'sessioninsights',
  version: 1,
  whitelist: ['data'],
  fits: is.record(),
};
