import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const README = path.join(__dirname, 'README.md');
const FIGURES = /(?<=<!-- figures -->).*(?=<!-- \/figures -->)/s;

export function saveReport(report: string): void {
  writeFileSync(README, readFileSync(README, 'utf8').replace(FIGURES, `\n\n${report}\n\n`));
}
