import type { LibraryContent } from 'app/services/content/LibraryContent';
import { createAppStore } from 'app/store/createAppStore';
import { DashboardActionCreators } from 'app/store/dashboard/DashboardActionCreators';
import { dashboardSelector } from 'app/store/dashboard/dashboardSelectors';
import { formatJourneyDimensionsProgress } from 'app/store/journeys/journeyProgress';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { contentCompletionByIdSelector, librarySelector, oneContentSelector } from 'app/store/library/librarySelectors';

const CONTENTS = 1000;
const WARM_UP_REPORTS = 100;
const BATCHES = 15;
// Browsers blur their clock, so one report is too short to time.
const REPORTS_PER_BATCH = 40;

/**
 * What one progress report of the player costs with a thousand contents in the store: the report, the journey's update
 * that follows it, and after each the selectors of a mounted home, library and content page.
 * It makes a store of its own and writes to the storage: give it an empty page.
 */
export async function measurePlayerProgress(): Promise<{ medianMs: number; worstBatchMs: number }> {
  const { store, persistor } = createAppStore();
  while (!persistor.getState().bootstrapped) await new Promise((resolve) => setTimeout(resolve));

  const contents = Array.from({ length: CONTENTS }, (_, index) => sampleContent(index));
  const rows = Array.from({ length: 10 }, (_, row) => contents.slice(row * 10, row * 10 + 10));
  const sections = rows.map((row) => ({ title: 'Row', contents: row }));
  const dimensions = rows.map((row, id) => ({
    id,
    name: 'demand',
    contents: [{ ...sampleContent(CONTENTS + id), modelName: 'journey' as const, contents: row }],
  }));
  const widgets = [{ id: 'row', type: 'CONTENT', data: { contents: rows[0] } }];

  store.dispatch(LibraryActionCreators.putContentOnStore(contents));
  store.dispatch(LibraryActionCreators.success(0, { filters: [], sections }));
  store.dispatch(DashboardActionCreators.success({ header: { widgets: [] }, body: { widgets } }));
  store.dispatch(MyJourneyCreator.success({ journey: formatJourneyDimensionsProgress({ id: 1, dimensions }) }));
  await persistor.flush();

  const contentId = sampleContent(0).id;
  store.subscribe(() => {
    const state = store.getState();
    librarySelector(state);
    dashboardSelector(state);
    oneContentSelector(state, contentId);
  });

  let percentage = 0;
  function timeReports(count: number): number {
    const start = performance.now();
    for (let report = 0; report < count; report++) {
      percentage += 0.1;
      store.dispatch(LibraryActionCreators.progress(contentId, percentage));
      const completionById = contentCompletionByIdSelector(store.getState());
      store.dispatch(MyJourneyCreator.updateDimensionsCompletion({ completionById, contentId }));
    }
    return (performance.now() - start) / count;
  }

  timeReports(WARM_UP_REPORTS);
  const times = Array.from({ length: BATCHES }, () => timeReports(REPORTS_PER_BATCH)).sort((a, b) => a - b);
  return { medianMs: times[Math.floor(BATCHES / 2)] ?? Number.NaN, worstBatchMs: Math.max(...times) };
}

function sampleContent(index: number): LibraryContent {
  return {
    // Far apart, as a server's ids are: engines keep such keys in a slower form than 1, 2, 3.
    id: 100_000 + index * 37,
    title: `Content ${index}`,
    description: 'A few calm minutes for the end of the day. '.repeat(5),
    type: 'audio',
    modelName: 'media',
    duration: 300,
    url: `https://media.example/${index}.mp3`,
    completion: { currentPercentage: 0, maxPercentage: 0 },
    authors: [{ id: index % 20, name: `Author ${index % 20}` }],
  };
}
