import { LoggerService } from 'app/config/logging/LoggerService';

/** The value at a dotted path such as "location.region". A missing field is logged; a null one is not. */
export function getValueFromJSON(source: unknown, path: string): unknown {
  let value = source;
  for (const field of path.split('.')) {
    if (value === null) return undefined;
    value = Reflect.get(Object(value), field);
    if (value === undefined) {
      LoggerService.error(new Error(`Campo ${path} não encontrado no JSON`));
      return undefined;
    }
  }
  return value;
}
