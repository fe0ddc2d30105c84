/*
 * Polls the recorder once a second and lists the calls it holds, with filters by door and a button
 * to clear them. Each render derives the doors, the matching calls and the shown slice from two
 * pieces of state, the last copy taken and the chosen door. Nothing derived is stored, so the
 * filters and the summary cannot drift from the list.
 */
import { useInterval } from 'app/hooks/useInterval';
import { clearRecorded, type RecordedCall, recorded } from 'app/platform/recorder';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const REFRESH_MS = 1000;
const MAX_SHOWN = 100;

/** What would have left the app: the calls that the local versions of the doors recorded, newest first. */
export function RecordedCallsStory() {
  const [calls, setCalls] = useState(() => recorded());
  const [chosenDoor, setChosenDoor] = useState<string>();

  useInterval(() => {
    const latest = recorded();
    // Comparing the last entries by identity also notices new calls when the length has not
    // changed. Two empty lists compare undefined with undefined, so an idle recorder causes no
    // render.
    if (latest.at(-1) !== calls.at(-1)) setCalls(latest);
  }, REFRESH_MS);

  function clear() {
    // The recorder has to be emptied as well, or the next poll would bring the old calls back. The
    // filter is reset because its door's button disappears with the calls.
    clearRecorded();
    setCalls([]);
    setChosenDoor(undefined);
  }

  const doors = [...new Set(calls.map(({ door }) => door))].sort();
  // Positions are taken before filtering, so a card keeps its key when the filter changes.
  const matching = calls
    .map((call, position) => ({ call, position }))
    .filter(({ call }) => !chosenDoor || call.door === chosenDoor);
  // With 250 matches this takes indexes 150 to 249 and shows 249 first. slice returns a copy, so
  // reversing it leaves matching untouched.
  const shown = matching.slice(-MAX_SHOWN).reverse();

  return (
    <Story>
      <View style={styles.filters} role="radiogroup" aria-label="Door">
        <Filter label="All" isChosen={!chosenDoor} onChoose={() => setChosenDoor(undefined)} />
        {doors.map((door) => (
          <Filter key={door} label={door} isChosen={door === chosenDoor} onChoose={() => setChosenDoor(door)} />
        ))}
      </View>
      <View style={styles.summary}>
        <Text.Body2>{`${shown.length} of ${matching.length} calls, newest first`}</Text.Body2>
        <Touchable style={styles.button} aria-label="Clear the recorded calls" onPress={clear}>
          <Text.Button1 color={Color.Primary}>Clear</Text.Button1>
        </Touchable>
      </View>
      <View style={styles.calls}>
        {shown.map(({ call, position }) => (
          <CallCard key={position} {...call} />
        ))}
      </View>
    </Story>
  );
}

interface IFilterProps {
  label: string;
  isChosen: boolean;
  onChoose: () => void;
}

function Filter({ label, isChosen, onChoose }: IFilterProps) {
  return (
    <Touchable
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      style={[styles.button, styles.filter, isChosen && styles.chosenFilter]}
      onPress={onChoose}
    >
      <Text.Button1 color={isChosen ? Color.Background.White : Color.Primary}>{label}</Text.Button1>
    </Touchable>
  );
}

/**
 * An argument that JSON cannot express, such as undefined, becomes an empty line. The explicit
 * comparison with 0 matters because a bare 0 would be rendered as text outside a Text, which React
 * Native rejects.
 */
function CallCard({ door, call, args }: RecordedCall) {
  return (
    <View style={styles.card}>
      <Text.Subhead>{`${door}.${call}`}</Text.Subhead>
      {args.length > 0 && <Text.Body3 selectable>{args.map((arg) => JSON.stringify(arg)).join('\n')}</Text.Body3>}
    </View>
  );
}

const styles = StyleSheet.create({
  calls: { gap: unit(1) },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: unit(1) },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: unit(2) },
  filter: { borderWidth: 1, borderColor: Color.Primary, borderRadius: unit(1) },
  chosenFilter: { backgroundColor: Color.Primary },
  card: {
    gap: unit(0.5),
    padding: unit(2),
    borderRadius: unit(2),
    backgroundColor: Color.White,
  },
});
