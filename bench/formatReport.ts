import { SPLASH_MS } from 'app/screens/welcome/gate/SPLASH_MS';
import { START_SCRIPT_LIMIT_KB } from '../scripts/lib/START_SCRIPT_LIMIT_KB.mjs';
import type { Figures } from './measureRun';

interface Results {
  app: Figures[];
  empty: Figures[];
  /** The empty app, built with the app's settings. */
  tuned: Figures[];
  progress: { fullSpeedMs: number; slowedMs: number };
  searchDropPercent: number;
  /** The memory in use after each tour. */
  tourMegabytes: number[];
}

/** The medians and the aims as two Markdown tables, which read well in a terminal too. */
export function formatReport(results: Results): string {
  const [app, empty, tuned] = [mediansOf(results.app), mediansOf(results.empty), mediansOf(results.tuned)];
  const homeLessSplashMs = app.homeMs - SPLASH_MS;
  const [second = Number.NaN, third = Number.NaN] = results.tourMegabytes.slice(1);

  const starts = [
    ['Script before the first screen, KB', app.scriptKb, empty.scriptKb, tuned.scriptKb],
    ['Time to the welcome, ms', app.welcomeMs, empty.welcomeMs, tuned.welcomeMs],
    ['Time to a signed-in home, ms', app.homeMs, empty.homeMs, tuned.homeMs],
  ] as const;
  const aims = [
    judge('Script before the first screen, KB', app.scriptKb, START_SCRIPT_LIMIT_KB, 0),
    judge('Time to the welcome, times the empty app', app.welcomeMs / empty.welcomeMs, 1.4),
    judge(
      `Time to the home less the gate's ${SPLASH_MS} ms, times the empty app`,
      homeLessSplashMs / empty.homeMs,
      1.4,
    ),
    judge('Frames dropped over 200 search results, %', results.searchDropPercent, 2),
    judge('Memory after the third tour, % above the second', 100 * (third / second - 1), 5),
    judge('One progress report of the player, ms', results.progress.fullSpeedMs, 1),
  ];

  return [
    toTable(['', 'Measured', 'Aim', ''], aims),
    toTable(
      [`Median of ${results.app.length} runs`, 'App', 'Empty', 'Empty, our settings'],
      starts.map(([title, ...figures]) => [title, ...figures.map((figure) => figure.toFixed(0))]),
    ),
    `Memory after each tour: ${results.tourMegabytes.map((megabytes) => megabytes.toFixed(1)).join(', ')} MB. ` +
      `The player's report with the processor slowed: ${results.progress.slowedMs.toFixed(2)} ms.`,
  ].join('\n\n');
}

function judge(title: string, measured: number, aim: number, decimals = 2): string[] {
  return [title, measured.toFixed(decimals), String(aim), measured <= aim ? 'met' : 'missed'];
}

function mediansOf(runs: Figures[]): Figures {
  const medianOf = (figure: keyof Figures) => median(runs.map((run) => run[figure]));
  return { scriptKb: medianOf('scriptKb'), welcomeMs: medianOf('welcomeMs'), homeMs: medianOf('homeMs') };
}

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
