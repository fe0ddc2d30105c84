import { DEFAULT_THEME } from './DEFAULT_THEME';
import { FONT_FAMILIES } from './FONT_FAMILIES';
import { OPACITIES } from './OPACITIES';

const { getVariant, sizes } = FONT_FAMILIES.FiraSans;
const { Surface, Primary } = DEFAULT_THEME;

const [black] = Surface.elements.Surface.main.values;
const mutedBlack = Surface.elements.Surface.main.transformValue(undefined, OPACITIES.mutedText);
const [purple] = Surface.elements.Primary.main.values;

function font<Size extends { fontSize: number }>(size: Size, color: string | undefined, weight: number) {
  return { ...size, color, fontFamily: getVariant(weight) };
}

const plain = { mixins: {}, responsive: {} };
const purpleWhenStrong = { mixins: { strong: { color: purple } }, responsive: {} };

/** The text styles of older screens: `main`, with `mixins` to lay over it. New code uses `Text`. */
export const FONT_STYLES = {
  bodyText: {
    main: font(sizes.pt14, mutedBlack, 300),
    mixins: { strong: { fontFamily: getVariant(600) } },
    responsive: {},
  },
  smallText: { main: font(sizes.pt12, mutedBlack, 300), ...plain },
  mediumText: { main: font(sizes.pt18, mutedBlack, 300), ...plain },
  separatorText: { main: font(sizes.pt14, mutedBlack, 600), ...plain },
  labelText: { main: font(sizes.pt14, black, 600), ...plain },
  formFieldText: { main: font({ fontSize: sizes.pt16.fontSize }, black, 300), ...plain },
  navText: { main: font(sizes.pt18, purple, 600), ...plain },
  cardText: { main: font(sizes.pt14, black, 400), title: font(sizes.pt14, Primary.shadow.values[1], 400), ...plain },
  bannerTitle: { main: font(sizes.pt20, purple, 500), mixins: { light: { color: Primary.glow.values[0] } } },
  bannerText: { main: { ...sizes.pt16, fontFamily: getVariant(400) }, ...plain },
  h1: { main: font(sizes.pt30, black, 600), ...purpleWhenStrong },
  h2: { main: font(sizes.pt24, black, 400), ...purpleWhenStrong },
  h3: { main: font(sizes.pt18, black, 600), ...plain },
  h4: { main: font(sizes.pt16, black, 600), ...plain },
  h5: { main: font(sizes.pt14, mutedBlack, 300), ...plain },
};
