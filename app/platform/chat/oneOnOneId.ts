import md5 from 'blueimp-md5';

/** The chat service's id of the conversation of two people, whichever of them is named first. */
export function oneOnOneId(one: { id: string }, other: { id: string }): string {
  return md5(JSON.stringify([one.id, other.id].sort())).slice(0, 20);
}
