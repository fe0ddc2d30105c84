import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useNotificationSettings } from 'app/notifications/preferences/useNotificationSettings';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { FlatList, StyleSheet, View } from 'react-native';
import type { CategoryRouteData } from './CategoryRouteData';
import { SettingsCategoryCell } from './SettingsCategoryCell';

const NO_CATEGORY: CategoryRouteData = { parentId: '', pushEnabled: false, title: '' };

/** The sub-categories of one category. It shows what the main screen has loaded. */
export function AdvancedNotificationSettings() {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL.CATEGORIES');
  const ground = useColor('Background', 'White');
  const { parentId, pushEnabled, title } = useRouteParams({ data: NO_CATEGORY }).data;
  const { general, categories, updateSubCategory } = useNotificationSettings();
  const parent = categories.find(({ id }) => id === parentId);

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={title} showShadow />}
      isEmptyState={!parent?.subCategories?.length}
      emptyTitle={t('EMPTY_TITLE')}
      emptyMessage={t('EMPTY_MESSAGE')}
      backgroundColor={ground}
      edges={['bottom', 'left', 'right']}
    >
      <FlatList
        data={parent?.subCategories}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={Separator}
        renderItem={({ item: { id, name, subTitle, channels } }) => (
          <SettingsCategoryCell
            id={id}
            name={name}
            subTitle={subTitle}
            channels={channels}
            general={{ ...parent?.channels, ...general }}
            pushEnabled={pushEnabled}
            update={(subCategoryId, changed) => updateSubCategory(parentId, subCategoryId, changed)}
          />
        )}
      />
    </ContentWrapper>
  );
}

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  separator: { height: StyleSheet.hairlineWidth, marginLeft: unit(2), backgroundColor: defaultTheme().separator },
});
