import { GlobalModel } from './GlobalModel';
import { ServerConfig } from './ServerConfig';
import { onePerPage } from './single';
import { fillUrl } from './utils/fillUrl';

/** Reports what nothing else caught to the address that the client configuration names, if it names one. */
export class UnCatchErrorManager {
  static get instance(): UnCatchErrorManager {
    return onePerPage(this);
  }

  constructor() {
    if (typeof window === 'undefined') return;
    window.addEventListener('error', (e) => this.report(e.message, e.filename, e.lineno, e.colno));
    window.addEventListener('unhandledrejection', (e) => this.report(String(e.reason), '', 0, 0));
  }

  sendErrorMessage(message: string): void {
    const { clientLogUrl, httpHost } = ServerConfig.instance.serverConfigVo;
    if (!clientLogUrl) return;
    const report = JSON.stringify({ username: GlobalModel.instance.strNewUserName || '还未获取到用户名', cid: -1, message });
    const bytes = Array.from(new TextEncoder().encode(report), (byte) => String.fromCharCode(byte));
    const url = fillUrl(clientLogUrl, httpHost, 1, btoa(bytes.join('')));
    // A report that does not arrive is lost; it must never cause the next one.
    fetch(url, { mode: 'no-cors', cache: 'no-store', keepalive: true }).catch(() => {});
  }

  private report(message: string, file: string, line: number, column: number): void {
    this.sendErrorMessage(`错误信息：${message},出错文件：${file},出错行列号：${line}/${column},`);
  }
}
