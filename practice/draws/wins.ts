// What players have won at wheels and rings, told to all others.
import { quoted } from '../../src/net/quoted';
import { catalogue } from '../items/catalogue';
import { filled } from '../items/template';
import type { Player } from '../kit';
import { neighboursOf } from '../people/neighbours';

interface Win {
  item: number;
  count: number;
}

/** Fragments for anybody with so many stars have names that are made of two parts. */
const PATTERN = "<span color='#ffe360'>{1}</span> 获得 <span color='#70dfff'>{2}×{3}</span>";
const STARRY = "<span color='#ffe360'>{1}</span> 获得 <span color='#70dfff'>{2}星武将碎片×{3}</span>";

export function winLine(name: string, { item, count }: Win) {
  const { suipian, name: prize = '' } = catalogue.get(item)!;
  const star = suipian?.[0]?.star;
  return filled(star ? STARRY : PATTERN, quoted(name), star ?? prize, count);
}

/** Others win things, too. */
export const winsOfOthers = (player: Player, prizes: readonly Win[], from = 0) =>
  neighboursOf(player)
    .slice(0, 14)
    .map(({ role: { name } }, i) => winLine(name, prizes[(i * 5 + from) % prizes.length]));
