export interface MoodHistoryDay {
  /** Its place in the chart, from left to right. */
  index: number;
  /** The weekday, 0 for Sunday. */
  day: number;
  /** Zero and negative numbers are levels too. */
  level?: number | null;
  name?: string;
  /** The address of a picture. A day without one gets no dot. */
  emoji?: string;
}
