import { useRequest } from 'app/components/requests/useRequest';
import type { MoodEmotion, MoodReasonGroup } from 'app/services/mood-tracker/MoodEmotion';
import { getTaxonomyGroup, TaxonomyGroupContext } from 'app/services/taxonomy/TaxonomyApi';
import { createContext, type ReactNode, useContext } from 'react';

interface MoodtrackerLists {
  /** Null until loaded. */
  emotions: MoodEmotion[] | null;
  reasons: MoodReasonGroup[] | null;
  emotionsError: unknown;
  reasonsError: unknown;
  fetchEmotions: () => Promise<void>;
  fetchReasons: () => Promise<void>;
}

const MoodtrackerContext = createContext<MoodtrackerLists | undefined>(undefined);

/** Loads what there is to choose from, once for each opening of the flow. */
export function MoodtrackerProvider({ children }: { children: ReactNode }) {
  const emotions = useTaxonomyGroup(TaxonomyGroupContext.MoodTrackerEmotion);
  const reasons = useTaxonomyGroup(TaxonomyGroupContext.MoodTrackerReason);
  const lists = {
    emotions: emotions.data ?? null,
    reasons: reasons.data ?? null,
    emotionsError: emotions.error,
    reasonsError: reasons.error,
    fetchEmotions: emotions.reload,
    fetchReasons: reasons.reload,
  };
  return <MoodtrackerContext value={lists}>{children}</MoodtrackerContext>;
}

export function useMoodtracker(): MoodtrackerLists {
  const lists = useContext(MoodtrackerContext);
  if (!lists) throw new Error('useMoodtracker should be used inside a MoodtrackerProvider');
  return lists;
}

function useTaxonomyGroup(context: TaxonomyGroupContext) {
  return useRequest(() => getTaxonomyGroup(context), [context], { scope: 'MoodtrackerProvider' });
}
