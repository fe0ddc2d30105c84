import { JourneyTabScreenBase } from 'app/components/widgets/journey-cards/JourneyTabScreenBase';
import { reportAction } from 'app/storybook/frame/reportedActions';
import { MockTabJourneyWidgets } from './MockTabJourneyWidgets';

export function WidgetStory() {
  return (
    <JourneyTabScreenBase tab="home" sections={MockTabJourneyWidgets} jumpTo={(key) => reportAction('JumpTo', key)} />
  );
}
