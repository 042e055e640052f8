import type { Player } from './Player';

const all: ((player: Player) => void)[] = [];

/** What a family tells everybody who logs in, before the city: `greet((player) => player.send.GC_MAIL_QUERY(...))` */
export const greet = (tell: (player: Player) => void) => {
  all.push(tell);
};

export const greetings: readonly ((player: Player) => void)[] = all;

const welcomes: ((player: Player) => void)[] = [];

/** What a family tells everybody who has come into the city: `welcome(tellWhenFull)` */
export const welcome = (tell: (player: Player) => void) => {
  welcomes.push(tell);
};

export const inCity: readonly ((player: Player) => void)[] = welcomes;
