export function daysInSeconds(days = 1): number {
  return days * 86_400;
}
