import { Subtitle } from 'app/components/widgets/frame/Subtitle';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { I18n } from 'app/config/translations/I18n';
import type { JourneyHistoryData } from 'app/services/journeys/JourneyCard';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import type { IJourneyWidgetProps } from './IJourneyWidgetProps';
import { accentOf, journeyWidgetStyles as shared } from './journeyWidgetStyles';
import { TagPill } from './TagPill';

/** Something that has happened. Without `data` it says that nothing has yet. */
export function JourneyHistoryWidget(props: IJourneyWidgetProps<JourneyHistoryData>) {
  const { title, data, meta, boxStyle, testID = 'JourneyHistoryWidget' } = props;
  return (
    <WidgetSectionCard
      subTitle={
        data ? (
          <>
            <Text.Body2 size={12} weight="500" transform="uppercase" color={WidgetColors.Faint} style={styles.title}>
              {title}
            </Text.Body2>
            <Text.Body2 color={data.isHighlighted ? Color.White : WidgetColors.Ink}>{data.startsAt}</Text.Body2>
          </>
        ) : (
          <Subtitle
            size={16}
            height={unit(3)}
            weight="500"
            color={WidgetColors.Faint}
            containerStyle={styles.empty}
            testID={`${testID}-subtitle`}
          >
            {I18n.t('COORDINATED_CARE_JOURNEY.EMPTY_HISTORY_LABEL')}
          </Subtitle>
        )
      }
      rightColumn={<TagPill tag={data?.tag} />}
      color={data?.isHighlighted ? 'secondary' : 'primary'}
      displayBorder
      boxStyle={[shared.entry, !data && shared.emptyEntry, boxStyle]}
      leftStyles={[shared.entryTitles, accentOf(meta)]}
      rightStyles={[shared.beside, shared.centred]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ title: { marginBottom: unit(1), letterSpacing: 2 }, empty: { marginTop: 0 } });
