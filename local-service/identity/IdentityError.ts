/** A refusal of the identity emulator; the message is its code, such as "EMAIL_EXISTS". */
export class IdentityError extends Error {}
