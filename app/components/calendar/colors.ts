/*
 * Names the calendar's colours by use, read from the default theme once, when the module loads.
 */
import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';

const theme = defaultTheme();

export const colors = {
  day: { text: theme.body, disabledText: Color.Grays[700], selectedText: theme.light, selection: theme.primary },
  header: { arrow: theme.primary, disabledArrow: theme.disabled.light, rule: theme.border },
};
