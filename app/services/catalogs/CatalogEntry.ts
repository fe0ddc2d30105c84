import type { Identifier } from 'app/services/Identifier';

/** A specialty, complaint, language, ethnicity or tag that the search offers to choose from. */
export interface CatalogEntry {
  id: Identifier;
  name: string;
  taxonomyId?: Identifier;
}
