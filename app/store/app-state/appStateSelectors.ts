import type { RootState } from 'app/store/RootState';

export const appStateSelector = (state: RootState) => state.appState;

export const appStateAppReadySelector = (state: RootState) => state.appState.appReady;
