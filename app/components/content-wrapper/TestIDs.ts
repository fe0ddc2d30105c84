export const TestIDs = {
  Loading: 'ContentWrapper.Loading',
  /** The empty panel has this one too. */
  Error: 'ContentWrapper.Error',
  Content: 'ContentWrapper.Content',
} as const;
