export function isAppLink(url: string): boolean {
  return url.toLowerCase().startsWith('velmori://');
}
