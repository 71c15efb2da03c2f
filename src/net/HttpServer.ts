import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { requestText } from '../platform/http';

type Coder = ((text: string) => any) | null;

/** The client's one service for HTTP requests. */
export class HttpServer {
  static readonly GET = 'GET';
  static readonly POST = 'POST';
  static get instance(): HttpServer {
    return onePerPage(this);
  }

  /** Is applied to addresses and parameters. The values in them are encoded already, so there is none unless one is set. */
  encoder: Coder = null;
  /** Reads the replies, where a request brings no other; none hands on the bare text. */
  decoder: Coder = JSON.parse;

  send<T>(
    url: string, params: string, owner: unknown,
    onResult?: ((token: T, reply: any) => void) | null, onFault?: ((token: T) => void) | null, token?: T, method = HttpServer.GET, decoder = this.decoder,
  ): void {
    const { encoder } = this;
    // A value that is never the same keeps caches from answering.
    const version = `version=${Math.random()}`;
    if (params) params += `&${version}`;
    else if (url.includes('?')) url += `&${version}`;
    else if (method === HttpServer.GET) url += `?${version}`;
    else params = version;
    if (encoder) [url, params] = [encoder(url), encoder(params)];

    const post = method === HttpServer.POST;
    if (post) Logger.info(`向服务器发送了POST请求：${withoutValues(url)}参数：${withoutValues(params)}`);
    else Logger.info(`向服务器发送GET请求：${withoutValues(url)}`);

    requestText(url, post ? params : undefined).then((text) => (decoder ? decoder(text) : text)).then(
      (reply) => onResult?.call(owner, token!, reply),
      (error) => {
        Logger.error(`get error : ${error}`);
        onFault?.call(owner, token!);
      },
    );
  }
}

/** An address for the log: its values may be passwords, or name people. */
export const withoutValues = (text: string): string => text.replace(/=[^&#]*/g, '=');
