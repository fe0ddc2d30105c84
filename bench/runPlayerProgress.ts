import path from 'node:path';
import type { Browser } from '@playwright/test';
import { build } from 'esbuild';
import { openPhone } from './openPhone';
import type { measurePlayerProgress } from './playerProgress';

declare const bench: { measurePlayerProgress: typeof measurePlayerProgress };

/** The milliseconds that one report of the player costs, in a blank page at `url`'s origin with the store alone. */
export async function runPlayerProgress(browser: Browser, url: string) {
  const script = await bundleStore();

  async function measure(slowdown: number) {
    const { page } = await openPhone(browser, { url }, { slowdown });
    await page.route('/', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await page.goto('/');
    await page.addScriptTag({ content: script });
    const { medianMs } = await page.evaluate(() => bench.measurePlayerProgress());
    await page.context().close();
    return medianMs;
  }

  return { fullSpeedMs: await measure(1), slowedMs: await measure(4) };
}

async function bundleStore(): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [path.join(__dirname, 'playerProgress.ts')],
    bundle: true,
    write: false,
    globalName: 'bench',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.ts', '.web.js', '.ts', '.tsx', '.js'],
    define: { __DEV__: 'false', global: 'globalThis', 'process.env': '{}', 'process.env.NODE_ENV': '"production"' },
  });
  return outputFiles.map(({ text }) => text).join('\n');
}
