import { WidgetErrorBoundary } from 'app/components/widgets/frame/WidgetErrorBoundary';
import type { IJourneyBodyHandlers } from 'app/components/widgets/journey-bodies/IJourneyWidgetProps';
import { JourneyCardBodyComponentMap } from 'app/components/widgets/journey-bodies/JourneyCardBodyComponentMap';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import type { JourneyCardBody } from 'app/services/journeys/JourneyCard';

/** Draws a card's body by its type. One that is missing, unknown or broken takes no room. */
export function JourneyBody({ body, ...handlers }: IJourneyBodyHandlers & { body?: JourneyCardBody | null }) {
  const Body = lookUp(JourneyCardBodyComponentMap, body?.type);
  if (!body || !Body) return null;
  return (
    <WidgetErrorBoundary kind={body.widget?.type ?? body.type} record={body}>
      <Body {...body} {...handlers} />
    </WidgetErrorBoundary>
  );
}
