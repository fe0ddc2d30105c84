import { type SystemAlert, systemAlert } from 'app/platform/systemAlert';
import { useWhenInFront } from './whenInFront';

/** The way of a screen to show a system alert: one that comes after a wait never lies over another screen. */
export function useSystemAlert(): SystemAlert['show'] {
  const whenInFront = useWhenInFront();
  return (...alert) => whenInFront(() => systemAlert.show(...alert));
}
