import { showHonoured } from '../../gamekit/contests/showHonoured';
import { BasePanel, type HerowarTopHeroInfo, Lang, Msg, only, type ReceivedFields } from '../../uikit/panel';
import { FogRankPanelScene } from './FogRankPanel.scene';

/** The three heroes who have won most often in this period, whoever has led them. */
export class FogRankPanel extends BasePanel<typeof FogRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FogRankPanelScene;
  private heroes: readonly HerowarTopHeroInfo[] = [];

  protected override query() {
    return Msg.CG_HEROWAR_HEROS_TOP3();
  }

  GC_HEROWAR_HEROS_TOP3({ heros }: ReceivedFields['GC_HEROWAR_HEROS_TOP3']) {
    this.heroes = heros;
    this.answered();
  }

  GC_HEROWAR_MOBAI({ place }: ReceivedFields['GC_HEROWAR_MOBAI']) {
    const hero = this.heroes[place - 1];
    if (!this.inStage() || !hero) return;
    hero.isMoBai = 1;
    hero.beiMoBai++;
    this.refresh();
  }

  protected override onFirst() {
    this.ui.best.steps.forEach(({ worship }, i) => {
      this.ask(worship.btnGood, () => Msg.CG_HEROWAR_MOBAI(i + 1));
    });
  }

  override onShow() {
    const best = this.heroes.map(({ hero, totalWin, beiMoBai, isMoBai }) => ({
      body: hero.body,
      name: hero.name,
      value: Lang.getLangArg('胜场：{1}', [totalWin]),
      worship: { count: beiMoBai, isDone: isMoBai === 1 },
    }));
    showHonoured(this.ui.best, best);
  }
}
