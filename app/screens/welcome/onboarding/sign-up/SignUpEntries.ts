/** Each entry has a step of the same name. */
export type SignUpField = 'name' | 'email' | 'password';

export type SignUpEntries = Record<SignUpField, string>;
