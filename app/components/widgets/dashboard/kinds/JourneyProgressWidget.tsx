import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { JourneyBuildingProcessCard } from 'app/components/widgets/building/JourneyBuildingProcessCard';
import type { TitleOverrides } from 'app/components/widgets/building/JourneyBuildingProcessCardHeader';
import { JourneyBuildingProcessDataFactory } from 'app/components/widgets/building/JourneyBuildingProcessDataFactory';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import { SectionContainer } from 'app/components/widgets/frame/SectionContainer';
import type { JourneyUserProgress } from 'app/services/journeys/CareJourney';

type IJourneyProgressWidgetProps = IWidgetProps<JourneyUserProgress, { headers: TitleOverrides }>;

/** The steps before a guided journey starts. Without `data` all of them show as done. */
export function JourneyProgressWidget({
  data,
  meta,
  boxStyle,
  testID = 'JourneyProgressWidget',
}: IJourneyProgressWidgetProps) {
  return (
    <SectionContainer noShadow noBorders style={boxStyle} testID={testID}>
      <JourneyBuildingProcessCard
        data={new JourneyBuildingProcessDataFactory().setJourneyProgress(data).build()}
        titleOverrides={meta?.headers}
        contextFrom={FROM_TYPE.DashboardScreeningTimelineCard}
        testID={`${testID}-card`}
      />
    </SectionContainer>
  );
}
