import { os } from 'app/platform/os';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';

const SIZE = 19;

/** Ends a row that leads somewhere, in the manner of each phone. */
export function Arrow({ testID }: { testID?: string }) {
  return <Icon name={os.name === 'ios' ? IconName.RightAngle : IconName.RightArrow} size={SIZE} testID={testID} />;
}
