import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel, type ICarouselSlideProps } from './Carousel';

const Slide = ({ index, currentIndex }: ICarouselSlideProps) => <Text>{`${index} while ${currentIndex}`}</Text>;
const everySlide = () => screen.getAllByText(/while/, { includeHiddenElements: true });
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('pager'), { nativeEvent: { contentOffset: { x } } });

test('the other slides follow after the first layout, and only the nearest one is current and read aloud', () => {
  const onSnapToItem = jest.fn();
  render(
    <Carousel testID="pager" itemWidth={300} initialNumToRender={1} onSnapToItem={onSnapToItem}>
      <Slide />
      <Slide />
      <Slide />
    </Carousel>,
  );
  expect(everySlide()).toHaveLength(1);
  fireEvent(screen.getByTestId('pager'), 'layout', { nativeEvent: { layout: {} } });
  expect(everySlide()).toHaveLength(3);

  for (const x of [-200, 100, 200, 300, 600, 800]) scrollTo(x);
  expect(onSnapToItem.mock.calls).toEqual([[1], [2]]);
  expect(screen.getByText(/while/)).toHaveTextContent('2 while 2');
  expect(screen.getByLabelText('Página 3 de 3')).toBeOnTheScreen();
});

test.each([true, false])('paginationDotsEnabled %s holds for the dots and for what stands under them', (hasDots) => {
  render(
    <Carousel paginationDotsEnabled={hasDots} afterPaginationDotsChildren={<Text>Avançar</Text>}>
      <Slide />
    </Carousel>,
  );
  expect(screen.queryByLabelText('Página 1 de 1') !== null).toBe(hasDots);
  expect(screen.queryByText('Avançar') !== null).toBe(hasDots);
});
