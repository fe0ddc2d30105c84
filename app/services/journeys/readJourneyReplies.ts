import { recordsOf } from 'app/utils/recordsOf';
import type { JourneyDashboardTabs } from './CareJourney';
import type { MyJourney } from './MyJourney';

/** A reply without a list of tabs stays without one: callers tell that from an empty list. */
export function readTabs(reply?: JourneyDashboardTabs): JourneyDashboardTabs {
  if (!Array.isArray(reply?.tabs)) return { header: reply?.header };
  const tabs = recordsOf(reply.tabs)
    .filter(({ key }) => key)
    .map(({ key, title, sections }) => ({
      key,
      title: title ?? '',
      sections: recordsOf(sections).map((section) => ({ ...section, cards: recordsOf(section.cards) })),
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
    session: session ? { ...session, history: recordsOf(session.history) } : undefined,
  };
}
