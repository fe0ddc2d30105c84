import { Environment } from 'app/config/environment/Environment';
import { isRecord } from 'app/utils/isRecord';

type Segment = string | number | false | null | undefined;
type Query = Record<string, unknown>;

/** Builds the addresses of one service. Callers pass each part of a path on its own, and encode nothing. */
export class ApiService {
  constructor(
    readonly serviceUrl: string = Environment.APP_URL_API,
    readonly servicePath?: string,
  ) {}

  getPath(query?: Query): string;
  getPath(segments: Segment[], query?: Query): string;
  getPath(first?: Segment[] | Query, second?: Query): string {
    const [segments, query] = Array.isArray(first) ? [first, second] : [[], first];
    const path = [this.serviceUrl, this.servicePath, ...segments.map(encodeSegment)].filter(Boolean).join('/');
    const pairs = Object.entries(query ?? {}).map(encodePair);
    return pairs.length > 0 ? `${path}?${pairs.join('&')}` : path;
  }
}

function encodeSegment(segment: Segment): string {
  // 0 is an id like any other.
  if (!segment && segment !== 0) return '';
  return encodeURIComponent(segment);
}

function encodePair([key, value]: [string, unknown]): string {
  const text = isRecord(value) ? JSON.stringify(value) : String(value ?? '');
  return `${encodeURIComponent(key)}=${encodeURIComponent(text)}`;
}
