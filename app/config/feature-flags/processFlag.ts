import type { FeatureFlagDefinition, FeatureFlagRule } from './FeatureFlagsConfig';
import { raffleOnce } from './raffleOnce';
import { type RuleContext, ruleProcessors } from './ruleProcessors';

/** The default, then the rules, then the canary, which can only turn a flag on; an A/B test overrides them all. */
export async function processFlag(definition: FeatureFlagDefinition, context: RuleContext): Promise<boolean> {
  const { defaultValue = false, rules, canary, ABTest } = definition;
  let isOn = defaultValue;
  if (rules) {
    const results = await Promise.all(rules.map((rule) => processRule(rule, context)));
    isOn = processRulesResultWithCombiner(rules, results);
  }
  if (canary && !isOn) {
    const weights = { active: canary.cut, inactive: 100 - canary.cut };
    isOn = (await raffleOnce(`feat_flag::canary::${canary.identifier}`, weights)) === 'active';
  }
  if (ABTest) {
    const weights = { baseline: ABTest.baseline, alternative: ABTest.alternative };
    isOn = (await raffleOnce(`feat_flag::ab_test::${ABTest.identifier}`, weights)) === 'alternative';
  }
  return isOn;
}

async function processRule(rule: FeatureFlagRule, context: RuleContext): Promise<boolean> {
  const processor = ruleProcessors[rule.type];
  if (!processor) throw new Error(`There is no processor for flag rules of type "${rule.type}"`);
  const holds = await processor.process(rule, context);
  return rule.negate ? !holds : holds;
}

/** From left to right, without precedence: A "OR" B "AND" C is (A or B) and C. */
function processRulesResultWithCombiner(rules: FeatureFlagRule[], [first = false, ...rest]: boolean[]): boolean {
  return rest.reduce((soFar, next, index) => (rules[index]?.combiner === 'OR' ? soFar || next : soFar && next), first);
}
