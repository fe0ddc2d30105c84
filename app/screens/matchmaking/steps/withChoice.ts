/** Adds the ids to the list when `isChosen`, each only once, and otherwise removes them. */
export function withChoice<Id>(list: readonly Id[], ids: readonly Id[], isChosen: boolean): Id[] {
  return isChosen ? [...new Set([...list, ...ids])] : list.filter((id) => !ids.includes(id));
}
