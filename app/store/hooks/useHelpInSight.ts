import { helpInSight } from 'app/store/helpInSight';
import { useEffect } from 'react';

/**
 * For whatever names the help lines or may do so: a result, a form, a conversation. No refused session takes it away,
 * nor what somebody is writing there. A page without answers that would be lost passes whether it is in front, or a
 * session that is over would go on for as long as other screens lie over that page.
 */
export function useHelpInSight(isInSight = true): void {
  useEffect(() => (isInSight ? helpInSight.hold() : undefined), [isInSight]);
}
