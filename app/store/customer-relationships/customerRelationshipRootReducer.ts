/*
 * Holds the user's relationships as one list per nature and works out the next state for each
 * action. A new record enters at the front through `add`, often as a temporary one; it then takes
 * the server's fields through `override`, or is dropped when a request fails. Changes by id go
 * through `changeLists`, which searches every nature, since the actions carry only the id. A
 * change of session user brings back the initial state.
 */
import type { CustomerRelationship, RelationshipsByNature } from 'app/services/customer/CustomerRelationship';
import type { Identifier } from 'app/services/Identifier';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { CustomerRelationshipActionCreators } from './CustomerRelationshipActionCreators';
import { CustomerRelationshipActions } from './CustomerRelationshipActions';

export interface CustomerRelationshipState {
  /** Each list in the order in which it is shown. */
  data?: RelationshipsByNature;
  isLoading: boolean;
  /** Still true right after the first bookmark, so that the notice about it can show. */
  isFirstTime: boolean;
  error?: string;
}

type Handled = ActionOf<typeof CustomerRelationshipActionCreators> | SessionUserChanged;

/**
 * `data` is absent rather than empty, since `getUnlessKnown` takes undefined to mean that the
 * lists must still be loaded.
 */
export const customerRelationshipInitialState: CustomerRelationshipState = { isLoading: false, isFirstTime: true };

export const customerRelationshipRootReducer = createReducer<CustomerRelationshipState, Handled>(
  customerRelationshipInitialState,
  {
    [CustomerRelationshipActions.ADD]: (state, { payload }) => add(state, payload),
    // The list may be empty again after this, so the flag is cleared here; otherwise the next
    // bookmark would count as the first.
    [CustomerRelationshipActions.REMOVE]: (state, { payload }) => ({
      ...state,
      data: changeLists(state.data, (list) => list.filter(({ id }) => id !== payload)),
      isFirstTime: false,
    }),
    // Goes through the loaded lists, not the stored ones, so records that the server does not list
    // disappear, temporary ones too. This is why a load must not overlap a save.
    [CustomerRelationshipActions.UPDATE]: (state, { payload }) => ({
      ...state,
      data: changeLists(payload, (list) => list.map((loaded) => overStored(loaded, state.data))),
      error: undefined,
    }),
    [CustomerRelationshipActions.OVERRIDE]: (state, { payload }) => override(state, payload.id, payload.data),
    // The record keeps its place in the list, so a refused removal can bring it back where it was.
    [CustomerRelationshipActions.ACTIVE]: (state, { payload }) =>
      override(state, payload.id, { active: payload.active }),
    [CustomerRelationshipActions.LOADING]: (state, { payload }) => ({ ...state, isLoading: payload.loading }),
    [CustomerRelationshipActions.FAILURE]: (state, { payload }) => ({
      ...state,
      data: changeLists(state.data, (list) => list.filter(({ isTemporary }) => !isTemporary)),
      error: payload.text,
    }),
    [SESSION_USER_CHANGED]: () => customerRelationshipInitialState,
  },
);

/**
 * Undefined lists stay undefined, so a change never makes the lists look loaded.
 */
function changeLists(
  lists: RelationshipsByNature | undefined,
  change: (list: CustomerRelationship[]) => CustomerRelationship[],
): RelationshipsByNature | undefined {
  return lists && Object.fromEntries(Object.entries(lists).map(([nature, list]) => [nature, change(list)]));
}

/**
 * A record with the same id is merged and moved to the front instead of being listed twice: adding
 * 1 to [2, 1] gives [1, 2].
 */
function add(state: CustomerRelationshipState, added: CustomerRelationship): CustomerRelationshipState {
  const list = state.data?.[added.nature] ?? [];
  const first = { ...list.find(({ id }) => id === added.id), ...added };
  return {
    ...state,
    data: { ...state.data, [added.nature]: [first, ...list.filter(({ id }) => id !== added.id)] },
    isFirstTime: state.isFirstTime && !state.data?.BOOKMARK?.length,
  };
}

/**
 * `fields` may hold a new id: a temporary record -1 overridden with { id: 5 } stays in its place
 * as 5. An id that is not found changes no record.
 */
function override(
  state: CustomerRelationshipState,
  id: Identifier,
  fields: Partial<CustomerRelationship>,
): CustomerRelationshipState {
  const data = changeLists(state.data, (list) => list.map((held) => (held.id === id ? { ...held, ...fields } : held)));
  return { ...state, data };
}

/** The app fills in names and pictures that the server's records lack; a new load must not lose them. */
function overStored(loaded: CustomerRelationship, lists?: RelationshipsByNature): CustomerRelationship {
  // Where both have a field, the loaded one wins: a stored { displayName } and a loaded { slug }
  // give a `data` with both.
  const stored = lists?.[loaded.nature]?.find(({ id }) => id === loaded.id);
  return stored ? { ...stored, ...loaded, data: { ...stored.data, ...loaded.data } } : loaded;
}
