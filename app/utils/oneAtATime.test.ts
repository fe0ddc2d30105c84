import { delay } from './delay';
import { oneAtATime } from './oneAtATime';

test('work waits for the work before it, also when that fails', async () => {
  const inTurn = oneAtATime();
  const ended: string[] = [];
  const slow = inTurn(async () => {
    await delay(5);
    ended.push('slow');
    throw new Error('No');
  });
  const quick = inTurn(() => ended.push('quick'));

  await expect(slow).rejects.toThrow('No');
  await quick;
  expect(ended).toEqual(['slow', 'quick']);
});
