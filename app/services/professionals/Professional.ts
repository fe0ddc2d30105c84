import type { Identifier } from 'app/services/Identifier';

export interface Professional {
  id: Identifier;
  /** Names the public profile. */
  slug: string;
  displayName: string;
  imageUrl?: string;
  /** The main profession, such as "psychologist". */
  mainType?: string;
  license?: string;
  location?: { region?: string };
  rating?: { value: number; total: number };
}
