export const PASSWORD_MIN_LENGTH = 6;
export const NAME_MIN_LENGTH = 1;

/** The length of "DD/MM/YYYY". */
export const MIN_BIRTHDAY_LENGTH = 10;
export const MIN_BIRTHDAY_YEARS = 4;
export const MAX_BIRTHDAY_YEARS = 100;

/** Checks the form alone, not whether the date exists. */
export const BIRTHDATE_REGEX = /^\d{2}\/\d{2}\/\d{4}$/;

const WORD = /[^<>()[\]\\.,;:\s@"]+/.source;
const LOCAL_PART = `${WORD}(\\.${WORD})*|".+"`;
const NUMERIC_HOST = /\[\d{1,3}(\.\d{1,3}){3}\]/.source;
const NAMED_HOST = /([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}/.source;

export const EMAIL_REGEX = new RegExp(`^(${LOCAL_PART})@(${NUMERIC_HOST}|${NAMED_HOST})$`);
