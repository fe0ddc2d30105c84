import { hexChannels } from 'mobile-ui/colors/hexChannels';

type Rgb = [red: number, green: number, blue: number];

const within01 = (value: number) => Math.min(1, Math.max(0, value));

/** Reads "#rgb", "#rrggbb", "rgb(…)" and "rgba(…)". */
export function parseColor(color: string): { rgb: Rgb; alpha: number } {
  if (color.startsWith('#')) return { rgb: hexChannels(color), alpha: 1 };
  const [red = 0, green = 0, blue = 0, alpha = 1] = color.match(/[\d.]+/g)?.map(Number) ?? [];
  return { rgb: [red, green, blue], alpha };
}

/** `shade` goes from black (0) over unchanged (0.5) to white (1); `desaturation` is in percent. */
export function transformColor(color: string, shade = 0.5, alpha?: number, desaturation = 0): string {
  const parsed = parseColor(color);
  const channels = adjust(parsed.rgb, 2 * shade - 1, desaturation / 100).join(', ');
  const opacity = Math.round((alpha ?? parsed.alpha) * 100) / 100;
  return opacity === 1 ? `rgb(${channels})` : `rgba(${channels}, ${opacity})`;
}

// In HSL each channel is the lightness plus a share of the chroma, and that share depends on the hue alone.
function adjust(rgb: Rgb, lighten: number, desaturate: number): number[] {
  const shares = rgb.map((channel) => channel / 255);
  const chroma = Math.max(...shares) - Math.min(...shares);
  const lightness = (Math.max(...shares) + Math.min(...shares)) / 2;
  const saturation = chroma && chroma / widestChromaAt(lightness);

  const newLightness = within01(lightness + lighten);
  const newChroma = within01(saturation - desaturate) * widestChromaAt(newLightness);
  const stretch = chroma && newChroma / chroma;
  return shares.map((share) => Math.round(255 * (newLightness + (share - lightness) * stretch)));
}

function widestChromaAt(lightness: number) {
  return 1 - Math.abs(2 * lightness - 1);
}
