import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { recordsOf } from 'app/utils/recordsOf';
import type { PostOnboardingResource } from './PostOnboardingResource';

export interface PostOnboardingOption {
  id: number;
  key: string;
  title?: string;
  description: string;
  iconUrl?: string;
}

export interface PostOnboardingGoal extends PostOnboardingOption {
  title: string;
}

export interface PostOnboardingReason extends PostOnboardingGoal {
  /** The app link that opens when the flow ends. */
  action?: string;
  isRecommended?: boolean;
}

export interface PostOnboardingPlanDescription {
  title?: string;
  subtitle?: string;
  /** The plan's name. */
  title2?: string;
  /** Each description is a list item in Markdown. */
  items?: { description: string; iconUrl?: string }[];
}

export interface PostOnboardingAnswers {
  postOnboardingGoalKey?: string;
  postOnboardingReasonToStartKey?: string;
}

const SOURCE = { source: 'mobile-app' };

const api = new ApiService(Environment.SERVICES_API);
const surveyPath = (name: string, query?: typeof SOURCE) => api.getPath(['surveys', 'post-onboarding', name], query);

async function getData<Data>(path: string): Promise<Data> {
  const reply = await VelmoriApiAdapter.get<{ data?: Data } | undefined>({ path, headers: await userHeaders() });
  if (!reply?.data) throw new Error('The reply holds no data');
  return reply.data;
}

/** A choice is shown by its title, and sent by its key. */
const loadOptions = async <Option extends PostOnboardingGoal>(name: string) =>
  recordsOf(await getData<Option[]>(surveyPath(name, SOURCE))).filter(({ key, title }) => key && title);

export const PostOnboardingService = {
  async shouldDisplay(): Promise<PostOnboardingResource | undefined> {
    return VelmoriApiAdapter.post({ path: surveyPath('should-display'), data: SOURCE, headers: await userHeaders() });
  },

  async sendResponses(answers: PostOnboardingAnswers): Promise<void> {
    const data = { ...answers, ...SOURCE };
    await VelmoriApiAdapter.patch({ path: surveyPath('answer'), data, headers: await userHeaders() });
  },

  loadGoals: () => loadOptions<PostOnboardingGoal>('goals'),

  loadReasons: () => loadOptions<PostOnboardingReason>('reasons-to-start'),

  loadPlanDescription: (planId?: Identifier) =>
    getData<PostOnboardingPlanDescription>(
      api.getPath(['customer', 'v1', 'plan', 'description'], planId ? { planId, ...SOURCE } : SOURCE),
    ),
};
