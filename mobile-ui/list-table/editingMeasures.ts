import { unit } from 'mobile-ui/grid/unit';
import { Easing } from 'react-native';

export const BUTTON_WIDTH = unit(10);
export const BUTTON_PADDING = unit(1);
/** How far beyond all its buttons a row is swiped before letting go runs the last one. */
export const COMMIT_DISTANCE = unit(5);

/** For everything that slides in when editing starts. */
export const ANIMATION_DURATION = 500;
export const ANIMATION_EASING = Easing.inOut(Easing.exp);
