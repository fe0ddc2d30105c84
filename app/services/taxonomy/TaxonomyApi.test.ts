import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { quietLogger } from 'testing/quietLogger';
import { getTaxonomyGroup, TaxonomyGroupContext } from './TaxonomyApi';

const get = jest.spyOn(VelmoriApiAdapter, 'get');
const getEmotions = () => getTaxonomyGroup(TaxonomyGroupContext.MoodTrackerEmotion);

test.each([null, {}])('a reply of %j holds no list, and is a failure', async (reply) => {
  get.mockResolvedValue(reply);
  await expect(getEmotions()).rejects.toThrow('no list');
});

test('a term that cannot be read is left out, and the others stay', async () => {
  quietLogger();
  const calm = { id: 1, name: 'Calma' };
  get.mockResolvedValue([
    null,
    { id: 2, name: null },
    { ...calm, icon: null, children: [{ id: 3, name: null }, calm] },
  ]);
  expect(await getEmotions()).toEqual([{ ...calm, children: [calm] }]);
});
