import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type ConditionalDisplayOptions, useConditionalDisplay } from './useConditionalDisplay';

interface IConditionalDisplayProps extends Omit<ConditionalDisplayOptions, 'key'> {
  hookKey: string;
  wasDisplayed?: boolean;
  children: ReactNode;
}

export function ConditionalDisplay(props: IConditionalDisplayProps) {
  const { hookKey, condition, displayOnce = false, wasDisplayed = false, children } = props;
  const [isVisible, markDisplayed] = useConditionalDisplay({ key: hookKey, condition, displayOnce });

  const mark = useEffectEvent(markDisplayed);
  useEffect(() => {
    if (wasDisplayed && isVisible) mark();
  }, [wasDisplayed, isVisible, hookKey]);

  return isVisible ? children : null;
}
