import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import { listIn } from 'app/services/listIn';
import { readList } from 'app/services/readList';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toTerm } from 'app/services/taxonomy/toTerm';
import type { CatalogEntry } from './CatalogEntry';
import type { SearchTag } from './SearchTag';

interface CatalogQuery {
  country: string;
  lang: string;
}

const LIMIT = 150;

const api = () => new ApiService(Environment.APP_URL_API, 'search');

async function getCatalog(name: string, { country, lang }: CatalogQuery): Promise<CatalogEntry[]> {
  const reply = await VelmoriApiAdapter.get({
    path: api().getPath([name], { country: country.toLowerCase(), limit: LIMIT }),
    headers: { 'Accept-Language': lang },
  });
  return readList(listIn(reply, name), toTerm<CatalogEntry>, name);
}

export const LanguageApi = { getLanguages: (query: CatalogQuery) => getCatalog('languages', query) };

export const EthnicityApi = { getEthnicities: (query: CatalogQuery) => getCatalog('ethnicities', query) };

export const TagApi = {
  async findTags(type: SearchTag['type']): Promise<SearchTag[]> {
    const reply = await VelmoriApiAdapter.get({ path: api().getPath(['v2', 'tags'], { type, limit: LIMIT }) });
    return readList(listIn(reply, 'tags'), toTerm<SearchTag>, 'tags');
  },
};
