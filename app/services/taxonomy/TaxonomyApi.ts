import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { CatalogEntry } from 'app/services/catalogs/CatalogEntry';
import type { Identifier } from 'app/services/Identifier';
import { readList } from 'app/services/readList';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toTerm } from './toTerm';

export const TaxonomyGroupContext = {
  MoodTrackerReason: 'mood_tracker_reason',
  MoodTrackerEmotion: 'mood_tracker_emotion',
  SessionReason: 'session_reason',
  ProfessionalReason: 'professional_reason',
  TriageOnboardReason: 'triage_onboard_reason',
} as const;

export type TaxonomyGroupContext = (typeof TaxonomyGroupContext)[keyof typeof TaxonomyGroupContext];

export const TaxonomySearchCategory = { Reason: 'reason', Specialty: 'specialty' } as const;

export type TaxonomySearchCategory = (typeof TaxonomySearchCategory)[keyof typeof TaxonomySearchCategory];

export interface TaxonomyGroup {
  /** The id of this node. */
  id: Identifier;
  /** The id of the term that the node stands for. */
  taxonomyId: Identifier;
  name: string;
  /** The address of a picture. */
  icon?: string;
  children?: TaxonomyGroup[];
}

const DEFAULT_LIMIT = 150;

const api = () => new ApiService(Environment.APP_URL_API, 'taxonomy');

async function getTerms<Term extends CatalogEntry>(path: string): Promise<Term[]> {
  return readList(await VelmoriApiAdapter.get({ path }), toTerm<Term>, 'terms');
}

/** The named terms of a context: themes of a session, emotions, reasons to look for a professional. */
export function getTaxonomyGroup(context: TaxonomyGroupContext, limit = DEFAULT_LIMIT): Promise<TaxonomyGroup[]> {
  return getTerms(api().getPath({ context, limit }));
}

export function getSearchTaxonomy(category: TaxonomySearchCategory, limit = DEFAULT_LIMIT): Promise<CatalogEntry[]> {
  return getTerms(api().getPath(['search'], { category, limit }));
}
