import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { provideLatePart } from 'app/platform/latePart';
import { switchOs } from 'app/platform/os';
import { cover } from 'app/utils/cover';
import { createRef, type ReactNode, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { OnlyScreen } from 'testing/OnlyScreen';
import type { EditableAction } from './EditableAction';
import type { IEditableTable } from './EditableTableContext';
import { ListTable } from './ListTable';
import { PressOutSideProvider } from './PressOutSideProvider';
import type { TableContainerProps } from './TableContainerProps';

const table = createRef<IEditableTable>();
const action = jest.fn();
const onPress = jest.fn();
const onBulkEditAction = jest.fn();
const ACTIONS: EditableAction[] = [
  { id: 'use', type: 'button', text: 'Usar', action },
  { id: 'drop', type: 'delete', text: 'Tirar', action },
];
const DELAY: EditableAction = {
  id: 'delay',
  type: 'options',
  text: 'Adiar',
  options: [{ id: 'day', label: 'Amanhã' }],
  action,
};
const BULK_ACTIONS = [
  { id: 'all', label: 'Todos', requiresSelection: false },
  { id: 'some', label: 'Alguns' },
  { id: 'never', label: 'Nunca', enabled: false },
];

function Probe() {
  const value = ListTable.useEditableTable();
  useImperativeHandle(table, () => value);
  return <View testID="elsewhere" />;
}

function Providers({ children }: { children: ReactNode }) {
  return (
    <PressOutSideProvider>
      <ListTable.EditableProvider>
        {children}
        <Probe />
      </ListTable.EditableProvider>
    </PressOutSideProvider>
  );
}

/** Every render makes the rows' data anew, as a fetch would. */
function Cards({ ids = ['a', 'b'], ...list }: TableContainerProps & { ids?: string[] }) {
  return (
    <ListTable.Container
      testID="list"
      editable
      editableActions={ACTIONS}
      commitSwipeRightActive
      bulkEditable
      bulkEditActions={BULK_ACTIONS}
      onBulkEditAction={onBulkEditAction}
      {...list}
    >
      {ids.map((id) => (
        <ListTable.CardCell key={id} title={id} data={{ id }} onPress={onPress} />
      ))}
    </ListTable.Container>
  );
}

const CardsWithMenus = () => <Cards useActionsAsContextActions />;

const ROW = 'list-item-0-editable-cell';
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const circle = (name: string) => screen.getByRole('checkbox', { name });
const rowButton = (id: string) => screen.getByTestId(`${ROW}-swipe-button-${id}-touchable`);

function show(props: Parameters<typeof Cards>[0] = {}) {
  render(<Cards {...props} />, { wrapper: Providers });
  fireEvent(screen.getByTestId(ROW), 'layout', { nativeEvent: { layout: { width: 360, height: 60 } } });
}

async function tell(operation: 'startEditing' | 'finishEditing' | 'setSelectAll' | 'unSelectAll') {
  act(() => table.current?.[operation]());
  await settle();
}

async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await settle();
}

/** Moves a slow finger on the first row by each of these distances to the left, then ends the touch. */
async function swipe(distances: number[], ending = 'onResponderRelease') {
  const send = (handler: string, previousPageX: number, currentPageX: number, time: number) => {
    const touch = {
      touchActive: true,
      currentTimeStamp: time,
      previousPageX,
      currentPageX,
      previousPageY: 0,
      currentPageY: 0,
    };
    const touchHistory = {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [touch],
    };
    act(() => void screen.getByTestId(`${ROW}-swipeable`).props[handler]({ touchHistory, nativeEvent: {} }));
  };
  send('onResponderGrant', 0, 0, 0);
  for (const [index, distance] of distances.entries()) send('onResponderMove', 0, -distance, (index + 1) * 10_000);
  send(ending, 0, 0, 99_000);
  await settle();
}

beforeAll(() =>
  provideLatePart(jest.fn().mockResolvedValue({ modules: { editingOverlays: () => require('./EditingOverlays') } })),
);
beforeEach(() => {
  jest.useFakeTimers();
  for (const mock of [action, onPress, onBulkEditAction]) mock.mockReset();
  action.mockResolvedValue(true);
  switchOs('android');
});

test('the editing state needs its provider', () => {
  expect(() => renderHook(ListTable.useEditableTable)).toThrow('should be used inside a TableList.EditableProvider');
});

describe('selecting', () => {
  beforeEach(async () => {
    show();
    await tell('startEditing');
  });

  test("a tap selects in place of the cell's own press, and a row fetched anew can still be unselected", async () => {
    await press(screen.getByTestId(`${ROW}-editing-selector-overlay-toggle`));
    expect(screen.queryByRole('button', { name: 'a' })).toBeNull();
    screen.rerender(<Cards />);
    expect(circle('a')).toBeChecked();
    await press(circle('a'));
    expect(table.current?.selectedItems).toEqual([]);
  });

  test('select-all adds nothing twice, takes in new rows, and ends with the editing', async () => {
    await press(circle('b'));
    await tell('setSelectAll');
    screen.rerender(<Cards ids={['a', 'b', 'c']} />);
    expect(table.current?.selectedItems).toEqual([{ id: 'b' }, { id: 'a' }, { id: 'c' }]);
    await tell('unSelectAll');
    expect(table.current?.selectedItems).toEqual([]);

    await tell('setSelectAll');
    await tell('finishEditing');
    expect(table.current).toMatchObject({ editing: false, selectAll: false, selectedItems: [] });
    expect(screen.queryByRole('checkbox')).toBeNull();
    expect(screen.queryByText('Todos')).toBeNull();
  });

  test('bulk actions run only while enabled, once, with the selection of that moment', async () => {
    for (const label of ['Alguns', 'Nunca', 'Todos']) await press(screen.getByText(label));
    await press(circle('b'));
    fireEvent.press(screen.getByText('Alguns'));
    for (const label of ['Alguns', 'Nunca']) await press(screen.getByText(label));
    expect(onBulkEditAction.mock.calls).toEqual([
      ['all', []],
      ['some', [{ id: 'b' }]],
    ]);
  });

  test('a row that leaves the list leaves the selection', async () => {
    await tell('setSelectAll');
    screen.rerender(<Cards ids={['b']} />);
    expect(table.current).toMatchObject({ editing: true, selectedItems: [{ id: 'b' }] });
  });

  test.each([
    ['is empty', <Cards key="same" ids={[]} />],
    ['is gone', <View key="other" />],
  ])('editing ends when the list %s', async (_case, next) => {
    screen.rerender(<Cards key="same" />);
    await tell('startEditing');
    screen.rerender(next);
    expect(table.current?.editing).toBe(false);
  });
});

