/*
 * Checks what the list container and its card cells draw and report. The container is tested for
 * the children it accepts, their numbering, its separators and the corners of its cells; the cell
 * is tested for presses, decorations, borders, captions and its switch. Most tests are tables that
 * pair props with an expected result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ListTable } from './ListTable';

const { Container, CardCell } = ListTable;

function PlanCard() {
  return <CardCell title="Plano" />;
}
// The wrapper borrows the cell's display name and is accepted as a cell, while the plain `Text`
// beside it is not.
PlanCard.displayName = CardCell.displayName;

test('a list draws only its cells, with their place as number and a line between each two', () => {
  render(
    <Container testID="list" error={new Error('Cupom vencido')}>
      <CardCell title="Cartão" />
      {null}
      <PlanCard />
      <Text>Solto</Text>
      {false}
    </Container>,
  );

  // The numbers count the places of all children: 'Cartão' is 0, `null` takes 1 and the wrapped
  // cell is 2.
  expect(screen.getByTestId('list-item-0-container')).toHaveTextContent('Cartão');
  expect(screen.getByTestId('list-item-2-container')).toHaveTextContent('Plano');
  expect(screen.queryByText('Solto')).toBeNull();
  // Two drawn cells have one line between them; the children that are left out add none.
  expect(screen.getAllByTestId('list-separator')).toHaveLength(1);
  expect(screen.getByTestId('list-error-text')).toHaveTextContent('Cupom vencido');
});

// `[[7]]` stands for one call with the cell's `data`, `[]` for no call at all.
test.each([
  [{}, [[7]]],
  [{ loading: true }, []],
  [{ disabled: true }, []],
])('a press on a cell with %j is reported as %j', (props, calls) => {
  const onPress = jest.fn();
  render(<CardCell title="Cartão" data={7} onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress.mock.calls).toEqual(calls);
});

test.each([
  [{ decorationIndicator: 'arrow' }, ['cell-indicator-arrow']],
  [{ decorationIndicator: 'arrow', loading: true }, ['cell-loading-indicator']],
  [{ decorationIndicator: 'toggle', selected: true }, ['cell-indicator-check']],
  [{ decorationIndicator: 'toggle', selected: true, selectionStyle: 'border' }, ['cell-indicator-toggle']],
  [{ selected: true }, ['cell-indicator-check']],
  [{ decorationIndicator: null, selected: true }, []],
] as const)('a cell with %j is decorated with %j', (props, expected) => {
  render(<CardCell testID="cell" {...props} />);
  // The pattern passes over the surrounding boxes, whose ids end in 'container' or 'loading', so
  // that only the decorations themselves are compared.
  const decorations = screen.queryAllByTestId(/-(arrow|toggle|check|loading-indicator)$/);
  expect(decorations.map((decoration) => decoration.props.testID)).toEqual(expected);
});

// An error takes the border colour over from the selection, with or without words, but only the
// one with words adds a caption.
test.each([
  [undefined, '#7655E9', 0],
  [true, '#DD2C00', 0],
  ['Recusado', '#DD2C00', 1],
])('a selected cell with the error %p has a border in %s and %i captions', (error, borderColor, captions) => {
  render(<CardCell testID="cell" selected selectionStyle="border" error={error} />);
  expect(screen.getByTestId('cell')).toHaveStyle({ borderColor });
  expect(screen.queryAllByTestId('cell-error-text')).toHaveLength(captions);
});

test("a cell's switch is named after its title and reports the new value", () => {
  const onChange = jest.fn();
  render(<CardCell title="Lembretes" decorationIndicator="toggle" toggleValue onToggleValueChange={onChange} />);
  // Finding the switch by this label is itself the check of its name, since the test passes the
  // word only as `title`.
  fireEvent(screen.getByLabelText('Lembretes'), 'valueChange', false);
  expect(onChange).toHaveBeenCalledWith(false);
});

// In a list, a plain cell sets no radius of its own; an error or a selection border gives it one.
test.each([
  [{}, undefined],
  [{ error: true }, 8],
  [{ selected: true, selectionStyle: 'border' }, 8],
] as const)('in a list, a cell with %j has corners of %s', (props, radius) => {
  render(
    <Container>
      <CardCell title="Cartão" testID="cell" {...props} />
    </Container>,
  );
  // The style may be a nested array, so it is flattened before a single property is read.
  expect(StyleSheet.flatten(screen.getByTestId('cell').props.style).borderRadius).toBe(radius);
});
