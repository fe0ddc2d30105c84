// biome-ignore-all lint/suspicious/noTemplateCurlyInString: these are the bot's templates.
import { quietLogger } from 'testing/quietLogger';
import { applyTemplate } from './applyTemplate';

const variables = { firstName: 'Ana', none: null, mood: { name: '<bem>', at: '2030-03-05T15:00:00Z' }, tags: [1, 2] };

test.each([
  ['Olá, <%= firstName %>!', 'Olá, Ana!'],
  ['${firstName}${none}: ${ tags }', 'Ana: 1,2'],
  ['<%- mood.name %> <%= mood.name %>', '&lt;bem&gt; <bem>'],
  ['<%= moment(mood.at).format("D [de] MMMM") %>', '5 de março'],
  ['100 <% e mais', '100 <% e mais'],
  ['${mood.constructor}', ''],
])("the bot's template %s", (template, text) => {
  const { error } = quietLogger();
  expect(applyTemplate(template, variables)).toBe(text);
  expect(error).not.toHaveBeenCalled();
});

test.each([
  'Olá, ${lastName}',
  'Olá, ${none.name}',
  'Olá, ${firstName + 1}',
  'Olá<% if (firstName) { %>!',
  '${alert()}',
])('%s gives no text, and is logged', (template) => {
  const { error } = quietLogger();
  expect(applyTemplate(template, variables)).toBe('');
  expect(error).toHaveBeenCalledTimes(1);
});
