import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { CatalogEntry } from './CatalogEntry';
import type { SearchTag } from './SearchTag';

interface CatalogQuery {
  country: string;
  lang: string;
}

const LIMIT = 150;

const api = () => new ApiService(Environment.APP_URL_API, 'search');

function getCatalog<Name extends string>(name: Name, { country, lang }: CatalogQuery) {
  return VelmoriApiAdapter.get<Partial<Record<Name, CatalogEntry[]>>>({
    path: api().getPath([name], { country: country.toLowerCase(), limit: LIMIT }),
    headers: { 'Accept-Language': lang },
  });
}

export const LanguageApi = { getLanguages: (query: CatalogQuery) => getCatalog('languages', query) };

export const EthnicityApi = { getEthnicities: (query: CatalogQuery) => getCatalog('ethnicities', query) };

export const TagApi = {
  findTags: (type: SearchTag['type']) =>
    VelmoriApiAdapter.get<{ tags: SearchTag[] }>({ path: api().getPath(['v2', 'tags'], { type, limit: LIMIT }) }),
};
