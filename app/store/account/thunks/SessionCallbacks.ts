import type { SessionUser } from 'app/services/session/SessionUser';

export type OnSessionStarted = (user: SessionUser) => void;
export type OnSessionError = (error: unknown) => void;
