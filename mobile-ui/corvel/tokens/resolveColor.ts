import { isRecord } from 'app/utils/isRecord';
import { baseTokens } from './baseTokens';

type PathsOf<Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string ? `${Name}` : `${Name}.${PathsOf<Group[Name]>}`;
}[keyof Group & (string | number)];

/** "brand.pure", "neutral.dark.400", … */
export type ColorPath = PathsOf<typeof baseTokens.color>;
export type CorvelColor = ColorPath | (string & {});

/** The colour of a token path. Any other text is a colour already. */
export function resolveColor(color: CorvelColor): string {
  const token = color
    .split('.')
    .reduce<unknown>((group, name) => (isRecord(group) ? group[name] : undefined), baseTokens.color);
  return typeof token === 'string' ? token : color;
}
