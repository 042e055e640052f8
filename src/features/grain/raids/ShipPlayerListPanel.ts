/*
 * Offers ships to attack and remembers which one is chosen. The list comes from the server on
 * opening and on a refresh; tapping a row marks it, and the button takes the marked ship to the
 * choice of a team. Nothing is sent for the mark itself.
 */
import { Combat } from '../../../data/Combat';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { ShipData } from '../ShipData';
import { shipPicture } from '../shipPicture';
import { showOwner } from '../showOwner';
import { ShipPlayerListPanelScene } from './ShipPlayerListPanel.scene';

/**
 * Must stay falsy, as the button tests the choice just by its truth.
 */
const NONE = 0;

/** Ships that the server proposes to go after. */
export class ShipPlayerListPanel extends BasePanel<typeof ShipPlayerListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipPlayerListPanelScene;
  private told!: ReceivedFields['GC_CAOYUN_LANJIE_QUERY'];
  /** The id of the ship. */
  private chosen = NONE;

  protected override query() {
    return Msg.CG_CAOYUN_LANJIE_QUERY();
  }
  /** Others to choose from. */
  GC_CAOYUN_LANJIE_QUERY(told: ReceivedFields['GC_CAOYUN_LANJIE_QUERY']) {
    this.told = told;
    // The ship chosen before need not be in the new list, so the player has to choose again.
    this.chosen = NONE;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnRefresh', () => Msg.CG_CAOYUN_LANJIE_REFRESH());
    this.press('btnFight', () => {
      // The id travels as text, as the target of a fight does elsewhere.
      if (this.chosen) LineupPanel.instance.show(Combat.GRAIN_SHIP, String(this.chosen));
      else Toast.show('请选择你要拦截的船!');
    });
  }

  override onShow() {
    const { list, empty, txtCount } = this.ui;
    const { targets, leftCnt, maxCnt } = this.told;
    txtCount.rawText = `${Lang.getLang('今日拦截次数：')}${leftCnt}/${maxCnt}`;
    empty.visible = !targets.length;
    list.show(targets, (row, { id, quality, roleBase, svrName }) => {
      showOwner(row, roleBase, svrName);
      row.txtPower.rawText = numberFix(roleBase.zhandouli);
      row.rewards.setDatas(ShipData.lootOf(quality));
      row.ship.skin = shipPicture(quality);
      // Each row compares its own id with the choice, so redrawing them moves the mark and never
      // leaves two.
      row.chosen.visible = row.imgChoose.visible = id === this.chosen;
      this.press(row, () => {
        this.chosen = id;
        this.refresh();
      });
    });
  }
}
