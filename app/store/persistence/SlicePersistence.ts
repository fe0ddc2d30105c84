import type { ShapeCheck } from './is';

export type StoredFields = Record<string, unknown>;

export interface SlicePersistence<State> {
  /** The record lies in the storage under "persist:" and this key. */
  key: string;
  version: number;
  /** Only these fields are stored. */
  whitelist?: (keyof State & string)[];
  /** All fields but these are stored. */
  blacklist?: (keyof State & string)[];
  /** Changes a field on its way into the storage. */
  transforms?: { [Field in keyof State]?: (value: State[Field]) => State[Field] };
  /** Each migration stands under the version that it leads to. */
  migrations?: Record<number, (stored: StoredFields) => StoredFields>;
  /** Asked after migrating. A record that does not fit is dropped, and the slice begins anew. */
  fits: ShapeCheck;
  /**
   * For changes too frequent to be written one by one: those made by the action types in `of` wait for a type in
   * `until`, for another change of the slice, or for the app to leave the foreground.
   */
  deferral?: { of: string[]; until: string[] };
}
