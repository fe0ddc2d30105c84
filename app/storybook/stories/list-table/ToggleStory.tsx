/*
 * Keeps a single boolean for both switches: the first shows it and the second shows its negation,
 * so they cannot drift apart.
 */
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/** Two switches that are always opposite. */
export function ToggleStory() {
  const [isOn, setIsOn] = useState(false);
  // Ignores the value a switch reports and inverts the state, which lets both share it.
  const toggleSwitch = () => setIsOn(!isOn);
  return (
    <>
      <Toggle accessibilityLabel="First" value={isOn} onValueChange={toggleSwitch} containerStyle={styles.first} />
      <Toggle accessibilityLabel="Second" value={!isOn} onValueChange={toggleSwitch} />
    </>
  );
}

const styles = StyleSheet.create({ first: { marginBottom: 20 } });
