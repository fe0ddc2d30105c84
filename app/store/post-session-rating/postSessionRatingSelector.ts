import type { RootState } from 'app/store/RootState';

export const postSessionRatingSelector = (state: RootState) => state.postSessionRating;
