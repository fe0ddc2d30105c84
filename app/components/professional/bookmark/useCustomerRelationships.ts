import type { CustomerRelationship, CustomerRelationshipNature } from 'app/services/customer/CustomerRelationship';
import type { Identifier } from 'app/services/Identifier';
import { askForSession } from 'app/services/session/askForSession';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { customerRelationshipSelector } from 'app/store/customer-relationships/customerRelationshipSelector';
import { RelationshipThunks } from 'app/store/customer-relationships/RelationshipThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useMemo } from 'react';

export interface RelationshipOptions {
  onlyActive?: boolean;
  /** Loads the relationships when the hook mounts, and again for each user who signs in. Visitors have none. */
  autoFetch?: boolean;
}

const NONE: CustomerRelationship[] = [];

/** The user's relationships of one nature. `create` and `remove` reject with the text of their failure. */
export function useCustomerRelationships(
  nature: CustomerRelationshipNature,
  { onlyActive = true, autoFetch = false }: RelationshipOptions = {},
) {
  const dispatch = useAppDispatch();
  const selector = useMemo(() => customerRelationshipSelector(nature, onlyActive), [nature, onlyActive]);
  const { data = NONE, isLoading, isFirstTime, error } = useAppSelector(selector);
  const userId = useAppSelector((state) => currentUserSelector(state)?.userId);

  useEffect(() => {
    if (autoFetch && userId) void askForSession(() => dispatch(RelationshipThunks.getAll()));
  }, [autoFetch, userId, dispatch]);

  return {
    // After a sign-out the store keeps the relationships, in case the same person returns.
    data: userId ? data : NONE,
    isLoading,
    isFirstTime,
    error,
    fetch: async () => (userId ? dispatch(RelationshipThunks.getAll()) : undefined),
    create: (targetUserId: Identifier, shown: CustomerRelationship['data'], onCreated?: () => void) =>
      new Promise<void>((resolve, reject) => {
        dispatch(RelationshipThunks.create(targetUserId, shown, nature, onCreated, reject)).then(resolve);
      }),
    remove: (id: Identifier) =>
      new Promise<void>((resolve, reject) => {
        dispatch(RelationshipThunks.remove(id, nature, undefined, reject)).then(resolve);
      }),
  };
}
