/*
 * Hands every prop it receives unchanged to React Native's own `Switch`.
 */
import { Switch, type SwitchProps } from 'react-native';

export function PlatformSwitch(props: SwitchProps) {
  return <Switch {...props} />;
}
