import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { alertTheme } from './alertTheme';
import { buttonTheme, iconButtonTheme } from './buttonThemes';
import { checkBoxTheme, radioTheme, switchTheme } from './choiceThemes';
import { fieldTheme } from './fieldTheme';
import { popoverTheme, toastTheme } from './overlayThemes';
import { headingTheme, iconTheme, textTheme } from './typographyThemes';

/** The light look of every component. */
export const baseTheme = {
  Alert: alertTheme,
  Button: buttonTheme,
  IconButton: iconButtonTheme,
  TextInput: fieldTheme,
  Text: textTheme,
  Heading: headingTheme,
  Icon: iconTheme,
  Spinner: { color: baseTokens.color.brand.pure },
  Switch: switchTheme,
  CheckBox: checkBoxTheme,
  Radio: radioTheme,
  Toast: toastTheme,
  Popover: popoverTheme,
  Select: fieldTheme,
};

export type CorvelTheme = typeof baseTheme;
