import { I18n } from 'app/config/translations/I18n';
import { useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';

/** Opens the search box from a navigation bar. */
export function SearchButton() {
  const { sortModalVisibility, searchModalVisibility } = useSearchProfessional();

  function openModal() {
    sortModalVisibility.setHidden();
    searchModalVisibility.setVisible();
  }

  return (
    <NavButton.Search
      size={18}
      accessibilityLabel={I18n.t('SEARCH.BOX.OPEN')}
      onPress={openModal}
      testID="search-professional"
    />
  );
}
