/*
 * Shows one ship, asked for by its id, and leads to the fight against it. Calling show notes the
 * wanted id and presents the panel, the query asks the server for that ship, and the answer is
 * kept and drawn. The button then passes the same ship on to the choice of a team.
 */
import { Combat } from '../../../data/Combat';
import { GridType } from '../../../data/GridPreset';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { ShipData, ShipStatus } from '../ShipData';
import { showHull } from '../showHull';
import { showOwner } from '../showOwner';
import { ShipInfoPanelScene } from './ShipInfoPanel.scene';

const HERO = GridType.GRID_TYPE2 | GridType.GRID_TYPE3 | GridType.GRID_TYPE9;
const EDGE = 40;
const SCALE = 1.05;

/** A ship on the river: whose it is, who defends it, and what there is to take. */
export class ShipInfoPanel extends BasePanel<typeof ShipInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipInfoPanelScene;
  private readonly ship = this.subject<number>();
  /**
   * Unset until the first answer, so nothing may read it before then.
   */
  private told!: ReceivedFields['GC_CAOYUN_SHIP_DETAIL'];

  show(id: number) {
    // Has to come before present, because the query is built from it.
    this.ship.wanted = id;
    this.present();
  }

  protected override query() {
    return Msg.CG_CAOYUN_SHIP_DETAIL(this.ship.wanted);
  }
  GC_CAOYUN_SHIP_DETAIL(told: ReceivedFields['GC_CAOYUN_SHIP_DETAIL']) {
    // Whoever taps ship 7 and then ship 9 may still get the answer for 7, which must not be drawn
    // as 9.
    if (told.shipId !== this.ship.wanted) return;
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnFight', () => LineupPanel.instance.show(Combat.GRAIN_SHIP, String(this.told.shipId)));
  }

  override onShow() {
    const { ui, told } = this;
    const { owner, quality, status, leftCnt, maxCnt } = told;
    const isOwn = owner.uuid === RoleData.uuid;
    // Only the ship's name is translated by itself; the owner's goes in as it is.
    ui.txtTitle.rawText = Lang.fill('{1}的{2}', [owner.name, Lang.getLang(ShipData.nameOf(quality))]);
    showOwner(ui, owner, told.svrName);
    ui.txtPower.rawText = numberFix(owner.zhandouli);
    showHull(ui, quality, status, SCALE);
    ui.heros.forEach((slot, i) => {
      const hero = told.heros[i];
      // There are six slots; with four heroes the last two are hidden, and shown again for a ship
      // with more.
      slot.visible = !!hero;
      if (!hero) return;
      slot.ui.grid.type = HERO;
      slot.ui.grid.setItemData(hero);
      slot.setTxtData(hero, 2);
    });
    ui.rewards.setDatas(ShipData.lootOf(quality));
    ui.txtCount.rawText = `${Lang.getLang('今日拦截次数(')}${leftCnt}/${maxCnt})`;
    // Whatever is not sailing cannot be attacked, be it sunk or salvaged.
    const isSailing = status === ShipStatus.SAILS;
    ui.btnFight.label = isSailing ? '拦截' : '被击毁';
    ui.btnFight.disabled = !isSailing;
    // Nobody goes after his own ship.
    ui.btnFight.visible = ui.txtCount.visible = !isOwn;
    // The dialog ends below its last visible part. For an own ship that is where the count would
    // stand: 680 and 40 make 720.
    ui.box.height = (isOwn ? ui.txtCount.y : ui.btnFight.y + ui.btnFight.height) + EDGE;
  }
}
