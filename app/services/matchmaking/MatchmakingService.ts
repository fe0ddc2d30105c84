/*
 * Talks to the customer matchmaking endpoints and turns their untyped replies into the data of the
 * form. Every request goes through `send`, which adds the user's headers and insists on a record
 * as the reply. The lists inside are then read entry by entry with `toStep`, `toChoice` and
 * `toProfessional`, and an entry that its reader answers with undefined is left out. The answers
 * to reasons and categories are exchanged for further steps, and a search sends the selections
 * made in the steps.
 */
import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { toProfessional } from 'app/services/professionals/toProfessional';
import { readList } from 'app/services/readList';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import type { CategoryWeight, MatchmakingCategoriesData } from './MatchmakingCategoriesData';
import type { MatchmakingDynamicStep, MatchmakingPreferenceCategory } from './MatchmakingDynamicStep';
import type { MatchmakingReasonsData } from './MatchmakingReasonsData';

/**
 * Used when a search names no `limit` of its own.
 */
export const RECOMMENDATION_LIMIT = 3;

interface Selection {
  id: string;
  selected: unknown[];
}

export interface MatchmakingSearchData {
  /**
   * A step is answered either with one flat selection or with a separate selection for each
   * category.
   */
  steps: (Selection | { id: string; categories: Selection[] })[];
  skip?: number;
  subscriptionId?: Identifier | null;
  limit?: number;
}

interface MatchmakingSearchResult {
  professionals: Professional[];
  searchFilterApplied: { required?: unknown[] };
}

const source = 'mobile-app';
const api = new ApiService(Environment.SERVICES_API);

export const MatchmakingService = {
  async loadReasons(): Promise<MatchmakingReasonsData> {
    const reply = await send('reason');
    // The spread passes the other fields on as the server sent them, unchecked. `reasons` must
    // come after it, or the raw list would replace the one that was read.
    return { ...reply, reasons: readChoices(reply.reasons) };
  },

  async loadCategories(): Promise<MatchmakingCategoriesData> {
    const reply = await send('category-weight');
    return { ...reply, categories: readChoices(reply.categories), options: readChoices(reply.options) };
  },

  /** Gives the further steps that these answers call for. */
  async saveCategoriesOptions({ categories, reasons = [] }: { categories: CategoryWeight[]; reasons?: Identifier[] }) {
    const { steps } = await send('steps', { source, categories, reasons });
    return readList(steps, toStep, 'matchmaking steps');
  },

  async findProfessionals(search: MatchmakingSearchData): Promise<MatchmakingSearchResult> {
    // Defaults stand in for undefined alone: without paging the request asks for limit 3 and skip
    // 0, while a null subscriptionId is passed on as null.
    const { subscriptionId, steps, limit = RECOMMENDATION_LIMIT, skip = 0 } = search;
    const { result, searchFilterApplied } = await send('search', { source, subscriptionId, steps, limit, skip });
    // Both parts are required, so a reply without a result is an error and not a search that found
    // nobody.
    if (!isRecord(result) || !isRecord(searchFilterApplied)) throw new Error('The reply holds no search result');
    return { professionals: readList(result.professionals, toProfessional, 'professionals'), searchFilterApplied };
  },
};

async function send(endpoint: string, data?: object): Promise<Record<string, unknown>> {
  const request = { path: api.getPath(['customer', 'matchmaking', endpoint]), headers: await userHeaders() };
  // The presence of `data` chooses the method: a POST with it, a GET without.
  const reply = await (data ? VelmoriApiAdapter.post({ ...request, data }) : VelmoriApiAdapter.get(request));
  if (!isRecord(reply)) throw new Error(`The reply to "${endpoint}" is empty`);
  return reply;
}

function toStep(record: unknown): MatchmakingDynamicStep | undefined {
  // The id of a step must be text, whereas a choice may also have a number.
  if (!isRecord(record) || typeof record.id !== 'string') return undefined;
  // Reads nested steps with the same function, so an unreadable inner step is dropped alone and
  // its outer step stays.
  const innerSteps = readList(record.innerSteps ?? [], toStep, 'matchmaking steps');
  return { ...record, id: record.id, options: readChoices(record.options), innerSteps };
}

/**
 * A null or missing list reads as an empty one, so the form gets an array either way.
 */
const readChoices = (list: unknown) => readList(list ?? [], toChoice, 'matchmaking choices');

const isChoice = (record: unknown): record is MatchmakingPreferenceCategory =>
  isRecord(record) && ['string', 'number'].includes(typeof record.id) && typeof record.label === 'string';

/** A choice may have `options`, which are choices too. */
function toChoice(record: unknown): MatchmakingPreferenceCategory | undefined {
  // The recursion ends at a choice without `options`, which gets an empty list. A choice that
  // fails the check is dropped together with the choices inside it.
  return isChoice(record) ? { ...record, options: readChoices(record.options) } : undefined;
}
