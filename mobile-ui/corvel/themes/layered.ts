import { isRecord } from 'app/utils/isRecord';

/** What one layer of a theme changes: any part of it, at any depth. */
export type Layer<Theme> = Theme extends object ? { [Name in keyof Theme]?: Layer<Theme[Name]> } : Theme;

/** The base with the layers over it, the last on top. */
export function layered<Theme>(base: Theme, ...layers: (Layer<NoInfer<Theme>> | false | undefined)[]): Theme {
  return layers.reduce<unknown>((below, layer) => (layer ? merge(below, layer) : below), base) as Theme;
}

function merge(below: unknown, above: unknown): unknown {
  if (!isRecord(below) || !isRecord(above)) return above;
  const changes = Object.entries(above).map(([name, value]) => [name, merge(below[name], value)]);
  return { ...below, ...Object.fromEntries(changes) };
}
