import { aSubscription } from 'testing/aSubscription';
import { quietLogger } from 'testing/quietLogger';
import { optionsOf, queryOfScreenParams, readRouteValues } from './routeValues';

test.each([
  ['a list as JSON', { typeComplaints: '[12,15]' }, { filters: { typeComplaints: [12, 15] } }],
  ['a list of numbers and JSON', { typeComplaints: [12, '"luto"'] }, { filters: { typeComplaints: [12, 'luto'] } }],
  ['a record, and false', { genders: { CisMale: true }, hasVideo: false }, { filters: {} }],
  ['raw values', { hasVideo: 'false', subscriptionId: '7' }, { hasVideo: 'false', filters: { subscriptionId: '7' } }],
  ['a plan', { subscriptionId: '7', planId: 'plan' }, { planId: 'plan', filters: { subscriptionId: 'company' } }],
  ['a plan that is not held', { planId: 'other' }, { planId: 'other', filters: {} }],
  ['a bare text', { searchTerm: 'luto', tagId: '3' }, { tagId: 3, filters: {} }],
])('a route with %s', (_case, params, expected) => {
  quietLogger();
  expect(readRouteValues(params, [aSubscription()])).toEqual(expected);
});

test('an option that cannot be read changes nothing', () => {
  expect(optionsOf({ sort: 'best', hasVideo: 'yes', specificTags: 'false' })).toStrictEqual({ specificTags: false });
});

const tag = { id: 1, name: 'Luto', type: 'subtopic' };
const complaint = { taxonomyId: 9, name: 'Sono' };

test.each([
  [{ tag: JSON.stringify(tag) }, { tag }],
  [{ tag, searchTerm: '"insônia"' }, { searchTerm: 'insônia' }],
  [{ searchTerm: '2030' }, { searchTerm: '2030' }],
  [{ tag, searchTerm: 'insônia', complaint }, { complaint }],
  [{ tag: 'luto' }, undefined],
])("the screen's parameters %j ask for %j", (params, query) => {
  expect(queryOfScreenParams(params)).toEqual(query);
});
