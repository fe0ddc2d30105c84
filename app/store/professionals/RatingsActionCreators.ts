import type { RatingsPage } from 'app/services/professionals/RatingsPage';
import { ProfessionalActions } from './ProfessionalActions';

export const RatingsActionCreators = {
  request: (skip: number) => ({ type: ProfessionalActions.FIND_RATINGS_FOR_PROFESSIONAL_REQUEST, payload: { skip } }),
  success: (skip: number, data: RatingsPage) => ({
    type: ProfessionalActions.FIND_RATINGS_FOR_PROFESSIONAL_SUCCESS,
    payload: { skip, data },
  }),
  failure: (skip: number, error: unknown) => ({
    type: ProfessionalActions.FIND_RATINGS_FOR_PROFESSIONAL_FAILURE,
    payload: { skip },
    error,
  }),
};
