import { Icon, type IconProps } from 'mobile-ui/icons/Icon';
import { navIcons } from './navIcons';

/** A chevron on iOS, an arrow on Android. */
export function BackIcon({ size = 29, ...iconProps }: Omit<IconProps, 'name'>) {
  return <Icon name={navIcons.backIcon} size={size} {...iconProps} />;
}
