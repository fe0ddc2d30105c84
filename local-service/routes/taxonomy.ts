/*
 * Serves the fixed lists of reasons, emotions and specialties. Both routes ask for a profile
 * first, choose a list by a query parameter and cut it with `pageOf`.
 */
import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { MOOD_EMOTIONS, MOOD_REASON_GROUPS } from 'local-service/data/moodTaxonomy';
import { SESSION_REASON_GROUPS } from 'local-service/data/sessionReasons';
import { PROFESSIONAL_REASONS, SPECIALTIES } from 'local-service/data/taxonomy';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';

/**
 * The keys are the accepted values of `context`, so an entry added here is served without another
 * change.
 */
const GROUPS = {
  session_reason: SESSION_REASON_GROUPS,
  professional_reason: PROFESSIONAL_REASONS,
  mood_tracker_emotion: MOOD_EMOTIONS,
  mood_tracker_reason: MOOD_REASON_GROUPS,
};
/**
 * `Object.keys` is typed as plain strings; the cast lets the chosen value index `GROUPS`.
 */
const CONTEXTS = Object.keys(GROUPS) as (keyof typeof GROUPS)[];

export function taxonomyRoutes(server: FastifyInstance) {
  server.get('/main/taxonomy', async (request) => {
    requireProfile(request);
    const query = new Fields(request.query);
    // Only the items are sent, without the rest of what `pageOf` returns.
    return pageOf<object>(GROUPS[query.oneOf('context', CONTEXTS)], query, 150).data;
  });

  server.get('/main/taxonomy/search', async (request) => {
    requireProfile(request);
    const query = new Fields(request.query);
    // `oneOf` is given two values, so what is not a specialty here is a reason.
    const isSpecialty = query.oneOf('category', ['specialty', 'reason']) === 'specialty';
    return pageOf<object>(isSpecialty ? SPECIALTIES : PROFESSIONAL_REASONS, query, 150).data;
  });
}
