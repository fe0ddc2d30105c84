import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import type { Professional } from 'app/services/professionals/Professional';
import type { ProfessionalRating, RatingsPage } from 'app/services/professionals/RatingsPage';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { LOG_OUT_CLEANUP_SUCCESS, type SignedOut } from 'app/store/signedOut';
import type { AvailabilitiesActionCreators } from './AvailabilitiesActionCreators';
import type { ProfessionalActionCreators } from './ProfessionalActionCreators';
import type { RatingsActionCreators } from './RatingsActionCreators';

interface Loaded<Data> {
  data?: Data;
  isLoading: boolean;
  error?: unknown;
}

interface Resource extends Loaded<Professional> {
  /** The free times of the range asked for last, and the first one after it. */
  availabilitySlots: Loaded<AvailabilitySlot[]> & { nextSlot?: AvailabilitySlot };
  /** One page of ratings. */
  ratings: Loaded<ProfessionalRating[]> &
    Omit<RatingsPage, 'ratings' | 'total'> & { limit: number; skip: number; total?: number };
}

interface ProfessionalsState {
  /** The one professional whose profile is open. */
  resource: Resource;
}

type Handled =
  | ActionOf<typeof ProfessionalActionCreators | typeof AvailabilitiesActionCreators | typeof RatingsActionCreators>
  | SignedOut;

const initialState: ProfessionalsState = {
  resource: {
    isLoading: false,
    availabilitySlots: { isLoading: false },
    ratings: {
      isLoading: false,
      error: null,
      limit: 30,
      skip: 0,
      canSaveOrUpdate: false,
      buttonCta: '',
      actualClientRating: { comment: '', value: 0 },
    },
  },
};

const change = ({ resource }: ProfessionalsState, fields: Partial<Resource>) => ({
  resource: { ...resource, ...fields },
});

const changeSlots = (state: ProfessionalsState, fields: Partial<Resource['availabilitySlots']>) =>
  change(state, { availabilitySlots: { ...state.resource.availabilitySlots, ...fields } });

const changeRatings = (state: ProfessionalsState, fields: Partial<Resource['ratings']>) =>
  change(state, { ratings: { ...state.resource.ratings, ...fields } });

export const professionalRootReducer = createReducer<ProfessionalsState, Handled>(initialState, {
  FIND_PROFESSIONAL_REQUEST: (state) => change(state, { isLoading: true }),
  FIND_PROFESSIONAL_SUCCESS: (state, { payload }) => {
    const held = state.resource.data;
    // The former professional's free times must not be booked under the new name.
    const isSomebodyElse = held !== undefined && held.id !== payload.id;
    return change(isSomebodyElse ? initialState : state, { data: payload, isLoading: false, error: undefined });
  },
  FIND_PROFESSIONAL_FAILURE: (state, { error }) => change(state, { isLoading: false, error }),

  FIND_AVAILABILITY_SLOTS_FOR_PROFESSIONAL_REQUEST: (state) => changeSlots(state, { isLoading: true }),
  FIND_AVAILABILITY_SLOTS_FOR_PROFESSIONAL_SUCCESS: (state, { payload: { availabilitySlots, nextSlot } }) =>
    change(state, { availabilitySlots: { data: availabilitySlots, nextSlot, isLoading: false } }),
  FIND_AVAILABILITY_SLOTS_FOR_PROFESSIONAL_FAILURE: (state, { error }) =>
    changeSlots(state, { isLoading: false, error }),

  FIND_RATINGS_FOR_PROFESSIONAL_REQUEST: (state, { payload }) => changeRatings(state, { ...payload, isLoading: true }),
  FIND_RATINGS_FOR_PROFESSIONAL_SUCCESS: (state, { payload }) => {
    const { ratings, total, buttonCta, canSaveOrUpdate, actualClientRating } = payload.data;
    const page = { data: ratings, skip: payload.skip, total, buttonCta, canSaveOrUpdate, actualClientRating };
    return changeRatings(state, { ...page, isLoading: false, error: null });
  },
  FIND_RATINGS_FOR_PROFESSIONAL_FAILURE: (state, { payload, error }) =>
    changeRatings(state, { ...payload, isLoading: false, error }),

  [LOG_OUT_CLEANUP_SUCCESS]: () => initialState,
});
