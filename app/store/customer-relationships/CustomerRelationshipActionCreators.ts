/*
 * Builds the plain actions that `RelationshipThunks` dispatches and
 * `customerRelationshipRootReducer` applies. The reducer derives its payload types from these
 * functions, so a payload that changes shape here needs a matching change in its handler there.
 */
import type { CustomerRelationship, RelationshipsByNature } from 'app/services/customer/CustomerRelationship';
import type { Identifier } from 'app/services/Identifier';
import { CustomerRelationshipActions } from './CustomerRelationshipActions';

export const CustomerRelationshipActionCreators = {
  add: (payload: CustomerRelationship) => ({ type: CustomerRelationshipActions.ADD, payload }),
  remove: (id: Identifier) => ({ type: CustomerRelationshipActions.REMOVE, payload: id }),
  // An undefined payload leaves the store without lists, so `getAll` skips this action when the
  // reply has none.
  update: (payload?: RelationshipsByNature) => ({ type: CustomerRelationshipActions.UPDATE, payload }),
  override: (id: Identifier, data: Partial<CustomerRelationship>) => ({
    type: CustomerRelationshipActions.OVERRIDE,
    payload: { id, data },
  }),
  updateActive: (id: Identifier, active: boolean) => ({
    type: CustomerRelationshipActions.ACTIVE,
    payload: { id, active },
  }),
  updateLoading: (loading: boolean) => ({ type: CustomerRelationshipActions.LOADING, payload: { loading } }),
  /** The error raises the banner; its text is kept. */
  failure: (error: unknown, text: string) => ({ type: CustomerRelationshipActions.FAILURE, payload: { text }, error }),
};
