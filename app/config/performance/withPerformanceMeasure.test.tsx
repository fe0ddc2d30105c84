/*
 * Checks how often the opening trace is reported when the component itself switches measuring on
 * or off during its first render, after the trace has begun.
 */
import { render } from '@testing-library/react-native';
import { recorded } from 'app/platform/recorder';
import { useEffect } from 'react';
import { PerformanceMeasureSession } from './PerformanceMeasureSession';
import { type IPerformanceMeasureProps, withPerformanceMeasure } from './withPerformanceMeasure';

function Root({ decide, profileTracerReady }: IPerformanceMeasureProps & { decide: () => void }) {
  decide();
  // Without a dependency list the effect runs after both renders, so ready is called twice and
  // must still report once.
  useEffect(() => profileTracerReady());
  return null;
}
const Measured = withPerformanceMeasure(Root, 'Root');

test.each([
  ['once when the component switches measuring on', PerformanceMeasureSession.setGlobalEnabled, [[{ name: 'Root' }]]],
  ['never when the component switches measuring off', PerformanceMeasureSession.setGlobalDisabled, []],
])('the trace is reported %s', (_case, decide, expected) => {
  render(<Measured decide={decide} />).rerender(<Measured decide={decide} />);
  expect(recorded('performanceMonitor').map(({ args }) => args)).toMatchObject(expected);
});
