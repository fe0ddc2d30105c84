import { StringUtils } from './StringUtils';

const { capitalize, safeCast, template, toCamelCase, toSnakeCase } = StringUtils;

test.each([
  [
    '`capitalize` starts each word with a capital, after brackets too',
    capitalize('é hoje ("de manhã")'),
    'É Hoje ("De Manhã")',
  ],
  ['`capitalize` adds no capital after a hyphen', capitalize('segunda-feira'), 'Segunda-feira'],
  ['`capitalize` can lower the other letters', capitalize('ANA LIMA', true), 'Ana Lima'],
  ['`safeCast` gives a number as text', safeCast(12, ''), '12'],
  ['`safeCast` gives the fall-back for a boolean', safeCast(true, null), null],
  ['`template` writes 0, and nothing for null', template('{{a}}|{{b}}|{{c}}', { a: 0, b: null }), '0||'],
  ['`template` ignores a placeholder with blanks', template('{{ a }}', { a: 1 }), '{{ a }}'],
  ['`template` writes a value as it is', template('R{{a}}{{constructor}}', { a: '$&' }), 'R$&'],
  ['`toSnakeCase`', toSnakeCase('UserName'), '_user_name'],
  ['`toCamelCase`', toCamelCase('MAX_RETRY-COUNT_2X'), 'maxRetryCount_2x'],
])('%s', (_case, result, expected) => {
  expect(result).toBe(expected);
});
