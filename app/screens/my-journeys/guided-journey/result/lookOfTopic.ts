import { ScreeningJourneyType as Topic } from 'app/services/journeys/ScreeningJourneyType';
import { WellbeingColors } from 'mobile-ui/colors/WellbeingColors';

interface TopicLook {
  headerColor?: string;
  drawing?: 'well' | 'care';
  /** The button that leads to the journeys. */
  hasCallToAction?: boolean;
  /** The invitation to book a session. */
  hasNextStep?: boolean;
  hasContactRow?: boolean;
  /** Somebody may be in danger, or nothing rules it out. */
  offersHelp?: boolean;
}

const { well, care, urgent } = WellbeingColors.Result;

/** What the result's page shows for a topic, and while there is none. */
export function lookOfTopic(topic?: string): TopicLook {
  switch (topic) {
    case undefined:
      return { offersHelp: true };
    case Topic.OMVI:
    case Topic.LIFE_QUALITY:
      return { headerColor: well, drawing: 'well', hasCallToAction: true };
    case Topic.SUICIDE:
      return { headerColor: urgent, drawing: 'care', hasContactRow: true, offersHelp: true };
    case Topic.TMC:
    case Topic.MODERATE_DEPRESSION:
    case Topic.SEVERE_DEPRESSION:
    case Topic.ANXIETY:
    case Topic.ANXIETY_STEP:
    case Topic.EXHAUSTION:
    case Topic.TRAUMA:
      return { headerColor: care, drawing: 'care', hasNextStep: true, hasContactRow: true };
    case Topic.NOT_ELIGIBLE_FOR_JOURNEY:
    case Topic.SUBSTANCE_ABUSE:
    case Topic.PREGNANCY:
      return { drawing: 'care', hasNextStep: true };
    default:
      return { drawing: 'care', hasNextStep: true, hasContactRow: true, offersHelp: true };
  }
}
