import { STATUS_BAR_HEIGHT } from 'mobile-ui/legacy/deviceValues';
import { APP_BAR_HEIGHT } from './APP_BAR_HEIGHT';

/** The room that a bar takes with the status bar, for screens whose bar floats over their content. */
export const NAV_BAR_SIZE = STATUS_BAR_HEIGHT + APP_BAR_HEIGHT;
