import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';

const WIDEST_FIRST = ['xl', 'lg', 'md', 'sm', 'xs'] as const;

type BreakPoint = (typeof WIDEST_FIRST)[number];
/** The least width of each. */
type BreakPoints = Partial<Record<BreakPoint, number>>;

/** For tiles, which a group may make as narrow as a key or as wide as a banner. */
export const TILE_BREAK_POINTS: BreakPoints = { xl: 230, lg: 130, md: 90, sm: 0 };
const DefaultScreenBreakPoints: BreakPoints = { xl: 450, lg: 350, md: 200, sm: 120, xs: 0 };

export function breakPointOf(width: number | undefined, table: BreakPoints, fallback: BreakPoint = 'md'): BreakPoint {
  if (!width) return fallback;
  return WIDEST_FIRST.find((name) => (table[name] ?? Number.POSITIVE_INFINITY) <= width) ?? fallback;
}

/** The break point of the view that gets the returned handler; the fall-back until it has been measured. */
export function useLayoutBreakPoints(table: BreakPoints, fallback?: BreakPoint) {
  const [layout, onLayout] = useOnLayout();
  return [breakPointOf(layout.width, table, fallback), onLayout, layout] as const;
}

export function useScreenBreakPoints(table = DefaultScreenBreakPoints): BreakPoint {
  return breakPointOf(useScreenDimensions().width, table);
}
