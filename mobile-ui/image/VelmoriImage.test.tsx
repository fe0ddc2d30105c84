import { render, screen } from '@testing-library/react-native';
import { Image } from 'app/platform/Image';
import { VelmoriImage } from './VelmoriImage';

const source = { uri: 'https://exemplo.com.br/full.png' };
const thumb = { uri: 'https://exemplo.com.br/thumb.png' };

test.each([
  ['a bundled picture is drawn without a box', { source: 1, thumb, animated: true }, [1], false],
  ['a remote picture shows only its thumbnail', { source, thumb }, [thumb], true],
  ['an animated remote picture lies over its thumbnail', { source, thumb, animated: true }, [thumb, source], true],
])('%s', (_case, props, pictures, hasBox) => {
  render(<VelmoriImage {...props} />);
  expect(screen.UNSAFE_getAllByType(Image).map((image) => image.props.source)).toEqual(pictures);
  expect(screen.queryByTestId('VelmoriImage-image-container') !== null).toBe(hasBox);
});
