// Makes the two icon fonts, each with its selection file, from iconFonts.json: `node scripts/art/makeIconFonts.mjs`.
// A drawing is named "heart" (Tabler outline), "filled/heart" (Tabler filled) or "own/meditation" (ownIcons.json).
import { copyFile, mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import loadCanvasKit from 'canvaskit-wasm';
import svgtofont from 'svgtofont';

const here = import.meta.dirname;
const readJson = async (file) => JSON.parse(await readFile(path.join(here, file), 'utf8'));

const outlineIcons = await readJson('node_modules/@tabler/icons/tabler-nodes-outline.json');
const filledIcons = await readJson('node_modules/@tabler/icons/tabler-nodes-filled.json');
const ownIcons = await readJson('ownIcons.json');
const skia = await loadCanvasKit();

const GRID = 24;
const STROKE = { width: 2, cap: skia.StrokeCap.Round, join: skia.StrokeJoin.Round, precision: 40 };
const FONT_HEIGHT = 960;

function pathsOf(drawing) {
  const [name, set] = drawing.split('/').reverse();
  if (set === 'own') return ownIcons[name].map((d) => ({ d }));
  const nodes = (set === 'filled' ? filledIcons : outlineIcons)[name];
  if (!nodes) throw new Error(`There is no drawing "${drawing}"`);
  return nodes.map(([, attributes]) =>
    set === 'filled' ? { ...attributes, fill: 'currentColor', stroke: 'none' } : attributes,
  );
}

/** A glyph knows no strokes, only filled shapes: this gives one shape that covers what the drawing covers. */
function toShape(drawing) {
  const shapes = pathsOf(drawing).flatMap(({ d, fill = 'none', stroke }) => {
    const line = skia.Path.MakeFromSVGString(d);
    return [...(fill === 'none' ? [] : [line]), ...(stroke === 'none' ? [] : [line.makeStroked(STROKE)])];
  });
  // Fonts fill by the non-zero rule, so overlaps are harmless as long as no two shapes cancel out.
  return shapes.map((shape) => shape.toSVGString()).join('');
}

async function makeFont({ family, folder, runs }) {
  const glyphs = runs.flatMap((run) =>
    Object.entries(run.glyphs).map(([name, drawing], index) => ({
      name,
      drawing,
      code: Number.parseInt(run.first, 16) + index,
    })),
  );

  const work = await mkdtemp(path.join(tmpdir(), 'icon-font-'));
  for (const { code, drawing } of glyphs) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${GRID} ${GRID}"><path d="${toShape(drawing)}"/></svg>`;
    await writeFile(path.join(work, `${code}.svg`), svg);
  }
  await svgtofont({
    src: work,
    dist: path.join(work, 'font'),
    fontName: family,
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'woff2', 'symbol.svg'],
    getIconUnicode: (code) => [String.fromCodePoint(Number(code))],
    svgicons2svgfont: { fontHeight: FONT_HEIGHT, descent: FONT_HEIGHT / 8, normalize: true },
    svg2ttf: { ts: 0 }, // No date: the same drawings give the same file.
  });

  const target = path.join(here, '../..', folder);
  await mkdir(target, { recursive: true });
  await copyFile(path.join(work, 'font', `${family}.ttf`), path.join(target, `${family}.ttf`));
  await writeFile(path.join(target, 'selection.json'), toSelection(family, glyphs));
  await rm(work, { recursive: true });
  console.log(`${family}: ${glyphs.length} glyphs`);
}

function toSelection(family, glyphs) {
  const icons = glyphs.map(({ name, code }) => `    { "properties": { "name": "${name}", "code": ${code} } }`);
  const preferences = `{ "fontPref": { "metadata": { "fontFamily": "${family}" } } }`;
  return `{\n  "preferences": ${preferences},\n  "icons": [\n${icons.join(',\n')}\n  ]\n}\n`;
}

for (const font of await readJson('iconFonts.json')) await makeFont(font);
