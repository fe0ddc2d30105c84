// Loaded into the emulator's process: the channel to its parent closes however the parent ends, also when it is killed.
const { rmSync } = require('node:fs');

const folder = process.cwd();

process.on('disconnect', () => {
  process.chdir('..');
  rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
  process.kill(process.pid, 'SIGKILL');
});
process.channel?.unref();
