/*
 * Reads the omvi slice, where data without a responseId counts as no result.
 */
import type { RootState } from 'app/store/RootState';

export const omviResultSelector = (state: RootState) => state.omvi;

export const omviSelectorIsHasResult = ({ omvi }: RootState) => Boolean(omvi.responseId && omvi.data);
