import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { ContentNavigation } from 'app/components/content/ContentNavigation';
import { WIDGET_MARGIN_HORIZONTAL } from 'app/components/widgets/frame/widgetLayout';
import type { IJourneyWidgetProps } from 'app/components/widgets/journey-bodies/IJourneyWidgetProps';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { SurveysRoutes } from 'app/navigation/routes/surveys';
import { ContentTypes } from 'app/services/content/ContentTypes';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { JourneyContentData } from 'app/services/journeys/JourneyCard';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { CompletionById } from 'app/store/journeys/JourneysState';
import { formatContentProgress } from 'app/store/journeys/journeyProgress';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { contentCompletionByIdSelector, libraryEntitiesSelector } from 'app/store/library/librarySelectors';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { ContentStepCard } from './ContentStepCard';
import { facetTitleOf } from './facetTitleOf';
import { libraryContentOf } from './libraryContentOf';

const RATING_SURVEY = 'journey-care-rate-dimension';

const namesContent = (data?: Partial<JourneyContentData> | null): data is JourneyContentData => Boolean(data?.id);

/** For a content that is a journey itself, its parts are counted. */
function progressOf(content: LibraryContent, completionById: CompletionById) {
  const hasParts = content.type === ContentTypes.JOURNEY || content.modelName === 'journey';
  return formatContentProgress(hasParts ? content.contents : [content], completionById);
}

/** A content of the library inside a journey. It follows what the person plays, wherever that is. */
export function CardContentWidget({ data, title, refreshAll }: IJourneyWidgetProps<JourneyContentData>) {
  return namesContent(data) ? <ContentCard content={data} title={title} onRated={refreshAll} /> : null;
}

function ContentCard({
  content,
  title,
  onRated,
}: {
  content: JourneyContentData;
  title?: string;
  onRated?: () => void;
}) {
  const dispatch = useAppDispatch();
  const { id, survey } = content;
  const isStored = useAppSelector((state) => id in libraryEntitiesSelector(state).content);
  const { completed, totalContents, totalFinished } = useAppSelector(
    (state) => progressOf(content, contentCompletionByIdSelector(state)),
    shallowEqual,
  );

  function open() {
    MyJourneyATs.care.openContent({ from: 'contents', widgetType: 'content', action: 'open_content' });
    // A landing shows only what the library holds.
    if (!isStored) dispatch(LibraryActionCreators.putContentOnStore(libraryContentOf(content)));
    ContentNavigation.directRedirect(content, false, { from: FROM_TYPE.MyJourneyCare });
  }

  function rate() {
    const parameters = { itemId: survey?.itemId, journeyId: survey?.journeyId };
    const payload = { contentId: id, ...parameters, from: FROM_TYPE.MyJourneyCare, finished: content.finished };
    MyJourneyATs.care.startContentItemRating(payload);
    NavigationService.navigate(SurveysRoutes.Main, {
      surveyId: RATING_SURVEY,
      surveyExtraConfig: {
        parameters,
        subtitle: content.title,
        onFinish(formToken) {
          MyJourneyATs.care.successContentItemRating({ ...payload, formToken });
          onRated?.();
        },
      },
    });
  }

  return (
    <ContentStepCard
      title={title || facetTitleOf(content.title) || content.title}
      type={content.type}
      duration={content.duration}
      tag={
        completed && (
          <VelmoriTag
            text={I18n.t('MY_JOURNEY.JOURNEY.TAG_COMPLETED')}
            backgroundColor={WidgetColors.Tag.completed}
            color={WidgetColors.Ink}
          />
        )
      }
      totalContents={totalContents}
      totalFinished={totalFinished}
      isBlocked={content.isBlocked}
      lock={{ text: I18n.t('MY_JOURNEYS.CARD_BLOCKED_NEXT_WEEK'), color: WidgetColors.SoftPurple }}
      onPress={open}
      onRate={completed && survey?.journeyId && !survey.answered ? rate : undefined}
      style={styles.card}
      testID={`JourneyContentWidget-${id}`}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: WIDGET_MARGIN_HORIZONTAL, borderWidth: 1, borderColor: WidgetColors.Border },
});
