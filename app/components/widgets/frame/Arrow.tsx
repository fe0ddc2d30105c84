import { os } from 'app/platform/os';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';

const SIZE = 19;

/** The arrow at the end of a row that opens something, as iOS or Android draws it. */
export function Arrow({ testID }: { testID?: string }) {
  return <Icon name={os.name === 'ios' ? IconName.RightAngle : IconName.RightArrow} size={SIZE} testID={testID} />;
}
