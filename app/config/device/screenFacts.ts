import { device } from 'app/platform/device';
import { os } from 'app/platform/os';

const onIos = (fact: boolean) => (os.name === 'ios' ? fact : null);

export const IS_IPHONE_WITH_NOTCH = onIos(device.hasNotch);
export const IS_IPHONE_WITH_DYNAMIC_ISLAND = onIos(device.hasDynamicIsland);
export const IS_IPAD = onIos(device.isTablet);

/** Only Android reports its height. */
export const STATUS_BAR_HEIGHT = device.statusBarHeight || (IS_IPHONE_WITH_NOTCH ? 32 : 20);
export const IS_ANDROID_WITH_NOTCH = STATUS_BAR_HEIGHT > 24;
