/** Warnings of the navigation packages that ask nothing of us, by their first words. */
export const KNOWN_WARNINGS = [
  // Two navigators bear the name of their first screen.
  'Found screens with the same name nested',
  // The state is never stored.
  'Non-serializable values were found',
  // The stack package reads it as it loads, and does without it once it is gone.
  'InteractionManager has been deprecated',
];
