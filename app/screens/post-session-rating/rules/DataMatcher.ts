/**
 * Compares one value with one condition, which is the smallest part of a rule of the rating sheet.
 */
export const ComparisonTypes = {
  Equal: 'equal',
  Includes: 'includes',
  NotIncludes: 'not-includes',
  Exists: 'exists',
  Bigger: 'bigger',
  BiggerEqual: 'bigger-equal',
} as const;

export type Match =
  | { comparison: 'equal'; value: unknown }
  | { comparison: 'includes' | 'not-includes'; values: readonly unknown[] }
  | { comparison: 'exists' }
  | { comparison: 'bigger' | 'bigger-equal'; value: number };

/** Strict: an absent value is neither false nor 0. */
export function DataMatcher(value: unknown, match: Match): boolean {
  // The comparison narrows the type of `match`, so each case sees just the fields that belong to
  // it.
  switch (match.comparison) {
    case ComparisonTypes.Equal:
      return value === match.value;
    case ComparisonTypes.Includes:
      return match.values.includes(value);
    case ComparisonTypes.NotIncludes:
      // An absent value passes, unless the list itself holds it.
      return !match.values.includes(value);
    case ComparisonTypes.Exists:
      return value !== null && value !== undefined;
    case ComparisonTypes.Bigger:
      // Without the type check, JavaScript would convert the value first: "3" would count as 3,
      // and null as 0.
      return typeof value === 'number' && value > match.value;
    case ComparisonTypes.BiggerEqual:
      return typeof value === 'number' && value >= match.value;
  }
}
