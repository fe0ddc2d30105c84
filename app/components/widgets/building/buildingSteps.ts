import { JourneyBuildingProcessStep } from 'app/services/journeys/CareJourney';

export const steps = Object.values(JourneyBuildingProcessStep);

/** All of them when there is no next step. */
export const countDoneSteps = (nextStep?: JourneyBuildingProcessStep) =>
  nextStep && steps.includes(nextStep) ? steps.indexOf(nextStep) : steps.length;

/** From 0 to 1. */
export const stepProgress = (nextStep?: JourneyBuildingProcessStep) => countDoneSteps(nextStep) / steps.length;
