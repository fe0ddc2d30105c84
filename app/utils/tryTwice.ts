/** A read of the phone's storage may fail for a moment, so only a second failure counts. */
export function tryTwice<Value>(read: () => Promise<Value>): Promise<Value> {
  return read().catch(read);
}
