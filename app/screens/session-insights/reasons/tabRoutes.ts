import { I18n } from 'app/config/translations/I18n';
import type { TaxonomyGroup } from 'app/services/taxonomy/TaxonomyApi';
import { plainLetters } from 'mobile-ui/fuzzy-search/plainLetters';

export interface ReasonsRoute {
  key: string;
  title: string;
  children: TaxonomyGroup[];
}

/** A tab with all reasons by name, then one for each group, even an empty one, so that no tab changes its position. */
export function generateTabRoutes(groups: TaxonomyGroup[] = []): ReasonsRoute[] {
  const tabs = groups.map(({ taxonomyId, name, children = [] }) => ({
    key: String(taxonomyId),
    title: name,
    children,
  }));
  const all = tabs.flatMap(({ children }) => children).sort((one, other) => one.name.localeCompare(other.name));
  return [{ key: 'all', title: I18n.t('UTILS.ALL'), children: all }, ...tabs];
}

// An accent whose letter has not been typed yet is dropped too.
const fold = (text: string) => plainLetters(text.trim()).replace(/[\u0300-\u036f]|[´`^~]/g, '');

function filterSearchReasons(keyword: string, groups: TaxonomyGroup[] = []): TaxonomyGroup[] {
  const wanted = fold(keyword);
  return groups.map((group) => ({
    ...group,
    children: group.children?.filter(({ name }) => fold(name).includes(wanted)),
  }));
}

/** The shown tab stays while it has reasons; else the first group that has any is shown; else all. */
export function filterTabRoutes(groups: TaxonomyGroup[] | undefined, index: number, keyword: string) {
  const routes = generateTabRoutes(filterSearchReasons(keyword, groups));
  const firstGroup = routes.findIndex(({ children }, place) => place > 0 && children.length > 0);
  return { routes, index: routes[index]?.children.length ? index : Math.max(0, firstGroup) };
}
