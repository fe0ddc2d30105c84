import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useRequest } from 'app/components/requests/useRequest';
import { useTranslation } from 'app/config/translations/useTranslation';
import { DashboardService } from 'app/services/dashboard/DashboardService';
import { DashboardActionCreators } from 'app/store/dashboard/DashboardActionCreators';
import { dashboardDraftVersionSelector } from 'app/store/dashboard/dashboardSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { Color } from 'mobile-ui/colors/Color';
import { Heading } from 'mobile-ui/corvel/Heading';
import { Text } from 'mobile-ui/corvel/Text';
import { unit } from 'mobile-ui/grid/unit';
import { Link } from 'mobile-ui/link/Link';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MenuItem } from './MenuItem';
import { messageOf } from './messageOf';

/** Picks the draft that the home shows from its next load on, until the app is started again. */
export function AdminManagerDashboardScreen() {
  const t = useTranslation('ADMIN_MANAGER.DASHBOARD');
  const dispatch = useAppDispatch();
  const chosenId = useAppSelector(dashboardDraftVersionSelector);
  const { data, isLoading, error, reload } = useRequest((signal) => DashboardService.getDrafts(signal), [], {
    scope: 'AdminManagerDashboardScreen',
  });
  const drafts = data?.data ?? [];

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ContentWrapper
        renderTopComponent={<NavBar themeColor="light" title={t('TITLE')} showBorderBottom />}
        isLoading={isLoading}
        error={error}
        messageError={messageOf(error)}
        isEmptyState={drafts.length === 0}
        emptyTitle={t('EMPTY_TITLE')}
        emptyMessage={t('EMPTY_MESSAGE')}
        retry={reload}
        useSafeArea={false}
      >
        <ScrollView role="radiogroup">
          {drafts.map(({ id, name, createdBy }) => (
            <MenuItem
              key={id}
              mode="selectable"
              selected={id === chosenId}
              onPress={() => dispatch(DashboardActionCreators.setDraftVersion(id))}
            >
              <Heading size="sm">{name}</Heading>
              <Text size="xs" color="neutral.dark.400">
                <Text size="xs" color="neutral.dark.400" fontWeight="bold">
                  {t('CREATED_BY')}
                </Text>
                {createdBy}
              </Text>
            </MenuItem>
          ))}
        </ScrollView>
      </ContentWrapper>
      {/* Shown even when the list is empty or fails to load: the draft in use may have been deleted. */}
      <Link align="center" style={styles.link} onPress={() => dispatch(DashboardActionCreators.setPublishedVersion())}>
        {t('USE_PUBLISHED')}
      </Link>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.White }, link: { padding: unit(3) } });
