import { SwitchButtonsTypes, type YesOrNo } from './receptionSteps';

export interface ReceptionAnswers {
  /** Titles in the order in which they were checked. The free-text option is `{ [its title]: the typed text }`. */
  reasonsScreen: (string | Record<string, string>)[];
  therapyScreen: YesOrNo;
  medicinesScreen: YesOrNo;
  whichMedicineScreen: string;
  difficultiesScreen: string;
}

/** One screen's answer, under that screen's name. */
export type ReceptionScreenAnswer = Partial<ReceptionAnswers>;

/** A field is absent while its answer is missing. */
export interface ReceptionResponses {
  otherReasonsForTherapy?: string;
  hasTakenMedication?: boolean;
  alreadyHadTherapy?: boolean;
  reasonsForTherapy?: string[];
  medicationName?: string;
  pointOfLife?: string;
}

const toBoolean = (answer?: YesOrNo) => (answer === undefined ? undefined : answer === SwitchButtonsTypes.YES);

/** `isTherapyKnown`: the user was not asked about earlier therapy, since they have had sessions in this app. */
export function normalizeResponses(answers: ReceptionScreenAnswer[], isTherapyKnown = false): ReceptionResponses {
  if (answers.length === 0) return {};
  const answerOf = <Screen extends keyof ReceptionAnswers>(screen: Screen): ReceptionScreenAnswer[Screen] =>
    answers.find((entry) => screen in entry)?.[screen];

  const reasons = answerOf('reasonsScreen') ?? [];
  const [freeText] = Object.values(reasons.find((reason) => typeof reason !== 'string') ?? {});
  return {
    ...(freeText && { otherReasonsForTherapy: freeText }),
    hasTakenMedication: toBoolean(answerOf('medicinesScreen')),
    alreadyHadTherapy: isTherapyKnown || toBoolean(answerOf('therapyScreen')),
    reasonsForTherapy: reasons.length > 0 ? reasons.filter((reason) => typeof reason === 'string') : undefined,
    medicationName: answerOf('whichMedicineScreen'),
    pointOfLife: answerOf('difficultiesScreen'),
  };
}
