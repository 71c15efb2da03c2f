/** Installs what is missing on this machine: the packages and, with `--browser`, Chromium for the tests. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command, args) => spawnSync(command, args, { stdio: 'inherit' }).status === 0;
const found = (command) => spawnSync('sh', ['-c', `command -v ${command}`]).status === 0;

const stamp = 'node_modules/.installed';
const lock = readFileSync('package-lock.json', 'utf8');
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  if (!run('npm', ['ci', '--no-audit', '--no-fund'])) process.exit(1);
  writeFileSync(stamp, lock);
}

if (process.argv.includes('--browser') && !process.env.CHROMIUM && !['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].some(found)) {
  const root = process.getuid?.() === 0;
  const install = (name) => run('apt-get', ['install', '-y', '-qq', name]);
  const installed = found('apt-get') && root && run('apt-get', ['update', '-qq']) && (install('chromium-headless-shell') || install('chromium'));
  if (!installed) {
    console.error('The tests play the game in Chromium. Please install it, or name it in the variable CHROMIUM.');
    process.exit(1);
  }
}
