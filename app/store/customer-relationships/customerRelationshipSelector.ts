import type { CustomerRelationshipNature } from 'app/services/customer/CustomerRelationship';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

/** Makes the selector of one nature's list. */
export const customerRelationshipSelector = (nature: CustomerRelationshipNature, onlyActive = false) =>
  createSelector([(state: RootState) => state.customerRelationships], ({ data, isLoading, isFirstTime, error }) => ({
    data: onlyActive ? data?.[nature]?.filter(({ active }) => active) : data?.[nature],
    isLoading,
    isFirstTime,
    error,
  }));
