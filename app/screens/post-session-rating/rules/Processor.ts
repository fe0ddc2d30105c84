import { type PostSessionStep, PostSessionStepTypes, TERMINAL_STEPS } from 'app/services/ratings/ratingSteps';
import type { SessionRatingSheet } from 'app/services/ratings/SessionRating';
import { DataMatcher } from './DataMatcher';
import { type Rule, RulesPostSessionRating } from './RulesPostSessionRating';

type State = Partial<SessionRatingSheet>;

const { Overall, Completed } = PostSessionStepTypes;

/** When no candidate passes, the sheet ends: the new list of steps holds only the closing step. */
function processNextConfig(steps: readonly PostSessionStep[], state: State = {}) {
  const chosen = RulesPostSessionRating.find(({ step, rules }) => step === steps.length && processConfig(rules, state));
  const name: PostSessionStep = chosen?.name ?? (steps.includes(Overall) ? Completed : Overall);
  return { name, lastStep: TERMINAL_STEPS.includes(name), steps: chosen ? [...steps, name] : [name] };
}

/** A candidate without `rules` always passes; one with an empty list never does. */
function processConfig(rules: readonly Rule[] | undefined, state: State): boolean {
  if (!rules) return true;
  return processRulesResultWithCombiner(rules.map((rule) => ({ ...rule, result: processRule(rule, state) })));
}

function processRule({ key, match, negate = false }: Rule, state: State): boolean {
  return DataMatcher(state[key], match) !== negate;
}

/** Joins the results from left to right, without precedence. */
function processRulesResultWithCombiner([first, ...others]: { result: boolean; combiner?: Rule['combiner'] }[]) {
  return others.reduce(
    (soFar, { result, combiner }) => (combiner === 'OR' ? soFar || result : soFar && result),
    first?.result ?? false,
  );
}

export const Processor = { processNextConfig, processConfig };
