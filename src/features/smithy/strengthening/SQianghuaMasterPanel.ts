import type { DataHero } from '../../../gamekit/cells/GridData';
import { showWornPiece } from '../../../gamekit/cells/gearSlots';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { gain, lack, rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { SQianghuaMasterPanelScene } from './SQianghuaMasterPanel.scene';
import { PLACES } from './strength';

/** How far a hero's four places are from the next master's step, and what that brings. */
export class SQianghuaMasterPanel extends BasePanel<typeof SQianghuaMasterPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SQianghuaMasterPanelScene;
  private hero!: DataHero;
  private equips: ReadonlyMap<number, ItemInfo> = new Map();
  private strength!: ReceivedFields['GC_EQUIP_STRENGTHEN_QUERY'];
  private master!: ReceivedFields['GC_EQUIP_STRENGTHEN_MASTER_QUERY'];

  show(hero: DataHero, equips: ReadonlyMap<number, ItemInfo>, strength: ReceivedFields['GC_EQUIP_STRENGTHEN_QUERY']) {
    this.hero = hero;
    this.equips = equips;
    this.strength = strength;
    this.present();
  }

  protected override query() {
    return Msg.CG_EQUIP_STRENGTHEN_MASTER_QUERY(this.hero.id, this.hero.index);
  }

  GC_EQUIP_STRENGTHEN_MASTER_QUERY(master: ReceivedFields['GC_EQUIP_STRENGTHEN_MASTER_QUERY']) {
    if (master.heroId !== this.hero?.id || master.heroIndex !== this.hero.index) return;
    this.master = master;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnUp', () => this.close());
  }

  override onShow() {
    const { ui } = this;
    const { lv, maxLv, needLv, attrs, nextAttrs } = this.master;
    const isLast = lv >= maxLv;
    ui.txtLv.label = Lang.getLangArg('强化大师{1}级', [lv]);
    ui.txtLv1.text = Lang.getLangArg('强化大师 {1}', [lv]);
    ui.txtLv2.text = isLast ? '' : Lang.getLangArg('强化大师 {1}', [lv + 1]);
    showGrowth(ui.growth, attributeGrowth(attrs, isLast ? [] : nextAttrs));
    ui.txtMaxLvDesc.visible = isLast;
    this.showSlots(isLast ? this.strength.maxLv : needLv);
  }

  private showSlots(needed: number) {
    this.ui.slots.forEach(({ cell, txtName, txtLevel }, i) => {
      const item = this.equips.get(PLACES[i]);
      const level = this.strength.slots[i].strengthenLvEquip;
      showWornPiece(cell, PLACES[i], item);
      txtName.text = item?.name ?? '';
      txtName.color = rarityInk[item?.rare ?? 0];
      txtLevel.rawText = `${level}/${needed}`;
      txtLevel.color = level < needed ? lack : gain;
    });
  }
}
