import { mask } from './mask';

const PHONES = ['(99) 9999-9999', '(99) 99999-9999'];

test.each([
  ['bare digits', '52998224725', '999.999.999-99', '529.982.247-25', true],
  ['no separator at the end', '529.', '999.999.999-99', '529', false],
  ['letters and surplus dropped', '01a310-1009', '99999-999', '01310-100', true],
  ['any character for a star', '529.982.247-251', '999.999.999-99*', '529.982.247-251', true],
  ['from one pattern into another', '112.223.330-001', '99.999.999/9999-99', '11.222.333/0001', false],
  ['the shorter pattern while it fits', '1133334444', PHONES, '(11) 3333-4444', true],
  ['the longer one when needed', '(11) 9333-34444', PHONES, '(11) 93333-4444', true],
  ['the complete one, in any order', '1133334444', [...PHONES].reverse(), '(11) 3333-4444', true],
  ['nothing typed', '', PHONES, '', false],
  ['no pattern at all', '+12 34', [], '1234', true],
])('applying a mask: %s', (_case, text, patterns, formatted, isComplete) => {
  expect([mask.apply(text, patterns), mask.isComplete(text, patterns)]).toEqual([formatted, isComplete]);
});

test.each([
  ['3', 31, '3', false],
  ['4', 31, '04', true],
  ['31', 31, '31', true],
  ['32', 31, '3', false],
  ['00', 31, '0', false],
  ['2', 12, '02', true],
])('"%s" as a number from 1 to %i', (typed, to, text, isComplete) => {
  expect(mask.range(typed, 1, to)).toEqual({ text, isComplete });
});
