import { type JourneySession, JourneySessionStatus as Status } from 'app/services/journeys/MyJourney';
import { dayjs } from 'app/utils/dates';

export interface ShownSession extends JourneySession {
  status: Status;
}

/** A session counts as finished one hour after its start. Of the server's statuses only "cancelled" is read. */
export function convertHistoryStatus(
  { startsAt, status }: Pick<JourneySession, 'startsAt' | 'status'>,
  now: Date,
): Status {
  if (status === Status.Cancelled) return Status.Cancelled;
  const start = dayjs(startsAt);
  const end = start.add(1, 'hour');
  if (start.isSame(now, 'day') && end.isAfter(now)) return Status.Today;
  return end.isBefore(now) ? Status.Finished : Status.Scheduled;
}

/** Earliest first, each with the status to show. One without a readable start is left out. */
export function toShownSessions(history: JourneySession[] | undefined, now: Date): ShownSession[] {
  return (history ?? [])
    .filter(({ startsAt }) => startsAt && dayjs(startsAt).isValid())
    .map((session) => ({ ...session, status: convertHistoryStatus(session, now) }))
    .sort((a, b) => dayjs(a.startsAt).diff(b.startsAt));
}

export function parseCountJourneySections(history: JourneySession[] | undefined, now: Date) {
  const counts = { today: 0, scheduled: 0, finished: 0, cancelled: 0 };
  for (const { status } of toShownSessions(history, now)) counts[status] += 1;
  return { ...counts, scheduledToday: counts.scheduled + counts.today };
}

/** What is to come, earliest first, and what is over or cancelled, latest first. */
export function formatJourneySections(sessions: ShownSession[]) {
  const isComing = ({ status }: ShownSession) => status === Status.Today || status === Status.Scheduled;
  return { scheduled: sessions.filter(isComing), history: sessions.filter((session) => !isComing(session)).reverse() };
}

/** One slot for each session that the journey recommends: a status, or nothing while it is still to book. */
export function formatSessionStatus(sessions: ShownSession[], total = 0) {
  const held = sessions.filter(({ status }) => status !== Status.Cancelled);
  return {
    sessionStatus: Array.from({ length: total }, (_slot, index): Status | undefined => held[index]?.status),
    nextSession: held.length + 1,
    hasHistory: sessions.length > 0,
  };
}

const SLOTS_IN_SIGHT = 6;

/** The slot at which the row opens, so that the next one to book is in sight. */
export function firstSlotInSight(slots: (Status | undefined)[]): number {
  const lastFilled = slots.indexOf(undefined) - 1;
  return lastFilled < SLOTS_IN_SIGHT ? 0 : Math.floor(lastFilled / 1.5);
}
