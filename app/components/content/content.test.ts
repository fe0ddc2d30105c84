import { Environment } from 'app/config/environment/Environment';
import 'app/config/translations/lateScopes';
import { aContent } from 'testing/aContent';
import { buildCardInfo } from './cards/buildCardInfo';
import { VelmoriStaticImageHandler } from './cards/VelmoriStaticImageHandler';
import { PlayerController } from './PlayerController';

test.each([
  [{ duration: 59 }, { time: '59 seg' }],
  [{ duration: 89 }, { time: '1 min' }],
  [{ duration: 90 }, { time: '2 min' }],
  [{ duration: 0 }, { time: undefined }],
  [{ completion: { currentPercentage: 0, maxPercentage: 40 } }, { completion: 0 }],
  [{ completion: { currentPercentage: 30, maxPercentage: 0 } }, { completion: undefined }],
  [
    { customIcon: 'meditation', landscapeCover: 'wide' },
    { icon: 'meditation', imageUrl: 'wide' },
  ],
])('the card of %j', (fields, expected) => {
  expect(buildCardInfo(aContent(fields))).toMatchObject(expected);
});

test("only the service's static pictures are resized", () => {
  const root = Environment.APP_URL_WEB;
  const size = { width: 10, height: 20 };
  const resized = VelmoriStaticImageHandler({ ...size, url: `${root}/static/a+b%20ç.png`, blur: 3 });

  const request =
    '{"bucket":"velmori-static","key":"static/a b ç.png","edits":{"resize":{"width":10,"height":20,"fit":"cover"},"blur":3}}';
  expect(resized).toBe(`${root}/images/${Buffer.from(request).toString('base64')}`);
  expect(VelmoriStaticImageHandler({ ...size, url: 'https://other.test/static/a.png' })).toBe(
    'https://other.test/static/a.png',
  );
});

test('a queue keeps its first audio or video, and the later ones with more than five seconds left', async () => {
  const left = (id: number, seconds: number) =>
    aContent({ id, duration: 100, completion: { currentPercentage: 100 - seconds } });
  const queue = await PlayerController.buildQueue([
    aContent({ id: 1, type: 'webview' }),
    left(2, 0),
    aContent({ id: 3, type: 'video', duration: undefined }),
    left(4, 5),
    left(5, 6),
    aContent({ id: 6, modelName: 'exercise' }),
  ]);
  expect(queue.map(({ id }) => id)).toEqual([2, 3, 5]);
});
