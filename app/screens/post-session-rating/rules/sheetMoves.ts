import type { PostSessionStep } from 'app/services/ratings/ratingSteps';
import type { SessionRating, SessionRatingAnswers, SessionRatingSheet } from 'app/services/ratings/SessionRating';
import { Processor } from './Processor';
import { KeysBySteps } from './RulesPostSessionRating';

function onNextStep(sheet: SessionRatingSheet): SessionRatingSheet {
  const { name, steps, lastStep } = Processor.processNextConfig(sheet.steps, sheet);
  return { ...sheet, steps, lastStep, currentStep: steps.length - 1, currentStepName: name };
}

export function startSheet(rating: SessionRating): SessionRatingSheet {
  const unanswered = { overall: null, rating: null, comment: null, ratingReason: null };
  return onNextStep({ ...rating, ...unanswered, steps: [], currentStep: 0 });
}

export function afterAnswer(sheet: SessionRatingSheet, answer: SessionRatingAnswers, isRecurrenceAllowed: boolean) {
  const next = onNextStep({ ...sheet, ...answer, isRecurrenceAllowed });
  return { ...next, completed: next.lastStep };
}

/** Drops the step that is shown, with its answers. The one before it keeps its own. */
export function afterGoingBack(sheet: SessionRatingSheet): SessionRatingSheet {
  if (!canGoBack(sheet)) return sheet;
  const steps = sheet.steps.slice(0, -1);
  const back = { ...sheet, steps, currentStep: steps.length - 1, currentStepName: steps.at(-1) };
  return withoutStep(back, sheet.currentStepName);
}

export function withoutStep<Answers extends SessionRatingAnswers>(answers: Answers, step?: PostSessionStep): Answers {
  const rest = { ...answers };
  for (const key of (step && KeysBySteps[step]) ?? []) rest[key] = null;
  return rest;
}

export const canGoBack = ({ currentStep, lastStep }: SessionRatingSheet) => currentStep > 0 && !lastStep;
