import { render, screen } from '@testing-library/react-native';
import { fakePhone } from 'testing/fakePhone';
import { ProgressCircle } from './ProgressCircle';

test('with less motion, the ring is filled at once', () => {
  fakePhone.setReducedMotion(true);
  render(<ProgressCircle size={100} progress={0.25} stroke="green" />);
  const arc = screen.UNSAFE_getByProps({ stroke: 'green', fill: 'none' });
  expect(arc.props.strokeDashoffset / arc.props.strokeDasharray).toBeCloseTo(0.75);
});
