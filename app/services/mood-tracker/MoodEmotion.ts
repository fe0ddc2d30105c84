import type { TaxonomyGroup } from 'app/services/taxonomy/TaxonomyApi';

/** A save sends `id`; events and levels go by `taxonomyId`. So it is with reasons. */
export type MoodEmotion = Omit<TaxonomyGroup, 'children'>;

export type MoodReason = Pick<TaxonomyGroup, 'id' | 'taxonomyId' | 'name'>;

export interface MoodReasonGroup extends Pick<TaxonomyGroup, 'id' | 'name' | 'icon'> {
  children?: MoodReason[];
}
