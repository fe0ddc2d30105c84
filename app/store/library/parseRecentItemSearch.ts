const MOST_RECENT_SEARCHES = 3;

/** The recent searches with this one in front, and without its earlier spellings. */
export function parseRecentItemSearch(recents: string[], keyword: string): string[] {
  const latest = keyword.trim();
  const others = recents.filter((recent) => recent.toLowerCase() !== latest.toLowerCase());
  return [latest, ...others].slice(0, MOST_RECENT_SEARCHES);
}
