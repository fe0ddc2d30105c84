/*
 * Lays out the kit's buttons and spinner by theme, so that their sizes, corners, variants and
 * disabled looks can be compared side by side. The first section is the live one: a single loading
 * flag is shared by its buttons, set by pressing a filled or outlined one and cleared by the text
 * button below them. The other sections are static, and their buttons get no press handler.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { TextButton } from 'mobile-ui/buttons/TextButton';
import { Color } from 'mobile-ui/colors/Color';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const { Dark, Light, Danger } = ButtonVariants;
/**
 * Long enough to show how a button copes with a label that may not fit on one line.
 */
const LONG_LABEL = 'Confirmar o reagendamento de todas as sessões';

export function ButtonsStory() {
  const [loading, setLoading] = useState(false);
  // Spread into several buttons, so they load together: pressing "Ver horários" sets the flag,
  // puts its neighbours into loading too and enables "Parar", which sets it back to false.
  const load = { loading, onPress: () => setLoading(true) };

  // Sizes and corner variants are read from their own tables, so a new entry there appears here
  // unasked. The value serves as key and as label, so it has to be unique within its table.
  return (
    <Story>
      <Section title="Press to load" style={styles.centered}>
        <PrimaryButton {...load} variant={Dark} text="Agendar sessão" />
        <SecondaryButton {...load} variant={Dark} text="Ver horários" />
        <PrimaryButton {...load} variant={Dark} text="Largura fixa" style={styles.wide} />
        <TextButton text="Parar" disabled={!loading} onPress={() => setLoading(false)} />
      </Section>
      <Section title="Sizes and corners" style={styles.centered}>
        {Object.values(ButtonSizes).map((size) => (
          <PrimaryButton key={size} variant={Dark} size={size} text={`Tamanho ${size}`} />
        ))}
        {Object.values(ButtonRadiusVariants).map((radius) => (
          <SecondaryButton key={radius} variant={Dark} radiusVariant={radius} text={radius} />
        ))}
      </Section>
      <Section title="Danger and disabled" style={styles.centered}>
        <PrimaryButton variant={Danger} text="Cancelar sessão" />
        <PrimaryButton variant={Danger} text="Cancelar sessão" disabled />
        <PrimaryButton variant={Dark} text="Continuar" disabled />
        <SecondaryButton variant={Dark} text="Continuar" disabled />
        <AnchorButton text="Excluir conta" />
      </Section>
      <Section title="On a coloured ground" dark style={styles.centered}>
        <PrimaryButton variant={Light} text="Começar" />
        <PrimaryButton variant={Light} text="Começar" disabled />
        <SecondaryButton text="Já tenho conta" />
        <SecondaryButton text="Já tenho conta" disabled />
        <TextButton variant={Dark} text="Agora não" />
        <AnchorButton variant={Dark} text="Preciso de ajuda" />
      </Section>
      <Section title="Long labels" style={styles.centered}>
        <PrimaryButton variant={Dark} text={LONG_LABEL} />
        <SecondaryButton variant={Dark} text={LONG_LABEL} />
        <TextButton numberOfLines={2} text={LONG_LABEL} />
      </Section>
      <Section title="Spinner" row>
        <LoadingSpinner size={24} />
        <LoadingSpinner />
        <LoadingSpinner size={56} color={Color.Secondary.Bittersweet} />
      </Section>
    </Story>
  );
}

/**
 * Centring stops children from stretching across the section, so a button that should fill the row
 * needs the explicit full width.
 */
const styles = StyleSheet.create({ centered: { alignItems: 'center' }, wide: { width: '100%' } });
