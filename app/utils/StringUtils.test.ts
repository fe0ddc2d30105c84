import { StringUtils } from './StringUtils';

const { capitalize, safeCast, template, toCamelCase, toSnakeCase } = StringUtils;

test.each([
  ['each word, after brackets too', capitalize('é hoje ("de manhã")'), 'É Hoje ("De Manhã")'],
  ['not after a hyphen', capitalize('segunda-feira'), 'Segunda-feira'],
  ['capitals lowered first', capitalize('ANA LIMA', true), 'Ana Lima'],
  ['a number as text', safeCast(12, ''), '12'],
  ['a boolean falls back', safeCast(true, null), null],
  ['zero is a value, null is none', template('{{a}}|{{b}}|{{c}}', { a: 0, b: null }), '0||'],
  ['no placeholder with blanks', template('{{ a }}', { a: 1 }), '{{ a }}'],
  ['values are taken literally', template('R{{a}}{{constructor}}', { a: '$&' }), 'R$&'],
  ['snake case', toSnakeCase('UserName'), '_user_name'],
  ['camel case', toCamelCase('MAX_RETRY-COUNT_2X'), 'maxRetryCount_2x'],
])('%s', (_case, result, expected) => {
  expect(result).toBe(expected);
});
