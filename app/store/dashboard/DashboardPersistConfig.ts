/*
 * Describes how the home is stored: only its `layout`, with migrations for older versions and a
 * check of the shape.
 */
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import { isRecord } from 'app/utils/isRecord';
import type { DashboardState } from './dashboardRootReducer';

const dropLayout = () => ({ isLoading: false });

// The store reads `data` only in a row of contents; other widgets may hold anything there.
const hasContentData = is.record({ data: is.optional(is.partial({ contentIds: is.listOf(is.id) })) });

/**
 * Calls itself for nested widgets, so one bad widget inside a group makes the whole layout unfit.
 * It is a function because the check refers to itself, which a constant built at once could not
 * do.
 */
const isWidget = (value: unknown): boolean =>
  is.record({ type: is.text, widgets: is.optional(is.listOf(isWidget)) })(value) &&
  (!isRecord(value) || value.type !== DashboardWidgetTypesName.Content || hasContentData(value));

const isArea = is.record({ widgets: is.listOf(isWidget) });

export const DashboardPersistConfig: SlicePersistence<DashboardState> = {
  key: 'dashboard',
  version: 5,
  whitelist: ['layout'],
  migrations: {
    2: dropLayout,
    // The single list `groupWidgets` becomes the body; without a usable layout the body is empty.
    3: ({ layout }) => ({
      isLoading: false,
      layout: { header: { widgets: [] }, body: { widgets: (isRecord(layout) && layout.groupWidgets) || [] } },
    }),
    4: dropLayout,
    5: dropLayout,
  },
  fits: is.partial({ layout: is.optional(is.record({ header: isArea, body: isArea })) }),
};
