import { toSubscription } from './toSubscription';

const held = { id: 's1', status: 'active', plan: { id: 'p1', name: 'Ipê' } };

test.each([
  ['whole', held, 'Ipê'],
  ['known by its other id', { ...held, id: null, subscriptionId: 's1' }, 'Ipê'],
  ['whose plan has no name', { ...held, plan: { id: 'p1', name: null } }, 'Seu plano'],
  ['whose plan is called by a number', { ...held, plan: { id: 'p1', name: 2030 } }, '2030'],
  ['without a plan', { ...held, plan: null }, undefined],
  ['without an id', { ...held, id: null }, undefined],
])('a subscription %s', (_case, record, name) => {
  expect(toSubscription(record)?.plan.name).toBe(name);
});
