import type { Page, WebSocketRoute } from 'playwright-core';

/** The line between a player's page and the game: it can be slow, fall silent, or break. */
export class Line {
  /** How long everything takes, each way, in milliseconds. */
  delay = 0;
  /** While it is silent nothing arrives; what was sent comes when it speaks again. */
  isSilent = false;
  private readonly ends = new Set<() => void>();

  lay(page: Page): Promise<void> {
    return page.routeWebSocket(/^ws:/, (client) => {
      const server = client.connectToServer();
      this.carry(client, server);
      this.carry(server, client);
      this.ends.add(() => void (client.close(), server.close()));
    });
  }

  /** It breaks. The player's next connection stands again. */
  cut(): void {
    for (const end of this.ends) end();
    this.ends.clear();
  }

  private carry(from: WebSocketRoute, to: WebSocketRoute): void {
    const onTheWay: (readonly [due: number, message: string | Buffer])[] = [];
    const pass = (): void => {
      if (this.isSilent) return void setTimeout(pass, 20);
      while (onTheWay.length && onTheWay[0][0] <= performance.now()) to.send(onTheWay.shift()![1]);
      if (onTheWay.length) setTimeout(pass, Math.max(onTheWay[0][0] - performance.now(), 1));
    };
    from.onMessage((message) => {
      if (onTheWay.push([performance.now() + this.delay, message]) === 1) pass();
    });
  }
}
