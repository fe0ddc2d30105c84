/** The wanted minute. When that has passed: the same time of day today, or else tomorrow. */
export function firstFireTime(wanted: Date, now: Date): Date {
  const atWantedTime = (day: Date, daysLater = 0) =>
    new Date(day.getFullYear(), day.getMonth(), day.getDate() + daysLater, wanted.getHours(), wanted.getMinutes());

  return [atWantedTime(wanted), atWantedTime(now)].find((time) => time >= now) ?? atWantedTime(now, 1);
}
