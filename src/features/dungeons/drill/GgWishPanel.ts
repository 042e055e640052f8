/*
 * Sells a random blessing and shows the ones DrillData holds. The button sends a request that
 * names no blessing; the answer tells which one was raised, and a toast names it with its level.
 * Both that answer and a change of attributes redraw the rows, which are matched to
 * DrillData.buffs by place in the list, not by type.
 */
import { ItemConst } from '../../../data/ItemConst';
import { CommonTipPanel } from '../../../gamekit/tips/CommonTipPanel';
import { gain } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { showBlessing } from './blessings';
import { Aid, DrillData } from './DrillData';
import { GgWishPanelScene } from './GgWishPanel.scene';
import { holdTickets } from './tickets';

/** One of four blessings, by chance. All that were given work in the next fight, and only there. */
export class GgWishPanel extends BasePanel<typeof GgWishPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GgWishPanelScene;

  GC_DRILL_ATTR_INFO() {
    this.refresh();
  }

  /** How strong it is now was told before. */
  GC_DRILL_OPER_BUFF({ buffType }: ReceivedFields['GC_DRILL_OPER_BUFF']) {
    // Only the type is taken from the message; name and level come from DrillData, which therefore
    // has to be up to date first. A type it does not hold gets no toast, but the rows are still
    // redrawn.
    const buff = DrillData.getBuff(buffType);
    if (buff) Toast.show(Lang.getLangArg('{1}等级提升至{2}', [buff.name, buff.lv]));
    this.refresh();
  }

  protected override onFirst() {
    const { ui } = this;
    holdTickets(this, ui.tickets);
    ui.items.forEach(({ blessing }, i) => {
      this.press(blessing, () => {
        // Read at the press, so the tip tells of the blessing that holds this place now; a place
        // without one does nothing.
        const buff = DrillData.buffs[i];
        if (buff) CommonTipPanel.instance.show(buff.name, buff.desc2);
      });
    });
    // The condition is coloured by itself first and then put in for {1}, so the rest of the
    // sentence keeps its own colour.
    const lasts = font(Lang.getLang('仅下一场战斗生效，可叠加'), gain);
    ui.txtDesc.text = Lang.getLangArg('随机获得以上祝福中的一个（{1}）', [lasts]);
    this.ask('btnLife', () => Msg.CG_DRILL_OPER_BUFF());
  }

  updateNeedNum() {
    this.ui.tickets.updateMoney(DrillData.tickets);
    this.ui.price.setCost(ItemConst.ITEM_GUOGUAN_ID, DrillData.getPrice(Aid.BLESS));
  }

  override onShow() {
    this.updateNeedNum();
    this.ui.items.forEach((row, i) => {
      const buff = DrillData.buffs[i];
      // With fewer than four blessings the rows left over are hidden, and the return keeps the
      // lines below from reading a missing one.
      row.visible = !!buff;
      if (!buff) return;
      showBlessing(row.blessing, buff);
      row.txtName.text = buff.name;
      row.txtDesc.text = buff.desc2;
    });
  }
}
