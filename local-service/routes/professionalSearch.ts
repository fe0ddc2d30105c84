import { PROFESSIONAL_DEFAULT_TYPES } from 'app/config/tables/PROFESSIONAL_DEFAULT_TYPES';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { findCaller } from 'local-service/credentials/findCaller';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { ETHNICITIES, LANGUAGES, PRICE_RANGES, SEARCH_TAGS } from 'local-service/data/searchCatalogs';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import { describeProfessional } from 'local-service/rules/describeProfessional';
import { searchProfessionals } from 'local-service/rules/searchProfessionals';
import type { Service } from 'local-service/Service';

const CATALOGS = {
  'search/categories': { categories: PRICE_RANGES.map(({ id, name }) => ({ id, name })) },
  'search/languages': { languages: LANGUAGES },
  'search/ethnicities': { ethnicities: ETHNICITIES },
  'professionals/professionalTypes': { professionalTypes: PROFESSIONAL_DEFAULT_TYPES },
};

export function professionalSearchRoutes(server: FastifyInstance, service: Service) {
  async function search(request: FastifyRequest) {
    const { subscription } = await findCaller(service, request);
    const query = new Fields(request.query);
    const matches = searchProfessionals(query, subscription);
    const totals = { total: matches.length, totalOnline: matches.filter(({ isOnline }) => isOnline).length };
    if (query.flag('onlyCount', false)) return totals;
    const professionals = pageOf(matches, query, 10).data.map((match) => describeProfessional(match, subscription));
    return { professionals, ...totals };
  }

  server.get('/main/search/professionals', search);
  server.get('/main/professionals', search);

  for (const [path, catalog] of Object.entries(CATALOGS)) {
    server.get(`/main/${path}`, async (request) => {
      requireProfile(request);
      return catalog;
    });
  }

  server.get('/main/search/v2/tags', async (request) => {
    requireProfile(request);
    const wanted = new Fields(request.query).oneOf('type', ['main-topic', 'subtopic', 'specialty']);
    return { tags: SEARCH_TAGS.filter(({ type }) => type === wanted) };
  });
}
