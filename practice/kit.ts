// What nearly every family of messages begins with. Nothing that is named here imports from here.
export { answer } from './frame/answer';
export { day, eachDay, week, weekdayOf } from './frame/calendar';
export { Deed, deed, deeds, whenDone } from './frame/deeds';
export { greet, welcome } from './frame/greet';
export type { Player } from './frame/Player';
export { inPieces } from './frame/pieces';
export { regrowing } from './frame/regrowing';
export { ever, mondays, type Rounds, rounds, type Term } from './frame/rounds';
export { seasons } from './frame/seasons';
export { after, now, playersHere, seconds } from './frame/server';
export { state } from './frame/state';
export { switches } from './frame/switches';
export type { Given } from './frame/wire';
export { helps } from './help/texts';
export { itemInfo } from './items/catalogue';
export { countOf, type Goods, give, reward, role, take } from './role';
export { drop, foretold, kindsIn, type Loot } from './role/loot';
export { isNewcomer } from './role/newcomers';
