import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';

const CLOSE_GRAY = '#6B7280';

export function CloseIcon() {
  return <Icon name={IconName.X} size={unit(4)} color={CLOSE_GRAY} />;
}
