export const TestIDs = {
  Loading: 'ContentWrapper.Loading',
  /** Also that of the empty panel. */
  Error: 'ContentWrapper.Error',
  Content: 'ContentWrapper.Content',
} as const;
