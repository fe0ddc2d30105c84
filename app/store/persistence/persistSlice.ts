import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import type { Reducer } from 'redux';
import { FLUSH, type PersistConfig, type PersistedState, persistReducer } from 'redux-persist';
import { readStoredSlice } from './readStoredSlice';
import type { SlicePersistence } from './SlicePersistence';
import { unreadRecords } from './unreadRecords';

const STAGE_DEFERRED = { type: 'persist/STAGE_DEFERRED' };

/** The slice's reducer, with its state written to the storage and read back at start. */
export function persistSlice<State extends object>(
  persistence: SlicePersistence<State>,
  reducer: Reducer<State>,
): Reducer<State> {
  // redux-persist looks for changed fields only when the reducer returns a new object.
  const staging: Reducer<State> = (state, action) =>
    state && action === STAGE_DEFERRED ? { ...state } : reducer(state, action);
  const persisted = persistReducer(toConfig(persistence), staging) as Reducer<State>;

  const { deferral } = persistence;
  if (!deferral) return persisted;
  return (state, action) => {
    if (deferral.of.includes(action.type)) return reducer(state, action);
    if (action.type === FLUSH || deferral.until.includes(action.type)) persisted(state, STAGE_DEFERRED);
    return persisted(state, action);
  };
}

const write = async (key: string, text: string) => (unreadRecords.has(key) ? undefined : storage.set(key, text));

function toConfig<State>(persistence: SlicePersistence<State>): PersistConfig<State> {
  const { key, version, whitelist, blacklist, transforms } = persistence;
  const save = <Field extends keyof State>(value: State[Field], field: Field) => transforms?.[field]?.(value) ?? value;
  return {
    key,
    version,
    whitelist,
    blacklist,
    // With a time limit, a storage that answers late would count as empty and be overwritten.
    timeout: 0,
    storage: { getItem: storage.get, setItem: write, removeItem: storage.remove },
    transforms: [{ in: save, out: (value) => value }],
    getStoredState: () => readStoredSlice(persistence) as Promise<PersistedState>,
    writeFailHandler: (error) => LoggerService.error(error, { scope: 'persistSlice', key }),
  };
}
