import { createReporter } from './createReporter';

type Reading = [currentTime: number, isPlaying?: boolean, hasEnded?: boolean];

function eventsOf(readings: Reading[]): string[] {
  const events: string[] = [];
  const report = createReporter({
    onLoad: (duration) => events.push(`load ${duration}`),
    onProgress: (time) => events.push(`at ${time}`),
    onPlayingChange: (isPlaying) => events.push(isPlaying ? 'playing' : 'paused'),
    onEnd: () => events.push('end'),
    onError() {},
  });
  report({ duration: 0, currentTime: 0 });
  report({ duration: 60, currentTime: 0 });
  for (const [currentTime, isPlaying, hasEnded] of readings) report({ duration: 60, currentTime, isPlaying, hasEnded });
  return events;
}

// biome-ignore format: one case to a line.
test.each<[string, Reading[], string[]]>([
  ['a paused player that repeats itself', [[5, true], [5, false], [5, false]], ['at 5', 'playing', 'paused']],
  ['waiting for data is no pause', [[5, true], [5, undefined], [6, true]], ['at 5', 'playing', 'at 6']],
  ['the stop before the end is no pause', [[59, true], [59.9, false], [60, false, true], [60, false, true]], ['at 59', 'playing', 'at 60', 'end']],
  ['played again, it ends again', [[60, false, true], [1, true], [60, false, true]], ['at 60', 'end', 'at 1', 'playing', 'at 60', 'end']],
])('the events of a player: %s', (_case, readings, expected) => {
  expect(eventsOf(readings)).toEqual(['load 60', ...expected]);
});
