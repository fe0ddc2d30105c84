import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Subtitle } from './Subtitle';
import { WidgetSectionCard } from './WidgetSectionCard';

// A label takes the place of all texts in the card, and the value is said after it.
test.each<[string, ComponentProps<typeof WidgetSectionCard>, string | undefined]>([
  ['the second line of a card after its title', { linkTitle: 'Falar agora', subTitle: 'Três livres' }, 'Três livres'],
  [
    'that line also when it has a style of its own',
    { linkTitle: 'Falar agora', subTitle: <Subtitle>Três livres</Subtitle> },
    'Três livres',
  ],
  ['nothing in place of the texts of a card without a title', { subTitle: 'Três livres' }, undefined],
])('a phone says %s', (_case, card, heard) => {
  render(<WidgetSectionCard {...card} onPress={() => {}} />);
  expect(screen.getByRole('button').props.accessibilityValue?.text).toBe(heard);
});
