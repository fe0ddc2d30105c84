// Forms show the message of these errors under the postal-code field.

export class NonexistentZIPCodeError extends Error {}

export class InvalidZIPCodeError extends Error {}

export class NotFoundZIPCodeError extends Error {}
