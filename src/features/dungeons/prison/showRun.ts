import type { ViewOf } from '../../../engine/scene';
import { DataHero } from '../../../gamekit/cells/GridData';
import { shareOf } from '../../../uikit/numbers';
import type { ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import type { DiLaoPanelScene } from './DiLaoPanel.scene';
import { isFallen } from './rules';

type View = ViewOf<typeof DiLaoPanelScene>;
type Run = ReceivedFields['GC_DILAO_QUERY'];

/** Potions, and what makes all heroes stronger. */
export function showSupplies({ potions, buffs }: View, run: Run) {
  const supplies = [
    ...potions.map((slot, i) => ({ slot, item: run.items[i], most: 0 })),
    ...buffs.map((slot, i) => ({ slot, item: run.buffs[i]?.item, most: run.buffs[i]?.maxCnt })),
  ];
  for (const { slot, item, most } of supplies) {
    slot.visible = !!item;
    if (!item) continue;
    slot.icon.skin = itemPicture(item.icon);
    slot.txtCount.rawText = most ? `${item.cnt}/${most}` : item.cnt;
  }
}

/** The five, with what is left of them. */
export function showTeam({ slots }: View, { heros }: Run) {
  slots.forEach((slot, i) => {
    const hero = heros[i];
    slot.visible = !!hero;
    if (!hero) return;
    const { heroSimple, mp, maxMp, isFight } = hero;
    const life = shareOf(heroSimple.hp, heroSimple.hpMax);
    slot.cell.setData(new DataHero(heroSimple));
    slot.cell.setTopText(heroSimple.lv);
    slot.cell.setGray(isFallen(hero));
    slot.imgOn.visible = isFight === 1 && !isFallen(hero);
    slot.hp.value = life;
    slot.txtHp.rawText = `${Math.ceil(life * 100)}%`;
    slot.mp.value = shareOf(mp, maxMp);
  });
}
