interface Axis {
  /** The number of labels, at least 2. */
  amount: number;
  /** Labels to show instead of the computed ones, from top to bottom. */
  labels?: string[];
}

export type YAxis =
  | (Axis & { scale: 'percentage' })
  | (Axis & { scale: 'value'; startingAt: number; stoppingAt: number; prefix?: string; suffix?: string });

/** The labels of the axis, from top to bottom. */
export function scaleLabels(axis: YAxis): string[] {
  if (axis.scale === 'percentage')
    return scaleLabels({ ...axis, scale: 'value', startingAt: 0, stoppingAt: 100, suffix: '%' });
  const { amount, labels, startingAt, stoppingAt, prefix = '', suffix = '' } = axis;
  const step = (stoppingAt - startingAt) / (amount - 1);
  return (
    labels ?? Array.from({ length: amount }, (_, index) => `${prefix}${Math.round(stoppingAt - index * step)}${suffix}`)
  );
}
