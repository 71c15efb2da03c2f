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
    return this.socket?.readyState === WebSocket.OPEN;
  }

  connect(url: string): void {
    this.drop();
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => this.owner.connectHandler();
    socket.onclose = () => this.owner.closeHandler();
    socket.onerror = (event) => this.owner.ioErrorHandler(event.type);
    socket.onmessage = ({ data }) => this.owner.dataHandler(data instanceof ArrayBuffer ? new Uint8Array(data) : new TextEncoder().encode(data));
    this.socket = socket;
  }

  /** Does nothing on a closed connection. */
  send(message: Uint8Array<ArrayBuffer>): void {
    if (this.connected) this.socket!.send(message);
  }

  close(): void {
    this.socket?.close();
  }

  /** An earlier connection that is still closing says nothing any more. */
  private drop(): void {
    if (!this.socket) return;
    this.socket.onopen = this.socket.onclose = this.socket.onerror = this.socket.onmessage = null;
    this.socket.close();
  }
}
