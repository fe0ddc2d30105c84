export const CONCIERGE_MODULE = 'concierge';
export const CONCIERGE_RESULT = 'conciergeResult';
export const CONCIERGE_TRIAGE = 'conciergeTriage';
export const CONCIERGE_ROOT = `${CONCIERGE_MODULE}_ROOT`;
