import type { RootState } from 'app/store/RootState';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from './useAppSelector';

/** Reads a slice that outlives its screen. `silently` is set while it holds data to show in place of a loading view. */
export function usePersistentSelector<Selected extends object>(
  selector: (state: RootState) => Selected,
  { dataKey }: { dataKey: keyof Selected },
  isEqual: (a: Selected, b: Selected) => boolean = shallowEqual,
): Selected & { silently: boolean } {
  const selected = useAppSelector(selector, isEqual);
  const data = selected[dataKey];
  return { ...selected, silently: Array.isArray(data) ? data.length > 0 : Boolean(data) };
}
