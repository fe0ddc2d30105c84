import type { Identifier } from 'app/services/Identifier';

/** A theme to search by. It stands for the reasons in `complaintIds`. */
export interface SearchTag {
  id: number;
  name: string;
  type: 'main-topic' | 'subtopic' | 'specialty';
  meta?: { complaintIds?: Identifier[] };
}
