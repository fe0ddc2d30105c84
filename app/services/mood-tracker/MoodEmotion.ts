import type { TaxonomyGroup } from 'app/services/taxonomy/TaxonomyApi';

/** A save sends the `id` of emotions and reasons; events and levels go by their `taxonomyId`. */
export type MoodEmotion = Omit<TaxonomyGroup, 'children'>;

export type MoodReason = Pick<TaxonomyGroup, 'id' | 'taxonomyId' | 'name'>;

export interface MoodReasonGroup extends Pick<TaxonomyGroup, 'id' | 'name' | 'icon'> {
  children?: MoodReason[];
}
