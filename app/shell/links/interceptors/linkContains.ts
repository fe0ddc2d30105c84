/** Looks anywhere in the link, its query included, and ignores case. */
export function linkContains(link: string, text: string): boolean {
  return link.toLowerCase().includes(text.toLowerCase());
}
