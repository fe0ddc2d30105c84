import { ChipsButton } from 'app/components/chips/ChipsButton';
import { PlaceholderContainer } from 'app/components/placeholder/PlaceholderContainer';
import { PlaceholderShape } from 'app/components/placeholder/PlaceholderShape';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import type { CollapsingListProps } from 'mobile-ui/collapsing-header/useCollapsingHeader';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type PropsWithChildren, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { DataSessionInsightsTestIDs as TestIDs } from '../DataSessionInsightsTestIDs';
import { useDataSessionInsights } from '../SessionInsightsProvider';
import type { ReasonsRoute } from './tabRoutes';

const RECORDS_PER_FETCH = 20;
const SKELETON_WIDTHS = [11, 16, 9, 14, 18, 10, 13, 8, 17, 12];

interface IReasonsTabContentProps {
  route: ReasonsRoute;
  /** The search text that has narrowed the route's chips. */
  keyword: string;
  listProps: CollapsingListProps;
  contentStyle: ViewStyle;
}

/** The chips of one tab. A further page is added whenever the end comes into sight. */
export function ReasonsTabContent({ route, keyword, listProps, contentStyle }: IReasonsTabContentProps) {
  const { reasons, error, selected, onClickSelectedReasons, fetchDataSessionInsights } = useDataSessionInsights();
  const [paging, setPaging] = useState({ keyword, count: RECORDS_PER_FETCH });
  const count = paging.keyword === keyword ? paging.count : RECORDS_PER_FETCH;
  const shown = route.children.slice(0, count);
  const hasMore = count < route.children.length;

  function fetchMore() {
    if (hasMore) setPaging({ keyword, count: count + RECORDS_PER_FETCH });
  }

  function renderWithoutChips() {
    if (!error) return reasons ? keyword !== '' && <Notice scope="EMPTY" /> : <LazyPlaceholder />;
    const retry = I18n.t('UTILS.RETRY_BUTTON');
    return (
      <Notice scope="ERROR" testID={TestIDs.ErrorLazyLoading}>
        <PrimaryButton text={retry} testID={retry} style={styles.retry} onPress={fetchDataSessionInsights} />
      </Notice>
    );
  }

  const chips = (
    <View style={styles.chips}>
      {shown.map((reason) => (
        <ChipsButton
          key={reason.id}
          text={reason.name}
          isActive={selected.some(({ id }) => id === reason.id)}
          testID={TestIDs.ChipReasonsTouchable}
          onPress={() => onClickSelectedReasons(reason)}
        />
      ))}
    </View>
  );

  // Chips wrap from line to line, so together they are the list's one row.
  return (
    <Animated.FlatList
      {...listProps}
      data={[route]}
      renderItem={() => (shown.length > 0 ? chips : <View>{renderWithoutChips()}</View>)}
      ListFooterComponent={hasMore ? <FooterLoading /> : null}
      scrollEnabled={Boolean(reasons)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={contentStyle}
      onEndReachedThreshold={0.3}
      onEndReached={fetchMore}
    />
  );
}

function Notice({ scope, testID, children }: PropsWithChildren<{ scope: 'EMPTY' | 'ERROR'; testID?: string }>) {
  const t = useTranslation('DATA_SESSION_INSIGHTS.REASONS');
  const title = t(`${scope}.TITLE`);
  const subtitle = t(`${scope}.SUBTITLE`);
  useAnnouncement(title, subtitle);
  return (
    <View role="alert" style={styles.notice} testID={testID}>
      <Text.Body2 weight="700" color={Color.White}>
        {title}
      </Text.Body2>
      <Text.Body2 color={Color.White}>{subtitle}</Text.Body2>
      {children}
    </View>
  );
}

function FooterLoading() {
  return (
    <View style={styles.footer}>
      <LoadingSpinner size={24} color={Color.White} trackColor="transparent" />
    </View>
  );
}

function LazyPlaceholder() {
  return (
    <View testID={TestIDs.LazyLoading}>
      <PlaceholderContainer opacityOn={0.4} opacityOff={0.2} style={styles.chips}>
        {SKELETON_WIDTHS.map((width) => (
          <PlaceholderShape key={width} style={[styles.skeleton, { width: unit(width) }]} />
        ))}
      </PlaceholderContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: unit(2), padding: unit(2) },
  notice: { alignItems: 'center', gap: unit(0.5), padding: unit(4) },
  footer: { alignItems: 'center', marginVertical: unit(1) },
  retry: { marginTop: unit(2) },
  skeleton: { height: unit(5), borderRadius: unit(4) },
});
