/*
 * Runs findInvitation over a table of route params and stored contact ids, where both the source
 * of the code and the precedence between the contacts matter.
 */
import { findInvitation } from './findInvitation';

const viaRoute = { activateContactId: { contactId: 'route' } };

test.each([
  ['a user', { type: 'user', referralCode: 'R' }, undefined, { userReferralCode: 'R' }],
  ['a professional', { type: 'professional', referralCode: 'R' }, 'stored', { contactId: 'R' }],
  ['a professional, in the older spelling', { type: 'profissional', referralCode: 'R' }, undefined, { contactId: 'R' }],
  ['a company', { type: 'company', referralCode: 'R' }, undefined, {}],
  ['a stored contact, before that of the route', viaRoute, 'stored', { contactId: 'stored' }],
  ['the contact of the route', viaRoute, undefined, { contactId: 'route' }],
])('an invitation by %s', (_case, params, stored, expected) => {
  // toEqual ignores keys that are undefined, so `{}` stands for a result without either code.
  expect(findInvitation(params, stored)).toEqual(expected);
});
