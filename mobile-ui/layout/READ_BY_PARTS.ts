/**
 * For a view that has a role and holds plain texts. Android would name it after all of them, so that a screen reader says
 * them together and then each again.
 */
export const READ_BY_PARTS = { importantForAccessibility: 'no' } as const;
