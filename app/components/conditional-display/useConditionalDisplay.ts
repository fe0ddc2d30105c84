import { ConditionalDisplayActionCreators } from 'app/store/conditional-display/ConditionalDisplayActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

export interface ConditionalDisplayOptions {
  key: string;
  condition: boolean | undefined | ((alreadyDisplayed: boolean) => boolean);
  displayOnce?: boolean;
}

/** Whether a one-time item shows now, and a function that remembers, across restarts, that it was shown. */
export function useConditionalDisplay({ key, condition, displayOnce = true }: ConditionalDisplayOptions) {
  const dispatch = useAppDispatch();
  const alreadyDisplayed = useAppSelector((state) => state.conditionalDisplay[key] === true);

  const isUsedUp = alreadyDisplayed && displayOnce;
  const isVisible = !isUsedUp && Boolean(typeof condition === 'function' ? condition(alreadyDisplayed) : condition);

  async function markDisplayed(): Promise<void> {
    dispatch(ConditionalDisplayActionCreators.setDisplayed(key));
  }

  return [isVisible, markDisplayed] as const;
}
