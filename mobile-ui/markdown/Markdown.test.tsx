import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { recorded } from 'app/platform/recorder';
import { Image } from 'react-native';
import { Markdown } from './Markdown';

beforeEach(() => jest.spyOn(Image, 'getSize').mockImplementation());

test.each([
  ['words', 'Veja o [diário](velmori://diary).'],
  ['a picture', '[![Diário](https://exemplo.com.br/diario.png)](velmori://diary)'],
])('a link on %s opens through `urlOpener`, and is reported', async (_case, text) => {
  const onLinkPress = jest.fn();
  render(<Markdown onLinkPress={onLinkPress}>{text}</Markdown>);
  await act(async () => fireEvent.press(screen.getByRole('link')));
  expect(recorded('urlOpener')).toMatchObject([{ args: ['velmori://diary'] }]);
  expect(onLinkPress.mock.calls).toEqual([['velmori://diary']]);
});
