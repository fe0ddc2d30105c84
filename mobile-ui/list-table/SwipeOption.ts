import type { ActionIcon } from './withIconDefaults';

/** An entry of an options sheet or of a row's menu. The choice hands back the whole entry. */
export interface SwipeOption {
  id: string;
  label: string;
  icon?: ActionIcon;
}
