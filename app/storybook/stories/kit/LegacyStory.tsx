/*
 * Gathers the older components in one place: buttons, calls to action, avatars, spinners, text
 * styles, a box and the error dialog. Button variants and text types come from their tables, with
 * the key as label, so new entries appear by themselves. The one interactive part is the dialog,
 * which a button in the first section opens.
 */
import logoMark from 'app/assets/images/logo-mark.svg';
import { Box } from 'app/components/legacy/Box';
import { Button } from 'app/components/legacy/Button';
import { ButtonSize } from 'app/components/legacy/ButtonSize';
import { ButtonVariant } from 'app/components/legacy/ButtonVariant';
import { CTAButton } from 'app/components/legacy/CTAButton';
import { ErrorModal } from 'app/components/legacy/ErrorModal';
import { FullScreenLumoActivityIndicator } from 'app/components/legacy/FullScreenLumoActivityIndicator';
import { LegacyText } from 'app/components/legacy/LegacyText';
import { LumoActivityIndicator } from 'app/components/legacy/LumoActivityIndicator';
import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { TextType } from 'app/components/legacy/TextType';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { WHITE } from 'mobile-ui/legacy/legacyPalette';
import { useState } from 'react';

export function LegacyStory() {
  // Pressing "Show the error dialog" sets this to true, and either answer in the dialog sets it
  // back to false, so trying again does no more here than going back.
  const [hasError, setHasError] = useState(false);
  const hideError = () => setHasError(false);

  // The dialog stays mounted and is switched by its visible prop alone. The full-screen spinner,
  // in contrast, is loading for as long as the story is open, and it shares a section with the box
  // to show the two together. CTAButton takes its Icon as a finished element, not as a component
  // to render.
  return (
    <Story>
      <Section title="Button">
        {Object.entries(ButtonVariant).map(([name, variant]) => (
          <Button key={name} label={name} variant={variant} />
        ))}
        <Button
          label="Show the error dialog"
          icon={IconName.RightAngle}
          size={ButtonSize.Small}
          onPress={() => setHasError(true)}
        />
      </Section>
      <Section title="Call to action">
        <CTAButton text="Entrar na sala" Icon={<Icon name={IconName.Video} size={20} color={WHITE} />} />
        <CTAButton text="Conversar com quem cuida de você antes da sessão" variant="secondary" />
      </Section>
      <Section title="Avatar and spinner" row>
        <MiniAvatar source={logoMark} />
        <MiniAvatar source={logoMark} size={48} badge={<Icon name={IconName.StarSolid} size={16} />} />
        <LumoActivityIndicator />
      </Section>
      <Section title="Text">
        {Object.entries(TextType).map(([name, type]) => (
          <LegacyText key={name} t={type} noMargins>
            {name}
          </LegacyText>
        ))}
      </Section>
      <Section title="Box, under the full-screen spinner">
        <Box>
          <LegacyText t={TextType.H3}>Uma pausa também é cuidado.</LegacyText>
        </Box>
        <FullScreenLumoActivityIndicator isLoading />
      </Section>
      <ErrorModal visible={hasError} onTryAgain={hideError} onGoBack={hideError} />
    </Story>
  );
}
