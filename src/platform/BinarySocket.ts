/** What a connection tells its owner. */
export interface SocketHandlers {
  connectHandler(): void;
  closeHandler(): void;
  ioErrorHandler(error: unknown): void;
  dataHandler(message: Uint8Array): void;
}

/** A WebSocket of binary messages. A connection that fails reports an error and then its close. */
export class BinarySocket {
  private socket?: WebSocket;

  constructor(private owner: SocketHandlers) {}

  get connected(): boolean {
    return !!this.socket && this.socket.readyState === WebSocket.OPEN;
  }

  connect(url: string): void {
    this.drop();
    let socket: WebSocket;
    try {
      socket = new WebSocket(url);
    } catch (error) {
      // An address that is none fails like one where nobody answers.
      queueMicrotask(() => {
        this.owner.ioErrorHandler(error);
        this.owner.closeHandler();
      });
      return;
    }
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => this.owner.connectHandler();
    socket.onclose = () => this.owner.closeHandler();
    socket.onerror = () => this.owner.ioErrorHandler(`no connection to ${url}`);
    socket.onmessage = ({ data }) => {
      if (data instanceof ArrayBuffer) this.owner.dataHandler(new Uint8Array(data));
    };
    this.socket = socket;
  }

  /** Does nothing on a closed connection. */
  send(message: Uint8Array<ArrayBuffer>): void {
    if (this.connected) this.socket!.send(message);
  }

  /** The close is reported at once: on a dead line the browser would wait for minutes until the other end agrees. */
  close(): void {
    if (!this.socket || this.socket.readyState === WebSocket.CLOSED) return;
    this.drop();
    queueMicrotask(() => this.socket ?? this.owner.closeHandler());
  }

  /** An earlier connection that is still closing says nothing any more. */
  private drop(): void {
    if (!this.socket) return;
    this.socket.onopen = this.socket.onclose = this.socket.onerror = this.socket.onmessage = null;
    this.socket.close();
    this.socket = undefined;
  }
}
