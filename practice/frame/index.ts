import './families';

export { type HttpReply, type HttpRequest, serve } from './http';
export type { Line, Player } from './Player';
export { changedPlayers, connect, type Options, playerOf, start } from './server';
export { resetSwitches, switchesIn, turn } from './switches';
export type { Request } from './wire';
