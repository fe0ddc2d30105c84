import { IS_IPHONE_WITH_NOTCH } from 'mobile-ui/legacy/deviceValues';

export const APP_BAR_HEIGHT = IS_IPHONE_WITH_NOTCH ? 66 : 56;
