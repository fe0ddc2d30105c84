import { SAMPLES } from 'app/storybook/SAMPLES';
import { Button } from 'mobile-ui/corvel/Button';
import { useState } from 'react';
import { Typeform } from './Typeform';

export function TypeformStory() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  if (isOpen) return <Typeform url={SAMPLES.form} fullscreen onClose={close} onFinish={close} />;
  return <Button size="lg" variant="outline" text="Open typeform" onPress={() => setIsOpen(true)} />;
}
