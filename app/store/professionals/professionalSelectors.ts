import type { RootState } from 'app/store/RootState';

/** The professional loaded last, by any screen. A screen that is about one professional uses `useShownProfessional`. */
export const professionalResourceSelector = (state: RootState) => state.professionals.resource;
