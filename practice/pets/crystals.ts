// Crystals strengthen the team for good, up to a limit.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import { changeAll } from '../heroes/heroes';
import { CRYSTAL } from '../items/beasts';
import { answer, countOf, itemInfo, type Player, take } from '../kit';
import { pets } from './kept';

export const MOST_CRYSTALS = 50;

export const crystalGifts = (used: number): AttrInfo[] => [
  { key: AttrId.ATK, value: 150 * used },
  { key: AttrId.HP, value: 1200 * used },
  { key: AttrId.DEF_SHOW, value: 40 * used },
];

function tell(player: Player) {
  const { crystals: cnt } = pets(player);
  player.send.GC_PET_SOUL_QUERY({
    cnt,
    maxCnt: MOST_CRYSTALS,
    attrs: crystalGifts(cnt),
    nextAttrs: crystalGifts(Math.min(cnt + 1, MOST_CRYSTALS)),
    item: itemInfo(CRYSTAL, countOf(player, CRYSTAL)),
  });
}

answer({
  CG_PET_SOUL_QUERY: tell,
  CG_PET_SOUL_USE(player) {
    const mine = pets(player);
    if (mine.crystals >= MOST_CRYSTALS) {
      player.refuse('仙晶使用数量已达上限');
      return;
    }
    if (!take(player, { [CRYSTAL]: 1 })) return;
    changeAll(player, () => mine.crystals++);
    player.send.GC_PET_SOUL_USE();
    tell(player);
  },
});
