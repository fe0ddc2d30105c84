import { os } from 'app/platform/os';
import { IconName } from 'mobile-ui/icons/IconName';

const isIos = () => os.name === 'ios';

/** The glyphs and sizes that are usual on iOS and on Android. */
export const navIcons = {
  get backIcon() {
    return isIos() ? IconName.LumoChevronLeft : IconName.LumoArrowLeft;
  },
  get shareIcon() {
    return isIos() ? IconName.LumoShareIOS : IconName.LumoShareAndroid;
  },
  get iconSize() {
    return isIos() ? 24 : 18;
  },
  svgIconSize: 24,
};
