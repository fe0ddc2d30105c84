import { render, screen } from '@testing-library/react-native';
import { Image } from 'app/platform/Image';
import { VelmoriImage } from './VelmoriImage';

const source = { uri: 'https://exemplo.com.br/full.png' };
const thumb = { uri: 'https://exemplo.com.br/thumb.png' };

test.each([
  ['a picture of the app comes bare', { source: 1, thumb, animated: true }, [1], false],
  ['a plain one shows its thumbnail only', { source, thumb }, [thumb], true],
  ['an animated one lies over its thumbnail', { source, thumb, animated: true }, [thumb, source], true],
])('%s', (_case, props, pictures, hasBox) => {
  render(<VelmoriImage {...props} />);
  expect(screen.UNSAFE_getAllByType(Image).map((image) => image.props.source)).toEqual(pictures);
  expect(screen.queryByTestId('VelmoriImage-image-container') !== null).toBe(hasBox);
});
