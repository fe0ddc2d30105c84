import { withZones } from 'app/services/withZone';
import { recordsOf } from 'app/utils/recordsOf';
import type { JourneyDashboardTabs } from './CareJourney';
import type { JourneyAppointmentData, JourneysListCard } from './JourneyCard';
import type { MyJourney } from './MyJourney';

/** A card may hold a session, whose start is the only date that the server leaves to the app to word. */
export function readCards(cards: JourneysListCard[] | null | undefined): JourneysListCard[] {
  return recordsOf(cards).map((card) => {
    const widget = card.body?.widget;
    if (!card.body || !widget?.data) return card;
    const data = withZones<Partial<JourneyAppointmentData>>(widget.data, 'startsAt');
    return { ...card, body: { ...card.body, widget: { ...widget, data } } };
  });
}

/** A reply without a list of tabs stays without one: callers tell that from an empty list. */
export function readTabs(reply?: JourneyDashboardTabs): JourneyDashboardTabs {
  if (!Array.isArray(reply?.tabs)) return { header: reply?.header };
  const tabs = recordsOf(reply.tabs)
    .filter(({ key }) => key)
    .map(({ key, title, sections }) => ({
      key,
      title: title ?? '',
      sections: recordsOf(sections).map((section) => ({ ...section, cards: readCards(section.cards) })),
    }));
  return { header: reply.header, tabs };
}

/** Leaves every `endDate` as it came: an empty one and an absent one mean different things. */
export function readOmviJourney(journey: MyJourney): MyJourney {
  const { dimensions, session } = journey;
  return {
    ...journey,
    dimensions: recordsOf(dimensions).map((dimension) => ({
      ...dimension,
      contents: recordsOf(dimension.contents).map((content) =>
        content.contents ? { ...content, contents: recordsOf(content.contents) } : content,
      ),
    })),
    session: session
      ? { ...session, history: recordsOf(session.history).map((held) => withZones(held, 'startsAt')) }
      : undefined,
  };
}
