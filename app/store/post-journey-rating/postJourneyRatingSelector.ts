import type { RootState } from 'app/store/RootState';

export const postJourneyRatingSelector = (state: RootState) => state.postJourneyRating;
