export const ONE_TIME_CODE_LENGTH = 6;
