import { createStableSelector } from 'app/store/createStableSelector';
import { LibraryContentListDenormalize } from 'app/store/library/libraryDenormalizers';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';
import { changeContentWidgets } from './contentWidgets';

/** The layout with whole contents in its rows. */
const dashboardLayoutSelector = createStableSelector(
  [(state: RootState) => state.dashboard.layout, (state: RootState) => state.library.entities],
  (layout, entities) =>
    layout &&
    changeContentWidgets(layout, ({ contentIds = [] }) => ({
      contents: LibraryContentListDenormalize(contentIds, entities),
    })),
);

export const dashboardSelector = createSelector(
  [(state: RootState) => state.dashboard, dashboardLayoutSelector],
  (dashboard, layout) => ({ ...dashboard, layout }),
);

export const dashboardDraftVersionSelector = (state: RootState) => state.dashboard.usingDraftVersion;
