import { councilLabel, crpOrTypeLabel } from './licenseLabels';
import { transformLicense } from './transformLicense';

test.each([
  ['06123456', '06/123456'],
  ['06', '06/'],
  ['06/12345', '06/12345'],
  ['A0612', 'A0612'],
  [undefined, ''],
])('the licence %s reads "%s"', (license, expected) => {
  expect(transformLicense(license)).toBe(expected);
});

test.each([
  ['psychologist', 'CRP: 06/123', 'CRP: 06/123'],
  ['psychiatrist', 'CRM: 06/123', 'Psiquiatra'],
  ['coach', 'Coach', 'Coach'],
  ['astrologer', '', ''],
])('the labels of a %s', (mainType, withCouncil, withCrp) => {
  const professional = { mainType, license: '06123' };
  expect([councilLabel(professional), crpOrTypeLabel(professional)]).toEqual([withCouncil, withCrp]);
});
