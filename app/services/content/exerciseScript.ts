import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { httpGet } from 'app/services/legacy-http/httpRequests';
import { isRecord } from 'app/utils/isRecord';

export interface ScriptMessage {
  /** What the app says, or the alternative text of `image`. */
  text: string;
  image?: string;
}

/** What the app says, and the one answer that leads on. */
export interface ScriptStep {
  messages: ScriptMessage[];
  action: string;
}

const bucket = new ApiService(Environment.CONTENT_BUCKET_URL, 'typeform');

/** An exercise told as a chat. Fails for an exercise without a file; a file without usable steps gives none. */
export async function fetchExerciseScript(contentId: Identifier): Promise<ScriptStep[] | undefined> {
  const script: unknown = await httpGet({ path: bucket.getPath([`${contentId}.json`]) });
  return Array.isArray(script) && script.length > 0 && script.every(isStep) ? script : undefined;
}

function isStep(step: unknown): step is ScriptStep {
  return (
    isRecord(step) && typeof step.action === 'string' && Array.isArray(step.messages) && step.messages.every(isRecord)
  );
}
