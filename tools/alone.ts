import { rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';

/**
 * Whether nobody else on this machine does the same now: whoever does answers at this socket, for as long as he lives.
 * Where there are no sockets in files, nobody is asked.
 */
export async function isAlone(socket: string): Promise<boolean> {
  if ((await listen(socket)) !== 'EADDRINUSE') return true;
  if (await answers(socket)) return false;
  rmSync(socket, { force: true });
  return (await listen(socket)) !== 'EADDRINUSE';
}

const listen = (socket: string): Promise<string | undefined> =>
  new Promise((done) => {
    createServer().unref().once('error', ({ code }: NodeJS.ErrnoException) => done(code)).listen(socket, () => done(undefined));
  });

const answers = (socket: string): Promise<boolean> =>
  new Promise((done) => {
    const call = connect(socket, () => done(call.destroy() && true)).once('error', () => done(false));
  });
