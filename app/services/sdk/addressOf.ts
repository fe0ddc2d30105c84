import { ApiService } from 'app/services/ApiService';
import type { HttpRequest } from './HttpRequest';

/** The address with its query. A parameter without a value is left out, and a list travels as one JSON text. */
export function addressOf({ url, options }: HttpRequest): string {
  const pairs = Object.entries(options.params ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => [key, Array.isArray(value) ? JSON.stringify(value) : value]);
  return new ApiService(url).getPath(Object.fromEntries(pairs));
}
