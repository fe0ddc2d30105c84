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

const OPTIONS = { scope: 'MoodtrackerProvider' };

const MoodtrackerContext = createContext<MoodtrackerLists | undefined>(undefined);

/** Loads the emotions and reasons to choose from, once for each opening of the flow. */
export function MoodtrackerProvider({ children }: { children: ReactNode }) {
  const emotions = useRequest(getEmotions, [], OPTIONS);
  const reasons = useRequest(getReasons, [], OPTIONS);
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

/** Without an emotion nothing can be recorded, so an empty list is a failure. */
async function getEmotions(): Promise<MoodEmotion[]> {
  const emotions = await getTaxonomyGroup(TaxonomyGroupContext.MoodTrackerEmotion);
  if (emotions.length === 0) throw new Error('The reply holds no emotion');
  return emotions;
}

/** The save button shows only once a reason is chosen, so a reply without reasons is a failure. */
async function getReasons(): Promise<MoodReasonGroup[]> {
  const groups = await getTaxonomyGroup(TaxonomyGroupContext.MoodTrackerReason);
  if (!groups.some(({ children }) => children?.length)) throw new Error('The reply holds no reason');
  return groups;
}
