import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';

export function UserIconStory() {
  return <Icon name={IconName.LumoUser} size={50} color={Color.Primary} />;
}
