import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import type { CorvelTheme } from './baseTheme';
import { darkButtonTheme } from './buttonThemes';
import type { Layer } from './layered';

const { neutral } = baseTokens.color;
const white = { color: neutral.white };

/** What the dark look changes in the light one. */
export const baseDarkTheme: Required<Layer<CorvelTheme>> = {
  Alert: {},
  Button: darkButtonTheme,
  IconButton: darkButtonTheme,
  TextInput: { base: { label: white, helper: white } },
  Text: white,
  Heading: white,
  Icon: { sizes: { base: white } },
  Spinner: { color: neutral.light[400] },
  Switch: {},
  CheckBox: { base: { label: white } },
  Radio: { base: { label: white } },
  Toast: {},
  Popover: {},
  Select: { base: { label: white, helper: white } },
};
