import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';

export interface RecommendedProfessional {
  slug: string;
  name?: string;
  displayName?: string;
  imageUrl?: string;
  summary?: string;
}

export interface ExerciseResult {
  title?: string;
  subTitle?: string;
  bodyText?: string;
  professionals: RecommendedProfessional[];
}

/** The server lists three texts and the professionals, which only their places tell apart. */
export interface ExerciseResultReply {
  result?: { content?: string | RecommendedProfessional[] }[];
}

const api = new ApiService(Environment.APP_URL_API, 'content/exercise/result');

export const ExerciseCategoryApi = {
  /** While the result is not ready, this rejects. */
  async findExerciseResultByInteractionId(interactionId: string): Promise<ExerciseResult> {
    const path = api.getPath(['interaction', interactionId]);
    const reply = await VelmoriApiAdapter.get<ExerciseResultReply | undefined>({ path });
    if (!Array.isArray(reply?.result)) throw new Error('The answer holds no result yet.');

    const [title, subTitle, bodyText, professionals] = reply.result.map((entry) => entry?.content);
    return {
      title: asText(title),
      subTitle: asText(subTitle),
      bodyText: asText(bodyText),
      professionals: Array.isArray(professionals) ? professionals.filter((entry) => isRecord(entry) && entry.slug) : [],
    };
  },
};

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);
