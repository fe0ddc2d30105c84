import { useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import { useEffect, useEffectEvent, useState } from 'react';

const COUNT_DELAY_MS = 300;

/** What the open modal edits. */
interface Draft {
  /** The search's filter when the copy was taken. */
  openedWith: ProfessionalsFilter;
  filters: ProfessionalsFilter;
  total: number;
  count: 'known' | 'fetching' | 'failed';
}

const { deepDifferent } = ObjectUtils;

/** The fields that the person has changed. Only these are committed, so that what changed outside meanwhile stays. */
function changedFields({ openedWith, filters }: Draft) {
  const before = new Map(Object.entries(openedWith));
  return Object.fromEntries(Object.entries(filters).filter(([name, value]) => deepDifferent(value, before.get(name))));
}

/** The modal edits a copy of the filter and counts its results. However it closes, the copy is committed. */
export function useChangeManagementFilters() {
  const search = useSearchProfessional();
  const { visible, setHidden } = search.filterModalVisibility;
  const [draft, setDraft] = useState<Draft>();
  const change = (fields: Partial<Draft>) => setDraft((former) => former && { ...former, ...fields });

  // A search that runs has no total yet, so the copy waits for its end.
  if (visible && !draft && !search.isLoading) {
    const count = search.hasFailed && search.data.length === 0 ? 'failed' : 'known';
    setDraft({ openedWith: search.filters, filters: search.filters, total: search.total, count });
  }

  const isOutdated = draft !== undefined && deepDifferent(search.filters, draft.openedWith);
  useEffect(() => {
    if (isOutdated) setHidden();
  }, [isOutdated, setHidden]);

  const applyFilters = useEffectEvent(() => {
    if (!draft) return;
    const fields = changedFields(draft);
    setDraft(undefined);
    if (Object.keys(fields).length === 0) return;
    search.setPartialFilter(fields);
    search.resetViewedProfessionals();
  });
  useEffect(() => {
    if (!visible) applyFilters();
  }, [visible]);

  const getProfessionalsCount = useEffectEvent((filters: ProfessionalsFilter, signal: AbortSignal) => {
    if (search.searchIsBlocked) return change({ count: 'known' });
    search.findProfessionalsOnlyCount(filters, signal).then(
      ({ total }) => signal.aborted || change({ total, count: 'known' }),
      (error) => {
        if (signal.aborted) return;
        change({ count: 'failed' });
        search.displayErrorOnFindProfessionals(error);
      },
    );
  });
  const uncounted = draft?.count === 'fetching' ? draft.filters : undefined;
  useEffect(() => {
    if (!uncounted) return;
    const request = new AbortController();
    const timer = setTimeout(() => getProfessionalsCount(uncounted, request.signal), COUNT_DELAY_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [uncounted]);

  return {
    filters: draft?.filters ?? search.filters,
    total: draft?.total ?? search.total,
    filterLoading: !draft || isOutdated,
    isFetchingCount: draft?.count === 'fetching',
    hasCountFailed: draft?.count === 'failed',
    changeFilters(fields: Partial<ProfessionalsFilter>) {
      setDraft((former) => former && { ...former, filters: { ...former.filters, ...fields }, count: 'fetching' });
    },
    clearFilters() {
      setDraft(undefined);
      search.clearAllFilters();
    },
  };
}
