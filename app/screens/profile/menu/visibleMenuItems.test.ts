import { isSealDue } from './newSeal';
import { isLink, type ProfileMenuItem } from './ProfileMenuItem';
import { ProfileMenuItemsList } from './ProfileMenuItemsList';
import { type MenuFacts, visibleMenuItems } from './visibleMenuItems';

const EMPLOYEE: MenuFacts = {
  flags: { myBenefits: true },
  hasCompanyPlan: true,
  hasOwnPlan: false,
  isInCoordinatedCare: false,
  isDependentInvitationOn: false,
  asksToCompleteProfile: false,
  isProduction: true,
};

const idsFor = (facts: Partial<MenuFacts>, items = ProfileMenuItemsList) =>
  visibleMenuItems(items, { ...EMPLOYEE, ...facts }).map((item) => (isLink(item) ? item.id : '|'));

test('the menu of an employee, with the built-in flags', () => {
  expect(idsFor({}).join(' ')).toBe(
    'my-account my-sessions my-benefits orlin my-diary my-bookmarks | privacy-velmori terms-velmori rate-velmori profile-help logout',
  );
});

test.each<[string, Partial<MenuFacts>, string[]]>([
  ['a development build', { isProduction: false }, ['helpdesk', 'storybook']],
  ['plans, with a company plan alone', { flags: { myPlans: true } }, []],
  ['plans, with an own plan too', { flags: { myPlans: true }, hasOwnPlan: true }, ['my-plans']],
  ['plans, with none at all', { flags: { myPlans: true }, hasCompanyPlan: false }, ['my-plans']],
  ['the survey', { flags: { omviSurvey: true } }, ['omvi-survey']],
  ['the survey in coordinated care', { flags: { omviSurvey: true }, isInCoordinatedCare: true }, ['my-journeys']],
  ['dependents', { isDependentInvitationOn: true }, ['dependent-invitation']],
])('further rows: %s', (_case, facts, added) => {
  expect(idsFor(facts).filter((id) => !idsFor({}).includes(id))).toEqual(added);
});

test('a separator stays only between two rows', () => {
  const separator: ProfileMenuItem = { kind: 'separator' };
  const row = (id: 'orlin' | 'logout' | 'helpdesk'): ProfileMenuItem => ({
    kind: 'link',
    id,
    label: '',
    accessibilityLabel: '',
  });
  const items = [separator, row('orlin'), separator, separator, row('logout'), separator, row('helpdesk')];
  expect(idsFor({}, items)).toEqual(['orlin', '|', 'logout']);
});

const TODAY = 1_900_000_000;
test.each([
  ['30 days ago', TODAY - 30 * 86_400, true],
  ['31 days ago', TODAY - 31 * 86_400, false],
  ['not recorded', 0, true],
  ['unreadable', 'soon', true],
])('the seal of a row first listed %s', (_case, firstListed, isDue) => {
  expect(isSealDue(firstListed, TODAY)).toBe(isDue);
});
