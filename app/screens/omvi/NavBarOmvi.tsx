import { StackActions, useNavigation } from '@react-navigation/native';
import { I18n } from 'app/config/translations/I18n';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { OmviTestIDs } from './OmviTestIDs';

/** Its back button closes the whole flow, whichever of its screens lie beneath. */
export function NavBarOmvi() {
  const navigation = useNavigation();
  return (
    <NavBar
      title={I18n.t('OMVI.HOME.NAV_TITLE')}
      themeColor="light"
      showBorderBottom
      showShadow
      isModal
      onPressGoBack={() => navigation.getParent()?.dispatch(StackActions.popToTop())}
      testID={OmviTestIDs.NavbarOmvi}
    />
  );
}
