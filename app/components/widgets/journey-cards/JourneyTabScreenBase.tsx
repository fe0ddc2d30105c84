import { WIDGET_MARGIN_HORIZONTAL } from 'app/components/widgets/frame/widgetLayout';
import type { JourneyTabSection } from 'app/services/journeys/CareJourney';
import type { JourneysListCard } from 'app/services/journeys/JourneyCard';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { JourneyBodyAdapter } from './JourneyBodyAdapter';
import type { NamedJourney } from './useJourneyAction';

interface IJourneyTabScreenBaseProps extends NamedJourney {
  /** The tab's key. */
  tab: string;
  sections: JourneyTabSection[];
  jumpTo: (key: string) => void;
  onPressAction?: () => void;
  refreshAll?: () => void;
}

/** A heading or a card. */
type Row = string | JourneysListCard;

/** The tab whose sections are weeks, with quieter headings. */
const CONTENT_TAB = 'content';

/** The cards of one tab of a coordinated-care journey. They have no ids, so their places serve as keys. */
export function JourneyTabScreenBase({ tab, sections, jumpTo, ...cardProps }: IJourneyTabScreenBaseProps) {
  const rows = sections
    .flatMap(({ title, cards }): Row[] => [...(typeof title === 'string' && title ? [title] : []), ...cards])
    .map((row, place) => ({ row, place }));

  return (
    <View style={styles.list}>
      {rows.map(({ row, place }) =>
        typeof row === 'string' ? (
          <Text.Body1
            key={place}
            role="heading"
            weight="600"
            style={[styles.heading, tab === CONTENT_TAB && styles.quiet]}
          >
            {row}
          </Text.Body1>
        ) : (
          <JourneyBodyAdapter key={place} body={row.body} jumpToTab={jumpTo} {...cardProps} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: unit(2), paddingVertical: unit(3) },
  heading: { marginHorizontal: WIDGET_MARGIN_HORIZONTAL, color: WidgetColors.Ink },
  quiet: { fontSize: 12, letterSpacing: 2, textTransform: 'uppercase', color: Color.Text.SlateGray },
});
