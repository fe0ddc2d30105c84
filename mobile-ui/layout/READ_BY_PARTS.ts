/**
 * For a view whose role merely groups plain texts, such as a list. Android would name it after all of them, so that a
 * screen reader says them together and then each again. Never for a button: the screen reader would pass it over.
 */
export const READ_BY_PARTS = { importantForAccessibility: 'no' } as const;
