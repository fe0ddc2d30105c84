import { type ColorPath, resolveColor } from './tokens/resolveColor';

/** `const [brand, ink] = useColors('brand.pure', 'neutral.dark.400')` */
export function useColors<Paths extends ColorPath[]>(...paths: Paths) {
  // `map` is typed as a plain array; the cast restores one string for each path, in order.
  return paths.map(resolveColor) as { [Index in keyof Paths]: string };
}
