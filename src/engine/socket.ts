/** What happens to a socket. */
export interface SocketEvents {
  open(): void;
  message(data: ArrayBuffer): void;
  close(): void;
}

/** A line to a server, for messages of bytes. */
export interface Socket {
  /** 0 connecting, 1 open, 2 closing, 3 closed. */
  readonly readyState: number;
  send(message: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

export type OpenSocket = (url: string, events: SocketEvents) => Socket;
