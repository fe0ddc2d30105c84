/*
 * Shows an editable list of reminders with row actions, bulk actions and a line of text that tells
 * the last event. The rows still present and the last event are kept in state. Row actions all go
 * through run, which decides whether a row goes, while bulk actions call remove directly and leave
 * the event line as it was. The button at the bottom puts the full list back.
 */
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import type { EditableAction } from 'mobile-ui/list-table/EditableAction';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const UNDELETABLE = 'Não pode ser apagado';
/**
 * Each text is also the row's key and the value that remove compares, so the texts must differ:
 * two equal ones would share a key and vanish together.
 */
const REMINDERS = [
  'Respirar fundo',
  'Beber água',
  'Escrever no diário antes de dormir, nem que seja uma linha',
  UNDELETABLE,
];
const DELAYS = [
  { id: 'hour', label: 'Daqui a uma hora', icon: <Icon name={IconName.LumoClock} /> },
  { id: 'tomorrow', label: 'Amanhã', icon: <Icon name={IconName.LumoCalendar} /> },
];
/**
 * The handler of the bulk actions tests for the id 'all' and treats any other id as a deletion of
 * the selected rows, so a new kind of action needs its own branch there.
 */
const BULK_ACTIONS = [
  { id: 'all', label: 'Apagar todos', requiresSelection: false },
  { id: 'selected', label: 'Apagar' },
];

export function EditableListStory() {
  const [reminders, setReminders] = useState(REMINDERS);
  const [lastEvent, setLastEvent] = useState('Swipe a row on iOS, or open its menu.');
  // Filters the list that is current when React applies the update, not the one from this render,
  // so removals in quick succession add up. Texts that are no longer in the list do no harm, and
  // passing REMINDERS leaves it empty.
  const remove = (gone: readonly string[]) => setReminders((old) => old.filter((reminder) => !gone.includes(reminder)));

  // Handles all three row actions. The event line is written first, so a refused deletion is
  // reported too: choosing 'Amanhã' for 'Beber água' shows "delay: Beber água tomorrow". The
  // promise gives true for everything but the deletion of UNDELETABLE, where it gives false and
  // the row stays.
  async function run(type: string, id: string, reminder: string, option?: { id: string }) {
    setLastEvent(`${id}: ${reminder} ${option?.id ?? ''}`);
    if (type !== 'delete') return true;
    if (reminder !== UNDELETABLE) remove([reminder]);
    return reminder !== UNDELETABLE;
  }

  const actions: EditableAction<string>[] = [
    {
      id: 'delay',
      type: 'options',
      text: 'Adiar',
      icon: <Icon name={IconName.LumoClock} />,
      options: DELAYS,
      action: run,
    },
    { id: 'done', type: 'button', text: 'Concluir', icon: <Icon name={IconName.Check} />, action: run },
    { id: 'delete', type: 'delete', text: 'Apagar', icon: <Icon name={IconName.LumoTrash} />, action: run },
  ];
  // Builds the cells as a plain array, so they are direct children of the container. A press on a
  // cell changes only the event line.
  const cellsOf = (some: string[]) =>
    some.map((reminder) => (
      <ListTable.CardCell
        key={reminder}
        data={reminder}
        title={reminder}
        onPress={() => setLastEvent(`press: ${reminder}`)}
      />
    ));

  return (
    <View style={styles.page}>
      <NavBar title="Lembretes" editable showBackButton={false} useSafeArea={false} />
      <Story>
        <ListTable.Container
          title="Swipe, menu and bulk actions"
          editable
          editableActions={actions}
          commitSwipeRightActive
          useActionsAsContextActions
          bulkEditable
          bulkEditActions={BULK_ACTIONS}
          onBulkEditAction={(id, selected) => remove(id === 'all' ? REMINDERS : selected)}
        >
          {cellsOf(reminders)}
        </ListTable.Container>
        <Text.Body2 role="status">{lastEvent}</Text.Body2>
        <Button size="lg" variant="outline" text="Bring the rows back" onPress={() => setReminders(REMINDERS)} />
      </Story>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
