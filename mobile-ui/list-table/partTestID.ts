/** The test id of a part of a component, when the component has one. */
export function partTestID(testID: string | undefined, part: string): string | undefined {
  return testID && `${testID}-${part}`;
}
