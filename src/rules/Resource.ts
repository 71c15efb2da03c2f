import { Logger } from '../platform/Logger';
import { getTimer } from '../platform/frames';
import { filesIn, unzipFile } from '../platform/zip';

/** The documents of the configuration archive, by the short name of their entry. */
export class Resource {
  private static _resDic = new Map<string, unknown>();

  static saveRes(name: string, document: unknown): void {
    this._resDic.set(name, document);
  }

  /** An archive has a file for each document. They are unpacked one by one, when somebody first asks for them: all at once takes a phone half a second. */
  static saveArchive(archive: Uint8Array): void {
    for (const path of filesIn(archive)) this._resDic.set(path.replace(/^.*\//, '').replace(/\.[^.]*$/, ''), new Packed(archive, path));
  }

  static getRes<T = any>(name: string): T | undefined {
    const found = this._resDic.get(name);
    if (found instanceof Packed) this._resDic.set(name, found.read());
    return this._resDic.get(name) as T | undefined;
  }
}

class Packed {
  constructor(private readonly archive: Uint8Array, private readonly path: string) {}

  /** A document that cannot be read is named, and missing. */
  read(): unknown {
    const from = getTimer();
    try {
      return JSON.parse(new TextDecoder().decode(unzipFile(this.archive, this.path)));
    } catch (error) {
      Logger.error(`The rule table "${this.path}" cannot be read: ${error}`);
      return undefined;
    } finally {
      Logger.info(`解压配置${this.path}耗时 ${Math.round(getTimer() - from)} ms`);
    }
  }
}
