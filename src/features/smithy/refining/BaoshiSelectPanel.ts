import type { DataHero } from '../../../gamekit/cells/GridData';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { BagUsePanel } from '../../bag/item/BagUsePanel';
import { bonusOf, gemsFor } from '../gems/gems';
import { BaoshiSelectPanelScene } from './BaoshiSelectPanel.scene';

/** A hole beside a hero's treasure, and the shape of the gems that the player wants to see. */
interface Place {
  hero: DataHero;
  hole: number;
  shape: number;
}

/** Sets a gem into a hole, or takes it out. */
export class BaoshiSelectPanel extends BasePanel<typeof BaoshiSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BaoshiSelectPanelScene;
  private readonly place = this.subject<Place>();
  /** What lies there. */
  private gemNow?: ItemInfo;
  private readonly places = new Question(({ hero, hole, shape }: Place) =>
    Msg.CG_LIANBAO_HOLE_WEAR_QUERY(hero.index, hero.id, shape, hole),
  );
  /** It closes when that is done. */
  private isDoing = false;

  /** Holes and shapes count from 1. */
  show(hero: DataHero, hole: number, shape = 1) {
    this.place.wanted = { hero, hole, shape };
    this.isDoing = false;
    this.present();
  }

  protected override query() {
    return this.places.ask(this.place.wanted);
  }
  GC_LIANBAO_HOLE_WEAR_QUERY({ gemType, holeId, gem }: ReceivedFields['GC_LIANBAO_HOLE_WEAR_QUERY']) {
    const place = this.places.answered();
    const { wanted, shown } = this.place;
    if (!place || place !== wanted || place.shape !== gemType || place.hole !== holeId) return;
    [this.gemNow] = gem;
    this.answered();
    if (wanted !== shown && this.inStage()) this.ui.listPanel.toTop();
  }

  protected override onFirst() {
    followBag(this);
    const { btnType } = this.ui;
    this.press(btnType, () => {
      const shape = btnType.selected + 1;
      if (shape === this.place.wanted.shape) return;
      this.place.wanted = { ...this.place.shown, shape };
      this.present();
    });
  }

  override onShow() {
    const { btnType, listPanel, boxNo } = this.ui;
    const { gemNow } = this;
    const { shape } = this.place.shown;
    btnType.selected = shape - 1;
    const gems = [...(gemNow ? [gemNow] : []), ...gemsFor(shape, gemNow).map(({ source }) => source)];
    boxNo.visible = !gems.length;
    listPanel.show(gems, (row, gem) => {
      const isNow = gem === gemNow;
      row.item.setItemData(gem);
      // What lies in the bag can be split there.
      row.item.setClick(() =>
        isNow ? TipRouter.show(gem) : BagUsePanel.instance.show(GridDataFactory.getGridData(gem)),
      );
      row.txtName.text = gem.name;
      row.txtName.color = rarityInk[gem.rare];
      row.txtAttr.rawText = bonusOf(gem);
      row.txtWorn.visible = isNow;
      row.btnWear.label = isNow ? '卸下' : '镶嵌';
      row.btnWear.skin = `common/btn_${isNow ? 'red' : 'jade'}_small.png`;
      this.ask(row.btnWear, () => this.change(gem, isNow));
    });
  }

  /** The bag has changed. While another shape is on its way, that comes with the new count. */
  updateNeedNum() {
    if (this.place.wanted === this.place.shown) this.refreshSoon();
  }

  private change(gem: ItemInfo, isNow: boolean) {
    const { hero, hole } = this.place.shown;
    const send = isNow ? Msg.CG_LIANBAO_HOLE_WEAR_OFF : Msg.CG_LIANBAO_HOLE_WEAR_DO;
    this.isDoing = send(hero.index, hero.id, hole, gem.id);
    return this.isDoing;
  }

  GC_LIANBAO_HOLE_WEAR_DO() {
    this.done('镶嵌成功');
  }
  GC_LIANBAO_HOLE_WEAR_OFF() {
    this.done('卸下成功');
  }
  private done(words: string) {
    if (this.isDoing) this.close();
    this.isDoing = false;
    Toast.show(words);
  }
}
