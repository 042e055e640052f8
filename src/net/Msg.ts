import { connection } from './connection';
import { senders } from './generated/senders';

/** The way to the game server: the connections, and a sender for every client message. */
export const Msg = Object.assign(connection, senders);
