import { device } from 'app/platform/device';
import { os } from 'app/platform/os';

const isIos = os.name === 'ios';

export const IS_IPHONE_WITH_NOTCH = isIos && device.hasNotch;
export const IS_IPHONE_WITH_DYNAMIC_ISLAND = isIos && device.hasDynamicIsland;
export const IS_IPAD = isIos && device.isTablet;

/** Only Android reports its height; the other figures are for iPhones. */
export const STATUS_BAR_HEIGHT = device.statusBarHeight || (IS_IPHONE_WITH_NOTCH ? 32 : 20);
/** Means something on Android only. */
export const IS_ANDROID_WITH_NOTCH = STATUS_BAR_HEIGHT > 24;
