import type { IActionButtonProps } from 'app/components/booking/session-card/ActionButton';

/** What its place on the card gives an action, which hands it on to its button. */
export type IActionProps = Pick<IActionButtonProps, 'style' | 'textColor' | 'onPressTracker'>;
