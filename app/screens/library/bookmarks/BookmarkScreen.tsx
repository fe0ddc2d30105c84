import { Header } from 'app/components/legacy/Header';
import { TopTabs } from 'app/components/top-tabs/TopTabs';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { CONTENT_BOOKMARK, PROFESSIONAL_BOOKMARK } from 'app/navigation/routes/library';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { ContentBookmarks } from './ContentBookmarks';
import { ProfessionalBookmarks } from './ProfessionalBookmarks';

/** The user's bookmarks: professionals on one tab, contents on the other. */
export function BookmarkScreen() {
  const t = useTranslation('BOOKMARKS');
  return (
    <>
      <Header>
        <NavBar
          title={t('TITLE')}
          themeColor="light"
          showBorderBottom
          showShadow
          onPressGoBack={NavigationService.popToTop}
        />
      </Header>
      <TopTabs
        tabs={[
          { name: PROFESSIONAL_BOOKMARK, title: t('TAB_BAR.PROFESSIONAL'), component: ProfessionalBookmarks },
          { name: CONTENT_BOOKMARK, title: t('TAB_BAR.CONTENT'), component: ContentBookmarks },
        ]}
      />
    </>
  );
}
