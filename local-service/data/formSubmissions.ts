import type { IFormSubmission } from 'local-service/rules/formSubmissions';
import { dayAt } from './dayAt';

export const BRUNOS_OMVI_RESPONSE = 'omvi-bruno';

/** Bruno's journey goes by his well-being index of two weeks ago. */
export function seedFormSubmissions(now: Date): IFormSubmission[] {
  const placesByGroup = {
    burnout: [4, 3],
    additionToWork: [3, 3],
    volumeDemandControl: [2, 3],
    relationshipColleaguesChief: [3, 3],
    workEnvironment: [1, 1],
  };
  const answers = Object.fromEntries(
    Object.entries(placesByGroup).flatMap(([group, places]) =>
      places.map((place, index) => [`${group}-${index + 1}`, place]),
    ),
  );
  const submittedAt = new Date(dayAt(now, -14, 9));
  return [
    { responseId: BRUNOS_OMVI_RESPONSE, form: 'wellbeing-index', hidden: { user_id: 'bruno' }, answers, submittedAt },
  ];
}
