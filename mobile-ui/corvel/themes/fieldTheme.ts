import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';

const { border, color, radii, spacing } = baseTokens;
const { brand, feedback, neutral } = color;

/** Text inputs and selects look alike. */
export const fieldTheme = {
  base: {
    height: spacing.md,
    backgroundColor: neutral.white,
    color: neutral.black,
    placeholderColor: neutral.dark[200],
    border: { color: neutral.light[400], width: border.sm, radius: radii.md },
    iconSize: 20,
    padding: { horizontal: 12 },
    label: { color: neutral.dark[400] },
    helper: { color: neutral.dark[200] },
  },
  focused: { border: { color: brand.pure, width: border.md } },
  error: { border: { color: feedback.negative.pure }, helper: { color: feedback.negative.pure } },
  disabled: { backgroundColor: neutral.light[200], color: neutral.dark[200], border: { color: neutral.light[300] } },
};
