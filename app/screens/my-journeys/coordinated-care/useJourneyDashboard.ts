import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import type { JourneyTab } from 'app/services/journeys/CareJourney';
import { MyJourneyService } from 'app/services/journeys/MyJourneyService';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { useEffect, useRef, useState } from 'react';
import { findAndNormalizeJourneyContents } from './findAndNormalizeJourneyContents';

interface JourneyDashboard {
  title?: string;
  /** A tab that has not been loaded has no sections. */
  tabs: JourneyTab[];
  /** The tab on which the screen opens. */
  firstIndex: number;
  /** The tab that the last request has brought. */
  loadedTab?: JourneyTab;
}

async function loadFirst(journeyId?: Identifier, tabKey?: string): Promise<JourneyDashboard> {
  const { header, tabs: listed } = await MyJourneyService.getJourneyTabs(journeyId);
  if (!listed) throw new Error('The journey came without its tabs');
  const loaded = (await MyJourneyService.getJourneyTabContent(journeyId, tabKey || listed[0]?.key)).tabs;
  if (!loaded) throw new Error('The first tab came without its content');

  const [loadedTab] = loaded;
  const tabs = listed.map((tab) => ({ ...tab, sections: tab.key === loadedTab?.key ? loadedTab.sections : [] }));
  const firstIndex = Math.max(
    tabs.findIndex(({ sections }) => sections.length > 0),
    0,
  );
  return { title: header?.title, tabs, firstIndex, loadedTab };
}

/** A reply without the tab leaves everything as it is. */
async function loadTab(
  journeyId: Identifier | undefined,
  held: JourneyDashboard,
  index: number,
): Promise<JourneyDashboard> {
  const [loadedTab] = (await MyJourneyService.getJourneyTabContent(journeyId, held.tabs[index]?.key)).tabs ?? [];
  if (!loadedTab) return held;
  const tabs = held.tabs.map((tab, place) =>
    place === index ? { ...tab, title: loadedTab.title || tab.title, sections: loadedTab.sections } : tab,
  );
  return { ...held, tabs, loadedTab };
}

/** The tabs of one journey. Each is loaded on its own, and again whenever it is chosen. */
export function useJourneyDashboard(journeyId?: Identifier, firstTabKey?: string) {
  const dispatch = useAppDispatch();
  const [chosenIndex, setChosenIndex] = useState<number>();
  // A ref, since the load of a chosen tab starts before the next render.
  const indexToLoad = useRef<number>(undefined);

  function load(): Promise<JourneyDashboard> {
    if (!data?.tabs.length) return loadFirst(journeyId, firstTabKey);
    return loadTab(journeyId, data, indexToLoad.current ?? data.firstIndex);
  }

  const { data, ...request } = useRequest(load, [], { scope: 'useJourneyDashboard' });
  const index = chosenIndex ?? data?.firstIndex ?? 0;
  const loadedTab = data?.loadedTab;

  // The cards read their progress from the library's store, and a landing shows only contents that are in it.
  useEffect(() => {
    const contents = findAndNormalizeJourneyContents(loadedTab);
    if (contents.length > 0) dispatch(LibraryActionCreators.putContentOnStore(contents));
  }, [loadedTab, dispatch]);

  function chooseTab(next: number) {
    if (next === index || !data?.tabs[next]) return;
    indexToLoad.current = next;
    setChosenIndex(next);
    request.reload();
  }

  return { ...request, journeyTitle: data?.title, tabs: data?.tabs ?? [], index, chooseTab };
}
