const VERSION = /^v?(\d+)(?:\.(\d+))?(?:\.(\d+))?(?:-([0-9a-z.-]+))?(?:\+[0-9a-z.-]+)?$/i;

type Order = -1 | 0 | 1;

/**
 * Semantic Versioning precedence: -1 when `a` is the earlier one, 1 when it is the later one.
 * Missing parts count as zero ("15.0" is "15.0.0"). Throws for what is no version.
 */
export function compareVersions(a: string | number, b: string | number): Order {
  const left = parse(a);
  const right = parse(b);
  return compareLists(left.numbers, right.numbers) || comparePreReleases(left.preRelease, right.preRelease);
}

function parse(version: string | number) {
  const match = VERSION.exec(String(version).trim());
  if (!match) throw new Error(`Not a version: "${version}"`);
  const [, major = '0', minor = '0', patch = '0', preRelease] = match;
  return { numbers: [major, minor, patch], preRelease: preRelease?.split('.') };
}

function comparePreReleases(a?: string[], b?: string[]): Order {
  // A release comes after all of its pre-releases.
  return a && b ? compareLists(a, b) : orderOf(a ? 0 : 1, b ? 0 : 1);
}

function compareLists(a: string[], b: string[]): Order {
  for (const [index, identifier] of a.entries()) {
    const other = b[index];
    const order = other === undefined ? 0 : compareIdentifiers(identifier, other);
    if (order) return order;
  }
  return orderOf(a.length, b.length);
}

function compareIdentifiers(a: string, b: string): Order {
  const isANumber = /^\d+$/.test(a);
  const isBNumber = /^\d+$/.test(b);
  if (isANumber && isBNumber) return orderOf(Number(a), Number(b));
  if (isANumber || isBNumber) return isANumber ? -1 : 1;
  return orderOf(a, b);
}

function orderOf<Value>(a: Value, b: Value): Order {
  if (a === b) return 0;
  return a < b ? -1 : 1;
}
