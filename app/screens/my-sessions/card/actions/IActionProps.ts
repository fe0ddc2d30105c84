import type { IActionButtonProps } from 'app/components/booking/session-card/ActionButton';

/** The props that the card gives to each of its actions, which pass them on to their buttons. */
export type IActionProps = Pick<IActionButtonProps, 'style' | 'textColor' | 'onPressTracker'>;
