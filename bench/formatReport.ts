import { SPLASH_MS } from 'app/screens/welcome/gate/SPLASH_MS';
import type { Figures } from './measureRun';

interface Results {
  app: Figures[];
  empty: Figures[];
  /** The empty app, built with the app's settings. */
  tuned: Figures[];
  progress: { fullSpeedMs: number; slowedMs: number };
  searchDropPercent: number;
}

interface Row {
  title: string;
  figure: keyof Figures;
  decimals?: number;
  /** The highest ratio to the empty app that we accept. */
  aim?: number;
  /** Taken off the app's figure. */
  less?: number;
}

const ROWS: Row[] = [
  { title: 'Script before the first screen, KB', figure: 'scriptKb', aim: 1 },
  { title: 'Time to the welcome screen, ms', figure: 'welcomeMs', aim: 1 },
  { title: 'Time to a signed-in home, ms', figure: 'homeMs' },
  { title: `The same without the gate's deliberate ${SPLASH_MS} ms`, figure: 'homeMs', less: SPLASH_MS },
  { title: 'Frames dropped while scrolling the feed', figure: 'droppedFrames' },
  { title: 'Memory after a tour of the tabs, MB', figure: 'memoryMb', decimals: 1, aim: 1.1 },
];

/** The medians as a Markdown table, which reads well in a terminal too. */
export function formatReport(results: Results): string {
  const head = [`Median of ${results.app.length} runs`, 'App', 'Empty', 'Ratio', 'Aim', 'Empty, our settings'];
  const rows = ROWS.map((row) => toCells(row, results));
  const { fullSpeedMs, slowedMs } = results.progress;
  return [
    toTable(head, rows),
    '',
    `One progress report of the player: ${fullSpeedMs.toFixed(2)} ms (aim: ${judge(fullSpeedMs, 1)}), ` +
      `${slowedMs.toFixed(2)} ms with the processor slowed.`,
    '',
    `Frames dropped over 200 search results, processor not slowed: ${results.searchDropPercent.toFixed(1)} % ` +
      `(aim: ${judge(results.searchDropPercent, 2)}).`,
  ].join('\n');
}

function toCells({ title, figure, decimals = 0, aim, less = 0 }: Row, results: Results): string[] {
  const medianOf = (runs: Figures[]) => median(runs.map((run) => run[figure]));
  const app = medianOf(results.app) - less;
  const empty = medianOf(results.empty);
  return [
    title,
    app.toFixed(decimals),
    empty.toFixed(decimals),
    empty > 0 ? (app / empty).toFixed(2) : '',
    aim ? judge(app / empty, aim) : '',
    medianOf(results.tuned).toFixed(decimals),
  ];
}

const judge = (value: number, aim: number) => `${aim.toFixed(1)}, ${value <= aim ? 'met' : 'missed'}`;

function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

function toTable(head: string[], rows: string[][]): string {
  const widths = head.map((_, column) => Math.max(...[head, ...rows].map((cells) => cells[column]?.length ?? 0)));
  const rule = widths.map((width) => '-'.repeat(width));
  const toLine = (cells: string[]) =>
    `| ${cells.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join(' | ')} |`;
  return [head, rule, ...rows].map(toLine).join('\n');
}
