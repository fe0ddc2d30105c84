/** The id of a server's record: some services count, others name. */
export type Identifier = number | string;
