import { answerText, getShareContentFromDisplayMessage, groupBlocks } from './balloonRules';

const BLOCKS = { t: { text: 'Oi' }, c: { content: { id: 1 } }, '/': { break: true } };

test.each([
  ['tt/t', [2, 1]],
  ['tct', [1, 1, 1]],
  ['cc', [1, 1]],
  ['/c//t/', [1, 1]],
])('the blocks %s make balloons of %j', (kinds, sizes) => {
  const blocks = [...kinds].map((kind) => BLOCKS[kind as keyof typeof BLOCKS]);
  expect(groupBlocks(blocks).map(({ length }) => length)).toEqual(sizes);
});

test.each([
  [{ type: 'date', text: new Date(2030, 2, 5, 23) }, '05/03/2030'],
  [{ type: 'date', text: '2030-03-06T02:00:00.000Z' }, '05/03/2030'],
  [{ type: 'text', text: '2030' }, '2030'],
  [{ type: 'password', text: '2030-03' }, '*******'],
  [{ text: null as never }, 'Continuar'],
])('the answer %j reads %s', (answer, text) => {
  expect(answerText(answer)).toBe(text);
});

test('the last text and picture are shared, as the person reads them', () => {
  const blocks = [{ text: 'Oi' }, { image: { src: 'a.png' } }, { text: 'Força, <%= name %>' }];
  expect(getShareContentFromDisplayMessage(blocks, { name: 'Ana' })).toEqual({
    title: 'Dica Velmori',
    message: 'Força, Ana',
    url: 'a.png',
  });
});
