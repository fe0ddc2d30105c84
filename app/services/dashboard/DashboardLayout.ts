import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';
import { isRecord } from 'app/utils/isRecord';
import type { DashboardWidgetsGroupContext } from './DashboardWidgetsGroupContext';
import type { DashboardWidgetsGroupDirection } from './DashboardWidgetsGroupDirection';

export interface DashboardWidget {
  id: Identifier;
  /** One of `DashboardWidgetTypesName`, or a kind that this version of the app does not know. */
  type: string;
  position?: number;
  title?: string;
  description?: string;
  slug?: string;
  /** The link that a press opens. */
  action?: string;
  meta?: { widgetAlias?: string; [name: string]: unknown };
  /** The kind's own content. The store holds a row of contents as `contentIds`; selectors fill `contents` again. */
  data?: { contents?: LibraryContent[]; contentIds?: number[]; tag?: string; [name: string]: unknown };
  context?: DashboardWidgetsGroupContext;
  /** The members of a group. */
  widgets?: DashboardWidget[];
  direction?: DashboardWidgetsGroupDirection;
  /** How many members share the width. Absent means one; null leaves it to the direction. */
  amount?: number | null;
}

export interface DashboardLayout {
  header: { widgets: DashboardWidget[] };
  body: { widgets: DashboardWidget[] };
}

const isArea = (value: unknown) => isRecord(value) && Array.isArray(value.widgets);

/** A layout as the server sends it. It may lack an area, and an area may be empty; without any it is no layout. */
export const isDashboardReply = (reply: unknown): reply is Partial<Record<keyof DashboardLayout, unknown>> =>
  isRecord(reply) && (isArea(reply.header) || isArea(reply.body));
