import { Lang } from '../../base/Lang';
import { set } from '../../engine/set';
import type { HeroBriefInfo } from '../../net/records';
import { SceneWidget } from '../../uikit/SceneWidget';
import { HeroRankItemScene } from './HeroRankItem.scene';

/** With the hero's name below the place, or the place alone. */
type Style = 1 | 2;

/** A hero's cell with its place among all heroes of the server: fill `ui.hero1.ui.grid`, then say the place. */
export class HeroRankItem extends SceneWidget<typeof HeroRankItemScene> {
  constructor() {
    super(HeroRankItemScene);
  }

  setTxtData(hero: HeroBriefInfo | undefined, style: Style, place = 0) {
    const rank = hero?.rank ?? 0;
    this.heroRankTxt(hero?.name ?? '', style, rank && style === 1 ? place || rank : rank);
  }

  /** Place 0 is none. */
  heroRankTxt(name: string, style: Style, place: number) {
    const { box, rankBg, infoRank, rankTxt } = this.ui;
    box.visible = place > 0;
    if (!place) return;
    const hasName = style === 1;
    rankBg.visible = hasName;
    infoRank.visible = !hasName;
    rankTxt.text = Lang.getLangArg('全服第{1}', [place]) + (hasName ? `\n${name}` : '');
    set(rankTxt, hasName ? { fontSize: 17, height: rankBg.height } : { fontSize: 20, height: infoRank.height });
  }
}
