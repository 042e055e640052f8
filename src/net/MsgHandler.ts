import { fillPlaces } from '../base/fillPlaces';
import { Lang } from '../base/Lang';
import { reportFailure } from '../engine/errors';
import { connection, connectionTold } from './connection';
import { received } from './generated/received';
import { quotation } from './quoted';
import { Reader } from './Reader';
import './MiddleHandler';
import { deliver } from './receive';

const SEPARATOR = '||';

/** Receives every server message, from both connections. */
export const MsgHandler = {
  /** Between a text and its arguments. */
  SEPARATOR,
  /** The same inside JSON. */
  SEPARATOR_JSON: '|j|',

  /** To be called once all receivers are there. What came earlier has waited for it. */
  start() {
    connectionTold.on('message', MsgHandler, MsgHandler.onMessage);
    for (const message of connection.early.splice(0)) MsgHandler.onMessage(message);
  },

  /** A message that cannot be read is reported and dropped; the next one stands for itself. */
  onMessage(message: ArrayBuffer) {
    let name = 'A message';
    let fields: object;
    try {
      reader.open(message).readShort();
      const id = reader.readShort();
      name = names[id] ?? `Message ${id}`;
      fields = readers[id](reader);
    } catch (error) {
      reportFailure(new Error(`${name} cannot be read`, { cause: error }));
      return;
    }
    deliver(name, fields);
  },

  /** A text of the server in the player's language: the text itself, or a pattern with what fills its {1}, {2} ... */
  stringFormat(text: string) {
    if (!text.includes(SEPARATOR)) return translated(text);
    const [pattern, ...fills] = text.split(SEPARATOR);
    return fillPlaces(Lang.getLang(pattern), /\{([1-9]\d*)\}/g, (place) => translated(fills[place - 1] ?? ''));
  },
};

/** What players have written stays as it is. */
const translated = (text: string) => quotation(text) ?? Lang.getLang(text);

const reader = new Reader(MsgHandler.stringFormat);

const names: string[] = [];
const readers: ((reader: Reader) => object)[] = [];
for (const [name, [id, read]] of Object.entries(received)) {
  names[id] = name;
  readers[id] = read;
}
