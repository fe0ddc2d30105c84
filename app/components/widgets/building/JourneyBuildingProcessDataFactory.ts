import type { Identifier } from 'app/services/Identifier';
import {
  JourneyProgressScreeningSessionStatus,
  type JourneyUserProgress,
  JourneyBuildingProcessStep as Step,
} from 'app/services/journeys/CareJourney';

export interface JourneyBuildingProcessData {
  /** What the person has to do now. Absent once the journey has started. */
  nextStep?: Step;
  journey?: { id?: Identifier; title?: string };
  subscriptionId?: Identifier;
  screeningSession?: { id?: Identifier; date?: string; status?: string };
}

/** Reads from the server's progress what the building card shows. */
export class JourneyBuildingProcessDataFactory {
  private progress?: JourneyUserProgress | null;

  setJourneyProgress(progress?: JourneyUserProgress | null): this {
    this.progress = progress;
    return this;
  }

  getBuildingProcessNextStep(): Step | undefined {
    if (!this.progress) return undefined;
    const { screening, screeningSession, journey } = this.progress;
    if (!screening?.answered) return Step.ANSWER_SCREENING;
    if (!screeningSession?.id) return Step.SCHEDULE_SCREENING_SESSION;
    if (screeningSession.status !== JourneyProgressScreeningSessionStatus.COMPLETED) {
      return Step.COMPLETE_SCREENING_SESSION;
    }
    return journey?.startDate ? undefined : Step.START_JOURNEY;
  }

  build(): JourneyBuildingProcessData {
    const { screening, screeningSession: session, journey } = this.progress ?? {};
    return {
      nextStep: this.getBuildingProcessNextStep(),
      journey: journey ? { id: journey.id, title: journey.title } : undefined,
      subscriptionId: screening?.subscriptionId,
      screeningSession: session ? { id: session.id, date: session.day, status: session.status } : undefined,
    };
  }
}
