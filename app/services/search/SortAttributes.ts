export const SortAttributes = {
  Availability: 'availability',
  Rating: 'rating',
  Popularity: 'popularity',
  Price: 'price',
  Score: 'score',
} as const;

export type SortAttribute = (typeof SortAttributes)[keyof typeof SortAttributes];
