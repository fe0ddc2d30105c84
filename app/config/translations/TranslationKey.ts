import type { lateScopes } from './lateScopes';
import type { startScopes } from './startScopes';

export type ITranslation = typeof startScopes & typeof lateScopes;
export type TranslationParams = Record<string, unknown>;

type LeafPaths<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string ? Name : `${Name}.${LeafPaths<Group[Name]>}`;
}[keyof Group & string];

type GroupPaths<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string ? never : Name | `${Name}.${GroupPaths<Group[Name]>}`;
}[keyof Group & string];

type GroupAt<Group, Path> = Path extends keyof Group
  ? Group[Path]
  : Path extends `${infer Name extends keyof Group & string}.${infer Rest}`
    ? GroupAt<Group[Name], Rest>
    : never;

/** The first name of a key: "AUTH". */
export type Scope = keyof ITranslation;
/** Every path that leads to a group: "AUTH", "AUTH.LOGIN". */
export type Scopes = GroupPaths<ITranslation>;
/** Every path that leads to a text: "AUTH.LOGIN.TITLE". */
export type FullScopes = LeafPaths<ITranslation>;
export type TranslationKey = FullScopes;
/** The keys below one group, relative to it. */
export type KeyIn<Group extends string> = Group extends Scopes ? LeafPaths<GroupAt<ITranslation, Group>> : string;

/**
 * A key that the compiler can read must be one of `Known`. It accepts any key that is only complete at run time, such
 * as `TYPE.${reply.type}`.
 */
export type Checked<Key extends string, Known extends string> = Key extends Known
  ? Key
  : Record<never, never> extends Record<Key, true>
    ? Key
    : Known;
