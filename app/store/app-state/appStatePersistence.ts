import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { AppState } from './appStateReducer';

export const appStatePersistence: SlicePersistence<AppState> = {
  key: 'appstate',
  version: 1,
  blacklist: ['appReady', 'isNewUser'],
  fits: is.partial({
    firstRun: is.boolean,
    firstRunAfterUpdate: is.boolean,
    showBadgeDiaryAnalysis: is.boolean,
    installVersion: is.optional(is.text),
    currentVersion: is.optional(is.text),
    updatedFromVersion: is.optional(is.text),
  }),
};
