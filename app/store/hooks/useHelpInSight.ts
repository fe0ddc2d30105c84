import { helpInSight } from 'app/store/helpInSight';
import { useEffect } from 'react';

/**
 * For pages with crisis numbers or unsent text: while one is mounted, an expired session signs nobody out. A page
 * without unsent text passes whether it is in front: covered by other screens, it would keep an expired session going.
 */
export function useHelpInSight(isInSight = true): void {
  useEffect(() => (isInSight ? helpInSight.hold() : undefined), [isInSight]);
}
