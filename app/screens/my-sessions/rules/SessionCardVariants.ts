/** The list that a card stands in. */
export const SessionCardVariants = { NextSession: 'next-session', History: 'history' } as const;

export type SessionCardVariant = (typeof SessionCardVariants)[keyof typeof SessionCardVariants];
