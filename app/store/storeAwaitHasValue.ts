import type { RootState } from './RootState';
import { storeRef } from './storeRef';

/** Resolves once the selector gives the value, however long that takes. */
export function storeAwaitHasValue<Value>(
  selector: (state: RootState) => Value | Promise<Value>,
  value: Value,
): Promise<Value> {
  return new Promise((resolve, reject) => {
    const check = async () => {
      try {
        if ((await selector(storeRef.getState())) !== value) return;
        resolve(value);
      } catch (error) {
        reject(error);
      }
      unsubscribe();
    };
    // Subscribing comes first: a change made while a slow selector is awaited would be missed for ever.
    const unsubscribe = storeRef.subscribe(check);
    check();
  });
}
