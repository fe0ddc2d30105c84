// Each table is in the order of the questionnaire.

export const ReceptionStepTypes = {
  Reasons: 'reasons',
  Therapy: 'therapy',
  Medicines: 'medicines',
  Difficulties: 'difficulties',
} as const;
export type ReceptionStep = (typeof ReceptionStepTypes)[keyof typeof ReceptionStepTypes];

/** One for each step, and two for the medicines. */
export const ReceptionScreenTypes = {
  ReasonsScreen: 'reasonsScreen',
  TherapyScreen: 'therapyScreen',
  MedicinesScreen: 'medicinesScreen',
  WhichMedicineScreen: 'whichMedicineScreen',
  DifficultiesScreen: 'difficultiesScreen',
} as const;
export type ReceptionScreen = (typeof ReceptionScreenTypes)[keyof typeof ReceptionScreenTypes];

export const SwitchButtonsTypes = { YES: 'yes', NO: 'no' } as const;
export type YesOrNo = (typeof SwitchButtonsTypes)[keyof typeof SwitchButtonsTypes];
