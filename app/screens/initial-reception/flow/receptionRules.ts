import { normalizeResponses, type ReceptionScreenAnswer } from 'app/services/reception/normalizeResponses';
import {
  type ReceptionScreen,
  ReceptionScreenTypes,
  type ReceptionStep,
  ReceptionStepTypes,
  SwitchButtonsTypes,
} from 'app/services/reception/receptionSteps';

const { ReasonsScreen, TherapyScreen, MedicinesScreen, WhichMedicineScreen, DifficultiesScreen } = ReceptionScreenTypes;

const STEP_OF_SCREEN: Record<ReceptionScreen, ReceptionStep> = {
  [ReasonsScreen]: ReceptionStepTypes.Reasons,
  [TherapyScreen]: ReceptionStepTypes.Therapy,
  [MedicinesScreen]: ReceptionStepTypes.Medicines,
  [WhichMedicineScreen]: ReceptionStepTypes.Medicines,
  [DifficultiesScreen]: ReceptionStepTypes.Difficulties,
};

const mandatoryScreensResponses = [ReasonsScreen, TherapyScreen, MedicinesScreen];

const findStepByScreen = (screen: ReceptionScreen) => STEP_OF_SCREEN[screen];

/** The pages to show. People with past sessions here skip the therapy page; a "no" to medicines skips their names. */
export function screensFor(answers: ReceptionScreenAnswer, skipTherapyStep: boolean): ReceptionScreen[] {
  return Object.values(ReceptionScreenTypes).filter((screen) => {
    if (screen === TherapyScreen) return !skipTherapyStep;
    return screen !== WhichMedicineScreen || answers.medicinesScreen !== SwitchButtonsTypes.NO;
  });
}

/** In percent. It counts steps, not screens, so the answer about medicines never moves the bar backwards. */
export function calculateProgressSteps(screens: readonly ReceptionScreen[], index: number): number {
  const countSteps = (among: readonly ReceptionScreen[]) => new Set(among.map(findStepByScreen)).size;
  return (countSteps(screens.slice(0, index + 1)) / countSteps(screens)) * 100;
}

/** What goes to the professional, or nothing while a mandatory answer is missing. */
export function responsesFor(answers: ReceptionScreenAnswer, skipTherapyStep: boolean) {
  const screens = screensFor(answers, skipTherapyStep);
  if (mandatoryScreensResponses.some((screen) => screens.includes(screen) && !answers[screen]?.length))
    return undefined;

  // A medicine that was typed before the answer changed to "no" is not sent.
  const whichMedicineScreen = (screens.includes(WhichMedicineScreen) && answers.whichMedicineScreen) || '';
  return normalizeResponses([{ difficultiesScreen: '', ...answers, whichMedicineScreen }], skipTherapyStep);
}
