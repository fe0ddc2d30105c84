import { PlayerActionCreators as Player } from './PlayerActionCreators';
import type { PlayerItem } from './PlayerState';
import { playerRootReducer as reduce } from './playerRootReducer';

const item = (id: number | string, currentPercentage?: number): PlayerItem => ({
  id,
  title: 'Respire',
  type: 'audio',
  completion: { currentPercentage },
});

test.each([
  [40, 10, 40],
  [0, 10, 10],
  [undefined, undefined, 0],
])('played to %s and asked to start at %s, it starts at %i', (played, percentageToStartFrom, expected) => {
  const { player } = reduce(undefined, Player.play({ content: item(1, played), percentageToStartFrom }));
  expect(player?.percentageToStartFrom).toBe(expected);
});

test.each([
  [7, 7, 1.5],
  [7, 8, 1],
  [undefined, undefined, 1],
])('from container %s to %s the speed is %s', (former, parentId, expected) => {
  const faster = reduce(
    reduce(undefined, Player.play({ content: item(1), parentId: former })),
    Player.setSpeedRate(1.5),
  );
  expect(reduce(faster, Player.play({ content: item(2), parentId })).playerState.speedRate).toBe(expected);
});

test.each([
  ['the next starts from its own position', [item(1), item(2, 15)], 2, 15, false],
  ['the next was never played', [item('1'), item(2)], 2, 0, false],
  ['the next is no library content', [item(1), item('survey')], 'survey', 0, true],
  ['it was the last of the queue', [item(2), item(1)], 1, 60, true],
  ['it is not in the queue', [item(2), item(3)], 1, 60, true],
])('a content ends: %s', (_case, queue, id, percentageToStartFrom, isFinished) => {
  const playing = reduce(undefined, Player.play({ content: item(1, 60), queue }));
  expect(reduce(playing, Player.complete())).toMatchObject({
    player: { content: { id }, percentageToStartFrom },
    isFinished,
  });
});
