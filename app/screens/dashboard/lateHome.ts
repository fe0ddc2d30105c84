import { HomeTips } from './HomeTips';
import { WidgetList } from './WidgetList';

/** What the home takes from the late part: all but its frame, its greeting and its load. */
export const lateHome = { HomeTips, WidgetList };
