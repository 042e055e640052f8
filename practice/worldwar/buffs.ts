import { AttrId } from '../../src/data/attributes';
import type { WorldWarBuffInfo } from '../../src/net/records';
import type { Given, Player } from '../kit';
import { type City, cities } from './cities';
import { fallen } from './land';
import { war } from './week';

type Buff = NonNullable<City['buff']>;

const ATTACK = 1;
const LIFE = 2;

/** It lasts until the week is over. */
export const buffInfo = (player: Player, { isAttack, value }: Buff): Given<WorldWarBuffInfo> => ({
  id: isAttack ? ATTACK : LIFE,
  icon: isAttack ? ATTACK : LIFE,
  value,
  leftTime: war(player).left,
});

/** What all cities that have fallen add together. */
export function buffsOf(player: Player): Buff[] {
  const all = fallen(player).flatMap((id) => cities[id].buff ?? []);
  return [true, false].flatMap((isAttack) => {
    const value = all.reduce((sum, buff) => sum + (buff.isAttack === isAttack ? buff.value : 0), 0);
    return value ? [{ isAttack, value }] : [];
  });
}

/** The same as those who fight know it. */
export const bonusOf = (player: Player) =>
  buffsOf(player).map(({ isAttack, value }) => ({ key: isAttack ? AttrId.ATK_RATE : AttrId.HP_RATE, value }));
