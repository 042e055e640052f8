// What has something new for the members of a guild.
import type { Player } from '../frame/Player';

type Dot = 'millDot' | 'unionWarDot' | 'ectypeDot' | 'taskDot' | 'unionTerrDot' | 'redBagDot';
const news = new Map<Dot, (player: Player) => boolean>();

/** `guildDot('millDot', (player) => workshop(player).orders.some(isDone))` */
export const guildDot = (dot: Dot, isNew: (player: Player) => boolean) => news.set(dot, isNew);

export const dotsOf = (player: Player): Partial<Record<Dot, 0 | 1>> =>
  Object.fromEntries([...news].map(([dot, isNew]) => [dot, isNew(player) ? 1 : 0]));
