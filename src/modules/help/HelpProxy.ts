import { ServerConfig } from '../../core/ServerConfig';
import { onePerPage } from '../../core/single';
import { BaseProxy } from '../../net/BaseProxy';
import { ByteBuffer } from '../../platform/ByteBuffer';
import { atHost, requestBytes } from '../../platform/http';
import { Logger } from '../../platform/Logger';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { Article } from './articles';

/** Fetches help articles from the server that keeps them. Without an answer, or with a broken one, there are none. */
export class HelpProxy extends BaseProxy {
  static override get instance(): HelpProxy {
    return onePerPage(this);
  }

  /** The articles in which a keyword stands. */
  search(keyword: string): Promise<Article[] | undefined> {
    return this.ask(`/search?name=${encodeURIComponent(keyword)}`, (reply) => {
      reply.readInt();
      return readArticle(reply);
    });
  }

  getArticle(id: string): Promise<Article[] | undefined> {
    return this.ask(`/get?id=${encodeURIComponent(id)}`, readArticle);
  }

  private get address(): string {
    const { sprite } = Ini_Rules.ruleConfigXml;
    return sprite ? atHost(`${sprite._}:${sprite.$.port}`) : ServerConfig.instance.serverConfigVo.helpUrl;
  }

  private async ask(page: string, read: (reply: ByteBuffer) => Article): Promise<Article[] | undefined> {
    if (!this.address) return undefined;
    try {
      const reply = new ByteBuffer(await requestBytes(this.address + page));
      return Array.from({ length: reply.readShort() }, () => read(reply));
    } catch (error) {
      Logger.error(`The help articles are out of reach: ${error}`);
      return undefined;
    }
  }
}

const readArticle = (reply: ByteBuffer): Article => ({ title: reply.readUTF(), content: reply.readUTF() });
