import { connection, connectionTold } from './connection';
import { Writer } from './Writer';

const HEAD = 4;
const ROOM = 512;
/** A client message holds no more. */
export const BODY_LIMIT = ROOM - HEAD;

/** All messages go out from one buffer. */
class Sender extends Writer {
  private id = 0;
  private readonly frames: Uint8Array<ArrayBuffer>[] = [];

  begin(id: number) {
    this.id = id;
    this.size = HEAD;
    return this;
  }

  /** False when there is no connection, or when the body is too long, which is told too. */
  send() {
    if (!connection.isUp) return false;
    const { id, size, view } = this;
    if (!this.fits) {
      connectionTold.emit('tooLong', id, size - HEAD);
      return false;
    }
    view.setInt16(0, size - HEAD);
    view.setInt16(2, id);
    this.frames[size] ??= this.bytes.subarray(0, size);
    connection.send(id, this.frames[size]);
    return true;
  }
}

const sender = new Sender(ROOM);
export const begin = (id: number) => sender.begin(id);
