import type { CatalogEntry } from 'app/services/catalogs/CatalogEntry';
import { createReducer } from 'app/store/createReducer';
import type { Reducer } from 'redux';
import type { CatalogState } from './CatalogState';

export type CatalogName = 'specialties' | 'complaints' | 'languages' | 'ethnicities';

interface CatalogAction {
  type: string;
  payload?: Partial<Record<CatalogName, CatalogEntry[]>>;
  error?: unknown;
}

const initialState: CatalogState = { isLoading: false };

/** For "languages": answers GET_LANGUAGES_REQUEST, _SUCCESS (with the payload's `languages`) and _FAILURE. */
export function createCatalogReducer(name: CatalogName): Reducer<CatalogState> {
  const operation = `GET_${name.toUpperCase()}`;
  return createReducer<CatalogState, CatalogAction>(initialState, {
    [`${operation}_REQUEST`]: (state) => ({ ...state, isLoading: true }),
    [`${operation}_SUCCESS`]: (_state, { payload }) => ({ isLoading: false, data: payload?.[name] }),
    [`${operation}_FAILURE`]: (state, { error }) => ({ ...state, isLoading: false, error }),
  });
}
