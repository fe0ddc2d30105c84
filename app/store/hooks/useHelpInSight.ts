import { helpInSight } from 'app/store/helpInSight';
import { useEffect } from 'react';

/**
 * For whatever names the help lines or may do so: a result, a form, a conversation. No refused session takes it away,
 * nor what somebody is writing there. A page under which nothing would be lost says whether it is in front; without
 * that it would hold a lost session for as long as the rest of the app lies over it.
 */
export function useHelpInSight(isInSight = true): void {
  useEffect(() => (isInSight ? helpInSight.hold() : undefined), [isInSight]);
}
