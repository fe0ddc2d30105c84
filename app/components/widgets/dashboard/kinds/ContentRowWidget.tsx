import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DashboardContentAT } from 'app/analytics/trackers/dashboardTrackers';
import { ContentNavigation } from 'app/components/content/ContentNavigation';
import { buildCardInfo } from 'app/components/content/cards/buildCardInfo';
import { ContentCard } from 'app/components/content/cards/ContentCard';
import { contentRowTags } from 'app/components/content/contentRowTags';
import { useContent } from 'app/components/content/useContent';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import { useCardViews } from 'app/components/widgets/dashboard/useCardViews';
import { WidgetSection } from 'app/components/widgets/frame/WidgetSection';
import { WIDGET_SPACE_BETWEEN } from 'app/components/widgets/frame/widgetLayout';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import isEqual from 'fast-deep-equal';
import { gridCol } from 'mobile-ui/grid/gridCol';
import { unit } from 'mobile-ui/grid/unit';
import { FlatList, StyleSheet } from 'react-native';

interface Entry {
  id: number;
  type?: string | null;
}

const CARDS_IN_SIGHT = 3;

/** A row of contents, taken from the library's store. A content that is no longer there is left out. */
export function ContentRowWidget(props: IWidgetProps<{ contentIds: number[]; tag: string }>) {
  const { title, data, meta, boxStyle, testID } = props;
  const entries = useAppSelector(
    ({ library }): Entry[] =>
      (data?.contentIds ?? []).flatMap((id) => {
        const content = library.entities.content[id];
        return content ? { id, type: content.type } : [];
      }),
    isEqual,
  );
  const row = { widget: meta?.widgetAlias, total: entries.length };

  const views = useCardViews<Entry>(({ id, type }, position) =>
    lookUp(DashboardContentAT, type)?.({ contentId: id, position, ...row }),
  );

  return (
    <WidgetSection title={title} tag={lookUp(contentRowTags, data?.tag)} style={boxStyle} disableShadow testID={testID}>
      <FlatList
        horizontal
        data={entries}
        keyExtractor={({ id }) => `content-${id}`}
        renderItem={({ item, index }) => <Card id={item.id} {...row} position={index} />}
        initialNumToRender={CARDS_IN_SIGHT}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        {...views}
        contentContainerStyle={styles.row}
      />
    </WidgetSection>
  );
}

function Card({ id, ...place }: { id: number; widget?: string; position: number; total: number }) {
  const content = useContent(id);
  if (!content) return null;
  return (
    <ContentCard
      {...buildCardInfo(content)}
      style={[styles.card, { width: gridCol(2) }]}
      onPress={() => ContentNavigation.directRedirect(content, false, { ...place, from: FROM_TYPE.DashboardContent })}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: unit(2.5), paddingRight: unit(1.5) },
  card: { marginRight: WIDGET_SPACE_BETWEEN },
});
