import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import { MoodTrackerApi } from 'app/services/mood-tracker/MoodTrackerApi';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createMoodSaver } from './createMoodSaver';

test('a second try sends nothing when the session ends while the diary is searched', async () => {
  const draft = { emotion: { id: 1, taxonomyId: 2, name: 'Tristeza' } as MoodEmotion, note: 'Um dia difícil' };
  const userId = jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValue('ana');
  const track = jest.spyOn(MoodTrackerApi, 'track').mockRejectedValue(new Error('No answer'));
  jest.spyOn(MoodTrackerApi, 'getDiary').mockImplementation(async () => {
    userId.mockReturnValue(undefined);
    return { entriesByDay: [] };
  });
  const save = createMoodSaver();

  await expect(save(draft)).rejects.toThrow();
  await expect(save(draft)).rejects.toThrow();
  expect(track).toHaveBeenCalledTimes(1);
});
