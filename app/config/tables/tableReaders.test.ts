import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { shouldShowChatButton } from './shouldShowChatButton';
import { translateEducation } from './translateEducation';
import { translateType } from './translateType';

test('types and educations are named from the current lists', () => {
  expect([translateType('psychiatrist'), translateType('other')]).toEqual(['Psiquiatra', null]);
  expect([translateEducation('master'), translateEducation('coach')]).toEqual(['Mestrado', '']);

  fakeRemoteValues({ PROFESSIONAL_MAIN_TYPES: [{ key: 'coach', name: 'Mentoria' }], EDUCATION_MAIN_TYPES: '' });
  expect([translateType('coach'), translateType('psychiatrist')]).toEqual(['Mentoria', null]);
  expect(translateEducation('master')).toBe('');
});

test.each([
  ['an allowed status', 1, 'reschedule_request', null, true],
  ['another status', 1, 'cancelled', null, false],
  ['another professional', 2, 'paid', null, false],
  ['a status that the remote list lacks', 1, 'reschedule_request', ['paid'], false],
])('the chat button with %s', (_case, professionalId, status, remoteStatuses, isShown) => {
  fakeRemoteValues({ APPOINTMENT_STATUS_TO_CHAT_WITH_PROFESSIONAL: remoteStatuses });
  expect(shouldShowChatButton([{ professionalId, status }], 1)).toBe(isShown);
});
