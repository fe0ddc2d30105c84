import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { OmviTestIDs } from './OmviTestIDs';

export function NavBarOmvi() {
  return (
    <NavBar
      title={I18n.t('OMVI.HOME.NAV_TITLE')}
      themeColor="light"
      showBorderBottom
      showShadow
      isModal
      onPressGoBack={NavigationService.popToTop}
      testID={OmviTestIDs.NavbarOmvi}
    />
  );
}
