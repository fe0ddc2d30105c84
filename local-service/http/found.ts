import { Refusal } from './Refusal';

/** The record, or a 404 with the given code. */
export function found<T>(record: T | undefined, code: string): T {
  if (record === undefined) throw new Refusal(404, code, 'Não encontramos o que você procurou.');
  return record;
}
