/*
 * Offers one button for each sample alert and shows the chosen one. Pressing a button stores that
 * sample's props in state, and an alert is on screen for as long as there are props. Both alert
 * buttons and a dismissal end in closeBy, which reports what happened and clears the state.
 */
import successIcon from 'app/assets/images/success-icon.svg';
import { ActionAlert, type IActionAlertProps } from 'app/components/alerts/ActionAlert';
import { reportAction } from 'app/storybook/frame/reportedActions';
import { SAMPLES } from 'app/storybook/SAMPLES';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { useState } from 'react';

/**
 * Three samples spread this object and differ only in their image settings, so a change here shows
 * in all three.
 */
const BOTH_BUTTONS = {
  title: 'Would you like a reminder in the evening?',
  body: 'A little note at a time that you choose, to ask how your day has been. You can change the time or switch the reminder off whenever you wish.',
  primaryButtonText: 'Remind me',
  secondaryButtonText: 'Not now',
};

/**
 * The names are the button texts and the React keys. The values hold looks only: the handlers are
 * added where the alert is rendered.
 */
const ALERTS: Record<string, IActionAlertProps> = {
  'Show modal': {
    title: 'Sua sessão começa em cinco minutos',
    body: 'Procure um lugar tranquilo e confira com calma a câmera e o microfone.',
    primaryButtonText: 'Entendi',
  },
  'Show modal with both buttons': BOTH_BUTTONS,
  'Show modal with image': { ...BOTH_BUTTONS, imageUrl: SAMPLES.landscape(1) },
  'Show modal with local image': {
    ...BOTH_BUTTONS,
    imageUrl: successIcon,
    imagePosition: 'top',
    imageResizeMode: 'contain',
    imageContainerStyle: { width: unit(10), height: unit(10), alignSelf: 'center' },
  },
};

export function ActionAlertStory() {
  const [alert, setAlert] = useState<IActionAlertProps>();

  // Clearing the state unmounts the alert. This is what closes it after a button press, since
  // preventDismissOnButtonPress leaves that to the story; without it the alert would stay. The
  // primary button, for example, reports 'button-pressed' with 'primary button'.
  function closeBy(detail: string) {
    reportAction('button-pressed', detail);
    setAlert(undefined);
  }

  return (
    <Story>
      <Section title="ActionAlert">
        {Object.entries(ALERTS).map(([text, props]) => (
          <Button key={text} size="lg" variant="outline" text={text} onPress={() => setAlert(props)} />
        ))}
      </Section>
      {alert && (
        <ActionAlert
          {...alert}
          preventDismissOnButtonPress
          onDismiss={() => closeBy('dismissed')}
          onPrimaryPress={() => closeBy('primary button')}
          onSecondaryPress={() => closeBy('secondary button')}
        />
      )}
    </Story>
  );
}
