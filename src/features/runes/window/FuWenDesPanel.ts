import { showRune } from '../../../gamekit/itemInfo/showRune';
import { ifSure } from '../../../uikit/ifSure';
import { BasePanel, Lang, Msg, only } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { HeroBagPanel } from '../../heroes/list/HeroBagPanel';
import { RuneWatch } from '../RuneWatch';
import { type RunePlace, runeAt } from '../runePlace';
import { ALTAR } from '../sizes';
import { FuWenListPanel } from '../wearing/FuWenListPanel';
import { FuWenDesPanelScene } from './FuWenDesPanel.scene';
import { FuWenPanel } from './FuWenPanel';

/** What a rune brings, and where it goes: onto a hero, back into the bag, or into pieces. */
export class FuWenDesPanel extends BasePanel<typeof FuWenDesPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuWenDesPanelScene;
  /** The one that is being broken up. */
  private split?: RunePlace;

  protected override onFirst() {
    this.ask('btnOff', () => {
      const { hero, slot = 0 } = RuneWatch.place ?? {};
      return !!hero && Msg.CG_FUWEN_PUTOFF(hero.id, hero.index, slot);
    });
    this.press('btnChange', () => {
      const { hero, slot = 0 } = RuneWatch.place ?? {};
      if (hero) FuWenListPanel.instance.show(hero, slot);
    });
    this.press('btnWear', () => {
      FuWenPanel.instance.close();
      HeroBagPanel.instance.show(HeroBagPanel.HERO);
    });
    this.ask('btnSplit', () => this.breakUp());
  }

  override onShow() {
    const { ui } = this;
    const { place, rune } = RuneWatch;
    if (!place || !rune) return;
    ui.txtScore.rawText = rune.zhandouli;
    showRune(ui, rune);
    stack([ui.attributes, ui.abilities], ALTAR + 44, 10);
    ui.btnOff.visible = ui.btnChange.visible = !!place.hero;
    ui.btnSplit.visible = ui.btnWear.visible = !place.hero;
  }

  private breakUp() {
    const { place, rune } = RuneWatch;
    if (!place || !rune) return;
    ifSure([Lang.getLangArg('分解此兵符可获得{1}兵符残片，是否继续', [rune.fenjieGet])], () => {
      if (runeAt(place)?.id === place.id && Msg.CG_FUWEN_FENJIE(place.id, place.index)) this.split = place;
    });
  }

  /** Whoever looks at another rune by now goes on doing so. */
  GC_FUWEN_FENJIE() {
    if (this.split && this.split === RuneWatch.place) FuWenPanel.instance.close();
  }
}
