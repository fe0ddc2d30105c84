import { LoggerService } from 'app/config/logging/LoggerService';
import type { Subscription } from 'app/services/account/Subscription';
import type { SearchTag } from 'app/services/catalogs/SearchTag';
import { initialFilter } from 'app/services/professionals/initialFilter';
import { SortAttributes } from 'app/services/search/SortAttributes';
import { findSubscriptionIdByPlan } from 'app/store/account/search-filter/filterSubscriptions';
import { is } from 'app/store/persistence/is';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import { parseJson } from 'app/utils/parseJson';
import type { Complaint, SearchOptions, SearchQuery } from './searchArgs';

type Values = Record<string, unknown>;

export type RouteValues = Values & { filters: Values };

const FILTER_KEYS = ['subscriptionId', ...Object.keys(initialFilter)];
const RAW_KEYS = ['subscriptionId', 'from', 'widget', 'title', 'planId', 'specificTags', 'sort', 'hasVideo'];

/** A link carries only texts, so a text is read as JSON. */
function parseRouterFilter(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(parseRouterFilter);
  if (typeof value === 'number' || typeof value === 'boolean') return value;
  if (typeof value !== 'string') return undefined;
  const parsed = parseJson(value);
  // The text stays out of the log: it may be what somebody is looking for.
  if (parsed === undefined) LoggerService.error(new Error('A search parameter is no JSON'), { scope: 'search' });
  return parsed;
}

/** The parameters that are not empty, with the filter's fields apart in `filters`. */
export function readRouteValues(params: object, subscriptions: Subscription[]): RouteValues {
  const entries = Object.entries(params)
    .map(([key, value]): [string, unknown] => [key, RAW_KEYS.includes(key) ? value : parseRouterFilter(value)])
    .filter(([, value]) => value);
  const others = Object.fromEntries(entries.filter(([key]) => !FILTER_KEYS.includes(key)));
  const filters = Object.fromEntries(entries.filter(([key]) => FILTER_KEYS.includes(key)));
  const subscriptionId = others.planId ? findSubscriptionIdByPlan(String(others.planId), subscriptions) : undefined;
  return { ...others, filters: subscriptionId ? { ...filters, subscriptionId } : filters };
}

export const isTag = (value: unknown): value is SearchTag => is.record({ name: is.text })(value);

export const isComplaint = (value: unknown): value is Complaint =>
  is.record({ taxonomyId: is.id, name: is.text })(value);

/** Of several, the complaint wins over the text, and the text over the tag. */
export function queryOf({ tag, searchTerm, complaint }: Values): SearchQuery | undefined {
  if (isComplaint(complaint)) return { complaint };
  if (searchTerm && typeof searchTerm === 'string') return { searchTerm };
  return isTag(tag) ? { tag } : undefined;
}

/** The result screen's own parameters: records and plain texts from the app, JSON texts from a link. */
export function queryOfScreenParams({
  tag,
  searchTerm,
  complaint,
}: {
  tag?: unknown;
  searchTerm?: unknown;
  complaint?: unknown;
}) {
  const decoded = (value: unknown) => (typeof value === 'string' ? parseJson(value) : value);
  const quotedTerm = decoded(searchTerm);
  return queryOf({
    tag: decoded(tag),
    complaint: decoded(complaint),
    searchTerm: typeof quotedTerm === 'string' ? quotedTerm : searchTerm,
  });
}

/** The options that the route names. Those that it doesn't name stay as they are. */
export function optionsOf(values: Values): SearchOptions {
  return ObjectUtils.removeNullable({
    sort: Object.values(SortAttributes).find((sort) => sort === values.sort),
    specificTags: flagOf(values, 'specificTags'),
    hasVideo: flagOf(values, 'hasVideo'),
  });
}

function flagOf(values: Values, name: string): boolean | undefined {
  if (!values[name]) return undefined;
  const flag = parseJson(String(values[name]));
  if (typeof flag === 'boolean') return flag;
  LoggerService.debug(`Error parsing ${name}`);
  return undefined;
}
