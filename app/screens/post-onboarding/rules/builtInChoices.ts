import { Environment } from 'app/config/environment/Environment';
import { I18n } from 'app/config/translations/I18n';
import type {
  PostOnboardingGoal,
  PostOnboardingOption,
  PostOnboardingPlanDescription,
  PostOnboardingReason,
} from 'app/services/post-onboarding/PostOnboardingService';

const TESTS_QUERY = JSON.stringify({
  all: [],
  any: ['content:main', 'content:misc', 'content:meditation', 'content:recent'],
  not: [],
  types: ['test'],
});

const GOALS = [
  ['PROFESSIONAL', 'briefcase'],
  ['RELATIONSHIPS', 'users'],
  ['HEALTH_AND_WELLBEING', 'sun'],
  ['SELF_KNOWLEDGE', 'rocket'],
  ['EMOTIONAL_WELLBEING', 'bolt'],
  ['DIVERSITY_AND_INCLUSION', 'comments'],
] as const;

const REASONS = [
  ['SCHEDULE_SESSION', 'bandage', 'velmori://main/search-professionals'],
  ['ANSWER_TESTS', 'report', `velmori://section?title=Testes&theme=theme2&mainQuery=${TESTS_QUERY}`],
  ['GO_TO_ORLIN', 'orlin', 'velmori://orlin'],
  ['FIND_CONTENT', 'coffee', 'velmori://main/home'],
] as const;

const PLAN_ITEMS = [
  ['ONE', 'heart'],
  ['TWO', 'fingerprint'],
  ['THREE', 'live-view'],
  ['FOUR', 'chart-bar-2'],
  ['FIVE', 'book'],
] as const;

const ACTIVATION_OPTIONS = [
  ['YES', 'briefcase'],
  ['NO', 'users'],
] as const;

const iconUrlOf = (name: string) => `${Environment.APP_URL_WEB}/static/post-onboarding/${name}.svg`;

/** The goals, reasons and plan stand in when the server's do not come. */
export const builtInChoices = {
  activationOptions: (): PostOnboardingOption[] =>
    ACTIVATION_OPTIONS.map(([key, icon], id) => ({
      id,
      key,
      description: I18n.t(`POST_ONBOARDING.STEPS.ACTIVATION_QUESTION.OPTIONS.${key}`),
      iconUrl: iconUrlOf(icon),
    })),

  goals: (): PostOnboardingGoal[] =>
    GOALS.map(([key, icon], id) => ({
      id,
      key,
      title: I18n.t(`POST_ONBOARDING.STEPS.GOALS.DEFAULT.${key}.TITLE`),
      description: I18n.t(`POST_ONBOARDING.STEPS.GOALS.DEFAULT.${key}.DESCRIPTION`),
      iconUrl: iconUrlOf(icon),
    })),

  reasons: (): PostOnboardingReason[] =>
    REASONS.map(([key, icon, action], id) => ({
      id,
      key,
      action,
      title: I18n.t(`POST_ONBOARDING.STEPS.REASONS.DEFAULT.${key}.TITLE`),
      description: I18n.t(`POST_ONBOARDING.STEPS.REASONS.DEFAULT.${key}.DESCRIPTION`),
      iconUrl: iconUrlOf(icon),
      isRecommended: key === 'SCHEDULE_SESSION',
    })),

  plan: (): PostOnboardingPlanDescription => ({
    items: PLAN_ITEMS.map(([place, icon]) => ({
      description: I18n.t(`POST_ONBOARDING.STEPS.PLAN.DEFAULT.${place}.DESCRIPTION`),
      iconUrl: iconUrlOf(icon),
    })),
  }),
};
