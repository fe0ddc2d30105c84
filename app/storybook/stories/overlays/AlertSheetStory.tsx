/*
 * Offers one button for each sample sheet and opens the chosen one as a bottom-sheet alert. The
 * state holds only the name of the sample, which is looked up in ALERTS when the sheet is
 * rendered. Dismissing the sheet clears the name and takes the sheet off the screen.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { BottomSheetAlert } from 'mobile-ui/alert-sheet/BottomSheetAlert';
import type { BottomSheetAlertProps } from 'mobile-ui/alert-sheet/BottomSheetAlertProps';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/**
 * The names serve as button texts, React keys and the value of the state. The second sample turns
 * the gesture off and keeps the sheet open on its secondary button, which its own text announces.
 * The last one repeats a sentence ten times with blank lines between, to make a body that outgrows
 * the screen.
 */
const ALERTS: Record<string, BottomSheetAlertProps> = {
  'With an icon': {
    icon: <Icon name={IconName.LumoCalendar} size={unit(3)} />,
    title: 'Cancelar sua sessão?',
    body: 'O horário de quinta às 15:00 fica livre para outra pessoa. Você pode agendar de novo quando quiser.',
    primaryButton: { title: 'Manter sessão' },
    secondaryButton: { title: 'Cancelar sessão' },
  },
  'Only its buttons close': {
    enableGesture: false,
    title: 'Atualizamos nossos termos',
    middleComponent: <Text.Body1>O segundo botão deixa este aviso aberto.</Text.Body1>,
    primaryButton: { title: 'Aceitar e continuar' },
    secondaryButton: { title: 'Ler os termos', preventDismiss: true },
  },
  'Longer than the screen': {
    leftHeaderComponent: <Text.Subhead variation="primary">Privacidade</Text.Subhead>,
    title: 'Como cuidamos do que você conta para a gente',
    body: Array(10).fill('O que você escreve no diário é só seu. Ninguém da sua empresa tem acesso.').join('\n\n'),
    primaryButton: { title: 'Entendi' },
  },
};

/**
 * The sheet is mounted only while a name is set, so each opening starts afresh. onDismiss comes
 * after the spread, so a sample cannot replace the handler that clears the name.
 */
export function AlertSheetStory() {
  const [open, setOpen] = useState<string>();
  return (
    <Story>
      <Section title="Bottom-sheet alert" style={styles.centered}>
        {Object.keys(ALERTS).map((name) => (
          <SecondaryButton key={name} variant={ButtonVariants.Dark} text={name} onPress={() => setOpen(name)} />
        ))}
      </Section>
      {open && <BottomSheetAlert visible {...ALERTS[open]} onDismiss={() => setOpen(undefined)} />}
    </Story>
  );
}

const styles = StyleSheet.create({ centered: { alignItems: 'center' } });
