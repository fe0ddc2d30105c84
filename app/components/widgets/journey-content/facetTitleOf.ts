import { findText } from 'app/config/translations/findText';

/** The name of a facet of well-being, such as "burnout", for people to read. Nothing for any other text. */
export function facetTitleOf(name?: string): string | undefined {
  return typeof name === 'string' ? findText(`OMVI.MICRO_FACET.${name.toUpperCase()}`) : undefined;
}
