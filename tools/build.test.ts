/*
 * Tries out the helpers of the build on real files, sockets and ports. Each test gets its own
 * temporary folder, laid out like a finished dist with the next files waiting in .next, and the
 * folder is removed afterwards. The tests of the swap compare one snapshot of that folder before
 * and after.
 */
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { isAlone } from './alone.ts';
import { putBack, swap } from './swap.ts';
import { troubleOf } from './trouble.ts';

let dist = '';
beforeEach(() => {
  dist = mkdtempSync(join(tmpdir(), 'dist-'));
  // Each file holds its own path as its content, so reading index.html tells whether the old or
  // the next one stands there.
  for (const file of ['index.html', 'assets/old', 'gone.txt', 'lost+found/x', '.next/index.html', '.next/assets/new', '.next/more.txt']) {
    mkdirSync(join(dist, file, '..'), { recursive: true });
    writeFileSync(join(dist, file), file);
  }
});
afterEach(() => rmSync(dist, { recursive: true }));

const look = (): unknown => [readdirSync(dist).sort(), readdirSync(join(dist, 'assets')), readFileSync(join(dist, 'index.html'), 'utf8')];
const before = [['assets', 'gone.txt', 'index.html', 'lost+found'], ['old'], 'index.html'];

test('the next files take the place of the old', () => {
  swap(dist);
  expect(look()).toEqual([['assets', 'index.html', 'lost+found', 'more.txt'], ['new'], '.next/index.html']);
});

test('the old files are back when the next fail to come, or a build was killed among them', () => {
  // With .next moved away the swap finds nothing to bring in. It is kept in lost+found, which the
  // swap leaves in place, for use further down.
  renameSync(join(dist, '.next'), join(dist, 'lost+found/next'));
  expect(() => swap(dist)).toThrow('ENOENT');
  putBack(dist);
  expect(look()).toEqual(before);
  // Lays out by hand what a build killed halfway leaves: two old entries set aside in .old, the
  // next index.html already in place, and gone.txt not yet moved.
  mkdirSync(join(dist, '.old'));
  for (const file of ['index.html', 'assets']) renameSync(join(dist, file), join(dist, '.old', file));
  renameSync(join(dist, 'lost+found/next/index.html'), join(dist, 'index.html'));
  putBack(dist);
  expect(look()).toEqual(before);
});

test('a build is alone unless another one lives', async () => {
  const socket = join(dist, 'socket');
  // SIGKILL gives the process no chance to remove its socket, so the file stays behind with nobody
  // listening.
  const die = `require('net').createServer().listen(${JSON.stringify(socket)}, () => process.kill(process.pid, 'SIGKILL'))`;
  spawnSync(process.execPath, ['-e', die]);
  expect(readdirSync(dist)).toContain('socket');
  // The first call clears the dead socket and listens there itself; the second then gets an answer
  // from this same process.
  expect([await isAlone(socket), await isAlone(socket)]).toEqual([true, false]);
});

test('a taken port and a full disk are told in one line, a fault with its stack', async () => {
  const holder = createServer().listen(0);
  await once(holder, 'listening');
  const { port } = holder.address() as AddressInfo;
  // once rejects when the server emits an error, and the catch turns that error into the value to
  // be tested.
  const taken: unknown = await once(createServer().listen(port), 'listening').catch((error: unknown) => error);
  holder.close();
  const full = new Error('Build failed with 1 error:\n\nFailed to write file in dist/client.js\n\nCaused by:\n    No space left on device (os error 28)\n\nStack backtrace:\n');
  const fault = new TypeError('x is not a function');
  expect([taken, full, fault].map(troubleOf)).toEqual([`Port ${port} is taken. The variable PORT chooses others.`, 'No space left on device', fault.stack]);
});
