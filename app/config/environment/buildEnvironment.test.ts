import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const { VENDOR_KEYS, readBuildEnvironment } = require('../../../scripts/lib/phone/buildEnvironment');

const folder = mkdtempSync(path.join(tmpdir(), 'environment-'));
afterAll(() => rmSync(folder, { recursive: true }));

const HASH = `${'A'.repeat(43)}=`;

test.each([
  ['two key hashes', 'is made', `${HASH},${HASH}`],
  ['a single key hash', 'is refused', HASH],
  ['a space between two', 'is refused', `${HASH}, ${HASH}`],
])('a build that pins a host with %s %s', (_case, outcome, hashes) => {
  const file = path.join(folder, 'entries');
  const entries = ['ENV=Development', 'PINNED_HOST=api.velmori.example', `PINNED_KEY_HASHES=${hashes}`];
  writeFileSync(file, [...entries, ...VENDOR_KEYS.map((name: string) => `${name}=sample`)].join('\n'));
  const read = () => readBuildEnvironment(file);
  if (outcome === 'is made') expect(read()).toMatchObject({ PINNED_KEY_HASHES: hashes });
  else expect(read).toThrow('PINNED_KEY_HASHES');
});
