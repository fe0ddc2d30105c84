/*
 * Describes how the relationship slice is stored: without `isLoading` and `error`, while `fits`
 * asks for an `id` in each listed record.
 */
import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { CustomerRelationshipState } from './customerRelationshipRootReducer';

export const customerRelationshipPersistence: SlicePersistence<CustomerRelationshipState> = {
  key: 'customer_relationship',
  version: 1,
  blacklist: ['isLoading', 'error'],
  fits: is.partial({ data: is.optional(is.mapOf(is.listOf(is.record({ id: is.id })))), isFirstTime: is.boolean }),
};
