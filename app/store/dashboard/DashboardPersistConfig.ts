import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import { isRecord } from 'app/utils/isRecord';
import type { DashboardState } from './dashboardRootReducer';

const dropLayout = () => ({ isLoading: false });

const isWidget = (value: unknown): boolean =>
  is.record({
    type: is.text,
    data: is.optional(is.partial({ contentIds: is.listOf(is.id) })),
    widgets: is.optional(is.listOf(isWidget)),
  })(value);

const isArea = is.record({ widgets: is.listOf(isWidget) });

export const DashboardPersistConfig: SlicePersistence<DashboardState> = {
  key: 'dashboard',
  version: 5,
  whitelist: ['layout'],
  migrations: {
    2: dropLayout,
    3: ({ layout }) => ({
      isLoading: false,
      layout: { header: { widgets: [] }, body: { widgets: (isRecord(layout) && layout.groupWidgets) || [] } },
    }),
    4: dropLayout,
    5: dropLayout,
  },
  fits: is.partial({ layout: is.optional(is.record({ header: isArea, body: isArea })) }),
};
