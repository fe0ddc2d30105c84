import { helpInSight } from 'app/store/helpInSight';
import { useEffect } from 'react';

/**
 * For whatever names the help lines or may do so: a result, a form, a conversation. No refused session takes it away,
 * nor what somebody is writing there.
 */
export function useHelpInSight(isOpen = true): void {
  useEffect(() => (isOpen ? helpInSight.hold() : undefined), [isOpen]);
}
