import type { DashboardLayout, DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { Identifier } from 'app/services/Identifier';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { LibraryContentNormalize } from 'app/store/library/libraryNormalizers';
import isEqual from 'fast-deep-equal';
import { changeContentWidgets } from './contentWidgets';
import type { DashboardActionCreators } from './DashboardActionCreators';
import { DashboardActions } from './DashboardActions';

export interface DashboardState {
  isLoading: boolean;
  /** No load has succeeded in this run: the layout, if there is one, is the stored copy. */
  isCachedVersion: boolean;
  /** Its rows of contents hold ids only; the contents are in the library. */
  layout?: DashboardLayout;
  /** The draft that is shown in place of the published layout. */
  usingDraftVersion?: Identifier;
  /** The error of the last ended load. */
  error?: unknown;
}

type Handled = ActionOf<typeof DashboardActionCreators>;

const initialDashboardState: DashboardState = { isLoading: false, isCachedVersion: true };

const keepContentIds = (layout: DashboardLayout) =>
  changeContentWidgets(layout, ({ contents = [] }) => ({
    contentIds: LibraryContentNormalize(contents).result,
    contents: [],
  }));

/** Unchanged widgets stay the same objects: the home loads at each return, and mostly has nothing to redraw. */
function keepUnchanged(layout: DashboardLayout, former: DashboardLayout | undefined): DashboardLayout {
  if (!former) return layout;
  if (isEqual(layout, former)) return former;
  const keep = (widgets: DashboardWidget[], known: DashboardWidget[]) =>
    widgets.map((widget) => known.find((other) => isEqual(other, widget)) ?? widget);
  return {
    header: { widgets: keep(layout.header.widgets, former.header.widgets) },
    body: { widgets: keep(layout.body.widgets, former.body.widgets) },
  };
}

export const dashboardRootReducer = createReducer<DashboardState, Handled>(initialDashboardState, {
  [DashboardActions.GET_DASHBOARD_REQUEST]: (state) => ({ ...state, isLoading: true }),
  [DashboardActions.GET_DASHBOARD_SUCCESS]: (state, { payload }) => ({
    ...state,
    isLoading: false,
    isCachedVersion: false,
    error: undefined,
    layout: payload.layout && keepUnchanged(keepContentIds(payload.layout), state.layout),
  }),
  // The header stays in any case: it has the way to urgent care.
  [DashboardActions.GET_DASHBOARD_FAILURE]: (state, { payload: { error, isOutdated } }) => ({
    ...state,
    isLoading: false,
    error,
    layout: isOutdated && state.layout ? { ...state.layout, body: { widgets: [] } } : state.layout,
  }),
  [DashboardActions.SET_DRAFT_VERSION]: (state, { payload }) => ({ ...state, usingDraftVersion: payload.version }),
  [DashboardActions.SET_PUBLISHED_VERSION]: (state) => ({ ...state, usingDraftVersion: undefined }),
  [DashboardActions.LOGOUT_DASHBOARD]: () => initialDashboardState,
});
