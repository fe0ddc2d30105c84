export const START_SCRIPT_LIMIT_KB: number;
