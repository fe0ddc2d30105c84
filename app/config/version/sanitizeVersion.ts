/** Exactly three parts: 33 is "33.0.0", "10.3.1.5" is "10.3.1". */
export function sanitizeVersion(version: string | number): string {
  const [major, minor, patch] = String(version).split('.');
  return [major, minor, patch].map((part) => part || '0').join('.');
}
