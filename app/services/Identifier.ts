/** The id of a server's record: a number in some services, a text in others. */
export type Identifier = number | string;
