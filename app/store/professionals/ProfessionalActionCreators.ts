import type { Professional } from 'app/services/professionals/Professional';
import { asyncActions } from 'app/store/asyncActions';

export const ProfessionalActionCreators = asyncActions(
  'FIND_PROFESSIONAL',
  (professional: Professional) => professional,
);
