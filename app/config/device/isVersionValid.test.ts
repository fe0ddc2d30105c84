import { LoggerService } from 'app/config/logging/LoggerService';
import { deviceInfo } from './deviceInfo';
import { isVersionValid } from './isVersionValid';

test.each([
  ['5.2.0', '5.2.0', true],
  ['5.2.0', '5.10.0', false],
  ['', '1.0.0', true],
])('"%s" with the minimum %s is valid: %s', (installed, minimum, isValid) => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  deviceInfo.versionNumber = installed;
  expect(isVersionValid(minimum)).toBe(isValid);
});
