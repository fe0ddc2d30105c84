import type { IWidgetProps } from './IWidgetProps';

/** What a widget's events and links say about it. With `orSlug`, a widget without an alias is named by its slug. */
export function trackingPayloadOf(
  { meta, slug, groupInfo }: Pick<IWidgetProps, 'meta' | 'slug' | 'groupInfo'>,
  { orSlug = false } = {},
) {
  return {
    widget: meta?.widgetAlias ?? (orSlug ? slug : undefined),
    position: groupInfo.current,
    total: groupInfo.total,
  };
}
