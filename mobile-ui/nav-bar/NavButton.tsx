import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { type INavButtonProps, NavButtonBase } from './NavButtonBase';
import { NavButtonsIcons } from './NavButtonsIcons';
import { NavTextButton } from './NavTextButton';
import { navIcons } from './navIcons';

/** A button of the navigation bars: `<NavButton.Close onPress={close} />`. Each preset brings a spoken label. */
export const NavButton = Object.assign(NavButtonBase, {
  Back: (props: INavButtonProps) => (
    <NavButtonBase
      {...props}
      iconName={navIcons.backIcon}
      accessibilityLabel={props.accessibilityLabel || mobileUITranslation('BACK')}
    />
  ),
  Search: (props: INavButtonProps) => (
    <NavButtonBase
      {...props}
      iconName={IconName.SearchBold}
      accessibilityLabel={props.accessibilityLabel || mobileUITranslation('NAV_BAR.SEARCH')}
    />
  ),
  Share: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.Share} />,
  Heart: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.Heart} />,
  HeartFill: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.HeartFill} />,
  Close: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.Close} />,
  Tooltip: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.Tooltip} />,
  Settings: (props: INavButtonProps) => <NavButtonBase {...props} icon={NavButtonsIcons.Settings} />,
  Edit: (props: INavButtonProps) => <NavButtonBase {...props} label={mobileUITranslation('NAV_BAR.EDIT')} />,
  Cancel: (props: INavButtonProps) => <NavButtonBase {...props} label={mobileUITranslation('NAV_BAR.CANCEL')} />,
  Text: NavTextButton,
});
