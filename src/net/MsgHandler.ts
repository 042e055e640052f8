import { lateCode } from '../base/lateCode';
import { reportFailure } from '../engine/errors';
import { connection, connectionTold } from './connection';
import { received } from './generated/received';
import { Reader } from './Reader';
import './MiddleHandler';
import { deliver, takersOf } from './receive';
import { SEPARATOR, stringFormat } from './serverText';

/** Receives every server message, from both connections. */
export const MsgHandler = {
  SEPARATOR,
  /** What stands between the pieces of a text inside JSON. */
  SEPARATOR_JSON: '|j|',
  stringFormat,

  /** To be called once all receivers are there. What came earlier has waited for it. */
  start() {
    connectionTold.on('message', MsgHandler, MsgHandler.onMessage);
    for (const message of connection.early.splice(0)) MsgHandler.onMessage(message);
  },

  onMessage(message: ArrayBuffer) {
    const read = readMessage(message);
    if (!read) return;
    const [name, fields] = read;
    const there = takersOf(name);
    // Who has heard it may have changed it.
    lateCode.keep(() => deliver(name, readMessage(message)![1], there));
    deliver(name, fields);
  },
};

/** A message that cannot be read is reported and dropped; the next one stands for itself. */
function readMessage(message: ArrayBuffer): [name: string, fields: object] | undefined {
  let name = 'A message';
  try {
    reader.open(message).readShort();
    const id = reader.readShort();
    name = names[id] ?? `Message ${id}`;
    return [name, readers[id](reader)];
  } catch (error) {
    reportFailure(new Error(`${name} cannot be read`, { cause: error }));
    return undefined;
  }
}

const reader = new Reader(MsgHandler.stringFormat);

const names: string[] = [];
const readers: ((reader: Reader) => object)[] = [];
for (const [name, [id, read]] of Object.entries(received)) {
  names[id] = name;
  readers[id] = read;
}
