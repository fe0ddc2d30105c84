/** Where the user goes, sent as the `to` parameter. */
export const TO_TYPE = {
  SearchProfession: 'search_professional',
  MySessions: 'my_sessions',
} as const;