test('editing and an open menu end when something covers the screen', async () => {
  render(<OnlyScreen component={CardsWithMenus} />, { wrapper: Providers });
  await press(screen.getByLabelText('Opções de a'));
  await tell('startEditing');
  expect(table.current).toMatchObject({ editing: true, contextMenuShowing: true });
  let endCall = () => {};
  act(() => {
    endCall = cover.raise();
  });
  act(endCall);
  expect(table.current).toMatchObject({ editing: false, contextMenuShowing: false });
});

describe('the menu on Android', () => {
  test("replaces the swipe buttons, and reports the chosen entry with the row's data", async () => {
    const entry = { id: 'use', label: 'Usar este cartão' };
    show({ contextActions: [entry], contextActionSelected: action });
    expect(screen.queryByTestId(`${ROW}-swipeable`)).toBeNull();

    await press(screen.getByLabelText('Opções de b'));
    fireEvent.press(screen.getByText(entry.label));
    expect(action.mock.calls).toEqual([[entry, { id: 'b' }]]);
    expect(table.current?.contextMenuShowing).toBe(false);
  });

  test("can be made of the list's actions", async () => {
    show({ useActionsAsContextActions: true });
    await press(screen.getByLabelText('Opções de a'));
    await press(screen.getByText('Tirar'));
    expect(action.mock.calls).toEqual([['delete', 'drop', { id: 'a' }]]);
  });
});

describe('swiping on iOS', () => {
  beforeEach(() => switchOs('ios'));

  test.each([
    ['less than half the buttons closes again', [70], {}, false, 0],
    ['up to the commit point opens', [200], {}, true, 0],
    ['beyond the commit point deletes, and no row is open any more', [201], {}, false, 1],
    ['beyond that point and back only opens', [250, -80], {}, true, 0],
    ['beyond that point, without commit, only opens', [300], { commitSwipeRightActive: false }, true, 0],
    ['beyond that point, with options, only opens', [300], { editableActions: [DELAY] }, true, 0],
  ])('%s', async (_case, distances, props, swipeActive, runs) => {
    show(props);
    await swipe(distances);
    expect(table.current).toMatchObject({ swipeActive, swiping: false });
    expect(action).toHaveBeenCalledTimes(runs);
  });

  test('a swipe that the system takes away deletes nothing', async () => {
    show();
    await swipe([300], 'onResponderTerminate');
    expect(action).not.toHaveBeenCalled();
  });

  test('a touch elsewhere closes the row', async () => {
    show();
    await swipe([160]);
    fireEvent(screen.getByTestId('elsewhere'), 'touchStart', { target: null });
    await settle();
    expect(table.current?.swipeActive).toBe(false);
  });

  test.each([true, false])('a row closes only when the action of the pressed button succeeds: %p', async (succeeds) => {
    action.mockResolvedValue(succeeds);
    show();
    await swipe([160]);
    await press(rowButton('use'));
    expect(action.mock.calls).toEqual([['button', 'use', { id: 'a' }]]);
    expect(table.current?.swipeActive).toBe(!succeeds);
  });

  test('options are asked for in a sheet', async () => {
    show({ editableActions: [DELAY] });
    await press(rowButton('delay'));
    await press(screen.getByText('Amanhã'));
    expect(action.mock.calls).toEqual([['options', 'delay', { id: 'a' }, { id: 'day', label: 'Amanhã' }]]);
  });

  test('a delete runs once, after the collapse, and the next row is not collapsed too', async () => {
    show();
    await swipe([160]);
    fireEvent.press(rowButton('drop'));
    expect(action).not.toHaveBeenCalled();
    await press(rowButton('drop'));
    expect(action).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId(ROW)).toHaveStyle({ height: 0 });
    expect(table.current?.swipeActive).toBe(false);

    screen.rerender(<Cards ids={['b']} />);
    expect(screen.getByTestId(ROW)).not.toHaveStyle({ height: 0 });
  });

  test.each([
    ['answers false', async () => false, 0],
    ['throws', () => Promise.reject(new Error('offline')), 1],
  ])('a delete that %s brings the row back', async (_case, outcome, logs) => {
    const log = jest.spyOn(LoggerService, 'error').mockImplementation();
    log.mockClear();
    action.mockImplementation(outcome);
    show();
    await swipe([160]);
    await press(rowButton('drop'));
    expect(screen.getByTestId(ROW)).not.toHaveStyle({ height: 0 });
    expect(table.current?.swipeActive).toBe(false);
    expect(log).toHaveBeenCalledTimes(logs);
  });
});
