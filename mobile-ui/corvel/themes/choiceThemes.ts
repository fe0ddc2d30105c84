import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';

const { border, color, opacity, radii } = baseTokens;
const { brand, neutral } = color;

const ring = (radius: number) => ({ color: neutral.hidden, width: border.md, radius });
const box = (radius: number) => ({
  backgroundColor: neutral.white,
  border: { color: neutral.light[400], width: border.md, radius },
  height: 20,
  width: 20,
});
const label = { textSize: 'md' as const, color: neutral.dark[400], margin: { left: 6 } };
const filledBox = { backgroundColor: brand.pure, border: { color: brand.pure } };
const disabled = { opacity: opacity[500] };
const focused = { border: { color: brand.pure } };

const checked = { box: filledBox, check: { color: neutral.white } };

export const checkBoxTheme = {
  base: {
    opacity: opacity.full,
    border: ring(6),
    box: box(radii.sm),
    label,
    check: { name: 'check' as const, color: 'transparent', size: 16, margin: { left: 0.5, top: 0.5 } },
  },
  normal: {},
  checked,
  disabled,
  focused,
  disabledChecked: { ...disabled, ...checked },
  focusedChecked: { ...focused, ...checked },
};

const selected = { box: filledBox, indicator: { backgroundColor: neutral.white } };

export const radioTheme = {
  base: {
    opacity: opacity.full,
    outer: { border: ring(radii.circular) },
    box: box(radii.circular),
    label,
    indicator: { width: 10, height: 10, border: { radius: radii.circular }, backgroundColor: 'transparent' },
  },
  normal: {},
  selected,
  disabled,
  focused: { outer: focused },
  disabledSelected: { ...disabled, ...selected },
  focusedSelected: { outer: focused, ...selected },
};

const switchAt = (strength: number) => ({
  backgroundColor: neutral.dark[100],
  color: neutral.white,
  opacity: strength,
  active: { backgroundColor: brand.pure, color: neutral.white, opacity: strength },
});

export const switchTheme = { enabled: switchAt(opacity.full), disabled: switchAt(opacity[500]) };
