import { whenLatePartArrives } from './latePart';

/** Font files by the name that styles give as `fontFamily`. */
type FontFiles = Record<string, number | string>;

interface IFonts {
  load(files: { text: FontFiles; icons: FontFiles }): Promise<void>;
}

const SYSTEM_SANS = ['Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans']
  .map((name) => `local("${name}")`)
  .join();

function declare(name: string, source: string, display: FontDisplay): FontFace {
  // Each file is already as bold and as slanted as its name says: the browser must add nothing.
  const style = name.endsWith('Italic') ? 'italic' : 'normal';
  const face = new FontFace(name, source, { display, style, weight: '100 900' });
  document.fonts.add(face);
  return face;
}

/** The browser fetches a face when a text first needs it and swaps it in, so nothing waits. */
export const fonts: IFonts = {
  async load({ text, icons }) {
    for (const [name, address] of Object.entries(text)) {
      // Styles name no second family, so a system font stands in under the same name until the file has loaded.
      declare(name, SYSTEM_SANS, 'swap');
      declare(name, `url("${address}")`, 'swap');
    }
    const glyphs = Object.entries(icons).map(([name, address]) => declare(name, `url("${address}")`, 'block'));
    // Glyphs have no stand-in, and a face that was first needed offline stays broken for the whole run.
    whenLatePartArrives().then(() => Promise.allSettled(glyphs.map((face) => face.load())));
  },
};
