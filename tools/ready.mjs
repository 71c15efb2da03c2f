/**
 * Installs what is missing on this machine: the packages and, with `--browser`, Chromium for the tests. Written in words
 * that an old Node reads too, or it could not say that it is too old.
 */
import { spawnSync } from 'child_process';
import { existsSync, readFileSync, writeFileSync } from 'fs';

const needed = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
const [[major, minor], [leastMajor, leastMinor]] = [process.versions.node, needed].map((version) => version.split('.').map(Number));
if (major < leastMajor || (major === leastMajor && minor < leastMinor)) {
  console.error(`This needs Node ${needed} or newer, and here is ${process.versions.node}: https://nodejs.org`);
  process.exit(1);
}

// Its shells find neither npm nor npx as programs.
if (process.platform === 'win32') {
  console.error('This needs Linux or macOS. Windows has a Linux of its own: install it with "wsl --install", and start this there.');
  process.exit(1);
}

const run = (command, args) => spawnSync(command, args, { stdio: 'inherit' }).status === 0;
const found = (command) => spawnSync('sh', ['-c', `command -v ${command}`]).status === 0;

const stamp = 'node_modules/.installed';
const lock = readFileSync('package-lock.json', 'utf8');
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  if (!run('npm', ['ci', '--no-audit', '--no-fund'])) process.exit(1);
  writeFileSync(stamp, lock);
}

if (process.argv.includes('--browser') && !process.env.CHROMIUM && !['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].some(found)) {
  const root = process.getuid && process.getuid() === 0;
  const install = (name) => run('apt-get', ['install', '-y', '-qq', name]);
  const installed = found('apt-get') && root && run('apt-get', ['update', '-qq']) && (install('chromium-headless-shell') || install('chromium'));
  if (!installed) {
    console.error('The tests play the game in Chromium. Please install it, or name it in the variable CHROMIUM.');
    process.exit(1);
  }
}
