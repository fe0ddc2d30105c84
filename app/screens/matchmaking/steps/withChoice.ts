/** The list with these ids at its end, each once, or without them. */
export function withChoice<Id>(list: readonly Id[], ids: readonly Id[], isChosen: boolean): Id[] {
  return isChosen ? [...new Set([...list, ...ids])] : list.filter((id) => !ids.includes(id));
}
