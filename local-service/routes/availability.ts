/*
 * Works out at which times a professional can be booked, for single sessions and for a weekly
 * series of four. Both routes share freeFor, which takes the free times from the booking rules and
 * differs just in the number of weeks.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Fields } from 'local-service/http/Fields';
import { freeTimes } from 'local-service/rules/appointments';
import { WEEK_MS } from 'local-service/rules/durations';
import { findProfessional } from 'local-service/rules/findProfessional';
import { SLOT_MS } from 'local-service/rules/workingTimes';
import type { Service } from 'local-service/Service';

const LOOK_AHEAD_MS = 5 * WEEK_MS;

const toSlot = (start: Date) => ({
  start: start.toISOString(),
  end: new Date(start.getTime() + SLOT_MS).toISOString(),
});

/** These routes are open to visitors. */
export function availabilityRoutes(server: FastifyInstance, service: Service) {
  /** The times that are free for this many weeks in a row. If the range has none, the next free time is named. */
  const freeFor = (weeks: number) => async (request: FastifyRequest) => {
    const query = new Fields(request.query);
    const professional = findProfessional(query.number('professionalId'));
    const [from, end] = [query.date('startDate'), query.date('endDate')];
    // The search goes past endDate, so that a next slot can be named, and has room for the later
    // weeks of a series.
    const until = new Date(from.getTime() + LOOK_AHEAD_MS + weeks * WEEK_MS);
    // Turned into numbers because includes would compare Date objects by identity.
    const free = freeTimes(service, professional, from, until).map((start) => start.getTime());
    // For 4 weeks a start counts if it is also free 7, 14 and 21 days later.
    const lasting = free
      .filter((start) => Array.from({ length: weeks }).every((_, week) => free.includes(start + week * WEEK_MS)))
      .map((start) => new Date(start));
    const inRange = lasting.filter((start) => start <= end);
    const next = inRange.length === 0 ? lasting[0] : undefined;
    return { availabilitySlots: inRange.map(toSlot), nextSlot: next && toSlot(next), total: inRange.length };
  };

  server.get('/main/professionals/availabilitySlots', freeFor(1));
  server.get('/services/customer/recurring-schedule/professional-availability', freeFor(4));
}
