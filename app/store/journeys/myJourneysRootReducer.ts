import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { JourneyDimension } from 'app/services/journeys/MyJourney';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { shallowEqual } from 'react-redux';
import type { CompletionById, JourneysState, LoadedJourney } from './JourneysState';
import { formatDimensionCompletion, formatDimensionsProgress } from './journeyProgress';
import { MyJourneyActions } from './MyJourneyActions';
import type { MyJourneyCreator } from './MyJourneyCreator';
import { normalizeJourneyEntities } from './normalizeJourneyEntities';

const initialState: JourneysState = {
  loading: true,
  error: false,
  refreshing: false,
  entities: normalizeJourneyEntities(),
};

export const myJourneysRootReducer = createReducer<JourneysState, ActionOf<typeof MyJourneyCreator>>(initialState, {
  [MyJourneyActions.REQUEST_JOURNEY]: (state) => ({ ...state, loading: true }),
  [MyJourneyActions.SUCCESS_REQUEST_JOURNEY]: (state, { payload }) => ({
    ...showJourney(state, payload),
    loading: false,
    error: false,
  }),
  [MyJourneyActions.FAILURE_REQUEST_JOURNEY]: (state) => ({ ...state, loading: false, error: true }),
  [MyJourneyActions.REFRESHING_JOURNEY]: (state) => ({ ...state, refreshing: true }),
  [MyJourneyActions.SUCCESS_REFRESHING_JOURNEY]: (state, { payload }) => ({
    ...showJourney(state, payload),
    refreshing: false,
  }),
  [MyJourneyActions.FAILURE_REFRESHING_JOURNEY]: (state) => ({ ...state, refreshing: false }),
  [MyJourneyActions.UPDATE_COMPLETION_DIMENSIONS]: (state, { payload }) =>
    updateProgress(state, payload.completionById, payload.contentId),
  [MyJourneyActions.SET_DIMENSION_UNLOCKED]: (state, { payload }) => unlock(state, payload.dimensionId),
  [MyJourneyActions.CAN_ANSWER_COORDINATED_CARE_JOURNEY]: (state, { payload }) => ({ ...state, ...payload }),
  [MyJourneyActions.CLEAN_DATA_RESULT]: (state) => ({ ...state, ...initialState }),
  [MyJourneyActions.RESET]: () => initialState,
});

function showJourney(state: JourneysState, loaded: LoadedJourney): JourneysState {
  return { ...state, ...loaded, entities: normalizeJourneyEntities(loaded.journey?.dimensions ?? []) };
}

function putDimension(state: JourneysState, dimension: JourneyDimension): JourneysState {
  const dimensions = new Map(state.entities.dimensions).set(dimension.id, dimension);
  return { ...state, entities: { ...state.entities, dimensions } };
}

/** Comes five times a second while a content plays, and mostly changes no count: then the state stays as it is. */
function updateProgress(state: JourneysState, completionById: CompletionById, contentId = 0): JourneysState {
  const { journey, entities } = state;
  if (!journey) return state;
  const isHeld = (dimension: JourneyDimension) => shallowEqual(dimension, entities.dimensions.get(dimension.id));

  if (entities.contents.has(contentId)) {
    // One content may belong to several dimensions.
    const isPlaying = ({ id, contents }: LibraryContent): boolean =>
      id === contentId || Boolean(contents?.some(isPlaying));
    return [...entities.dimensions.values()]
      .filter(({ contents }) => contents?.some(isPlaying))
      .map((dimension) => formatDimensionCompletion(dimension, completionById))
      .filter((dimension) => !isHeld(dimension))
      .reduce(putDimension, state);
  }

  const dimensions = formatDimensionsProgress(journey.dimensions, completionById) ?? [];
  const isUnchanged = dimensions.every(
    (dimension, index) => isHeld(dimension) && shallowEqual(dimension, journey.dimensions?.[index]),
  );
  return isUnchanged ? state : showJourney(state, { journey: { ...journey, dimensions } });
}

function unlock(state: JourneysState, id: number): JourneysState {
  const { journey } = state;
  const locked = state.entities.dimensions.get(id);
  if (!journey || !locked) return state;
  // Unlock it in `journey` too: `updateProgress` may build all dimensions from there, and would lock it again.
  const dimensions = journey.dimensions?.map((dimension) =>
    dimension.id === id ? { ...dimension, isBlocked: false } : dimension,
  );
  return putDimension({ ...state, journey: { ...journey, dimensions } }, { ...locked, isBlocked: false });
}
