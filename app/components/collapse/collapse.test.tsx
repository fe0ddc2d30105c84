import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { switchOs } from 'app/platform/os';
import { FlatList, Text } from 'react-native';
import { AccordionBackground } from './AccordionBackground';
import { AccordionCollapse, AccordionRenderType } from './AccordionCollapse';
import { Collapse } from './Collapse';

const SECTIONS = [0, 1, 2].map((id) => ({ id, title: `Pergunta ${id}`, body: `Resposta ${id}` }));
const openAnswers = () => screen.queryAllByText(/Resposta/).map((text) => text.props.children);
const press = (id: number) => fireEvent.press(screen.getByText(`Pergunta ${id}`));

function layOutBody(index: number, height: number) {
  const body = screen.getAllByTestId('collapse-body')[index];
  if (body) fireEvent(body, 'layout', { nativeEvent: { layout: { height } } });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => switchOs('android'));

test.each([
  ['on its own it opens and closes', { isCollapsed: true }, [false, true, false]],
  ['controlled, presses only report', { isCollapsed: true, isControlled: true }, [true, true, true]],
])('a collapsible section: %s', (_case, props, expected) => {
  const onToggle = jest.fn();
  render(<Collapse {...SECTIONS[1]} {...props} onToggle={onToggle} />);

  for (const isOpen of expected) {
    expect(openAnswers()).toEqual(isOpen ? ['Resposta 1'] : []);
    fireEvent.press(screen.getByRole('button', { name: isOpen ? 'Fechar item' : 'Abrir item' }));
  }
  expect(onToggle.mock.calls).toEqual([[1], [1], [1]]);
});

test('a screen reader hears a title element, and the body as the value of a view', () => {
  render(<Collapse renderTitleComponent={<Text>Por que esta indicação?</Text>} body="Pelo que você contou." />);
  const header = screen.getByRole('button', { name: 'Por que esta indicação?' });
  expect(header.props.accessibilityLabel).toBeUndefined();
  fireEvent.press(header);
  expect(screen.getByLabelText('Texto do Item')).toMatchObject({
    type: 'View',
    props: { accessible: true, accessibilityValue: { text: 'Pelo que você contou.' } },
  });
});

test.each(Object.values(AccordionRenderType))('a %s keeps at most one section open', (renderType) => {
  render(<AccordionCollapse data={SECTIONS} renderType={renderType} />);
  press(0);
  expect(openAnswers()).toEqual(['Resposta 0']);
  press(1);
  expect(openAnswers()).toEqual(['Resposta 1']);
  press(1);
  expect(openAnswers()).toEqual([]);
});

test.each([
  [false, [[80], [80]]],
  [true, []],
])('with disableAccording %p, each new height of an open body calls scrollToTop: %j', (disableAccording, calls) => {
  const scrollToTop = jest.fn();
  render(<AccordionCollapse data={SECTIONS} scrollToTop={scrollToTop} disableAccording={disableAccording} />);
  for (const height of [0, 80, 80, 0, 80]) layOutBody(0, height);
  expect(scrollToTop.mock.calls).toEqual(calls);
});

test('a virtual list scrolls to the section that opened', () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  render(<AccordionCollapse data={SECTIONS} renderType={AccordionRenderType.FlatList} />);
  layOutBody(2, 80);
  act(() => jest.advanceTimersByTime(50));
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 2, animated: true });
});

test.each([
  ['ios', true, 1],
  ['ios', false, 0],
  ['android', true, 0],
] as const)('on %s with accordion %p there are %i backdrops', (name, accordion, count) => {
  switchOs(name);
  render(<AccordionBackground accordion={accordion} />);
  expect(screen.queryAllByTestId('accordion-background')).toHaveLength(count);
});
