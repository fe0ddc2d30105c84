import type { Identifier } from 'app/services/Identifier';

interface PendingRemoval {
  /** The relationship's id. */
  id: Identifier;
  isSameUser: () => boolean;
  undo: () => void;
}

/** Removals that can still be undone, by professional: hidden on the phone, while the server knows nothing of them. */
export const pendingRemovals = new Map<Identifier, PendingRemoval>();
