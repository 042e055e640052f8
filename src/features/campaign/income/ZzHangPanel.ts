/*
 * Takes the income of the campaign and shows what it was. A tap on the chest calls show, which
 * sends the request through claim; the answer opens the chest on the campaign page, passes the
 * gain to hear and renews the page. onShow fills the dialog from that gain and from the time kept
 * by show.
 */
import { ItemConst } from '../../../data/ItemConst';
import type { PartsOf } from '../../../engine/scene';
import { revealCells } from '../../../gamekit/dialogs/revealCells';
import { showReward } from '../../../gamekit/dialogs/reward';
import { font, SPACE } from '../../../uikit/markup';
import { Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { ZhengZhanPanel } from '../page/ZhengZhanPanel';
import { GainPanel } from './GainPanel';
import { showRates } from './rates';
import { ZzHangPanelScene } from './ZzHangPanel.scene';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_EXP, ITEM_XUANSHANGZHI } = ItemConst;

/** What the heroes have brought in by themselves. */
export class ZzHangPanel extends GainPanel<PartsOf<typeof ZzHangPanelScene>, ReceivedFields['GC_BATTLE_HANG_GET']> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZzHangPanelScene;
  private time = '';

  /** Takes it; `time` is how long they have fought for it, as players read it. */
  show(time: string) {
    const isAsked = this.claim(() => Msg.CG_BATTLE_HANG_GET());
    // A press that asked for nothing must not replace the time that belongs to the request under
    // way.
    if (isAsked) this.time = time;
    return isAsked;
  }

  GC_BATTLE_HANG_GET(gain: ReceivedFields['GC_BATTLE_HANG_GET']) {
    ZhengZhanPanel.instance.openChest();
    this.hear(gain);
    ZhengZhanPanel.instance.onIncomeTaken();
  }

  protected override levelText(lv: number) {
    return `${Lang.getLang('等级')}: ${lv}`;
  }

  override onShow() {
    super.onShow();
    const { ui, gain } = this;
    // Everything below reads fields of the gain, so without one the dialog stays as the base class
    // left it.
    if (!gain) return;
    const most = SPACE + font(Lang.getLang('(上限12小时)'), '#ff8a5c', 24);
    ui.txtHang.text = Lang.getLangArg('挂机时间：{1} {2}', [this.time, most]);
    revealCells(this.shown, ui.list, gain.items, showReward);
    // showRates looks up one pair for each sign of the scene, so four signs need four pairs here;
    // a missing one would throw.
    showRates(ui.rates, [
      [ITEM_GOLD, gain.jinbiRate],
      [ITEM_YINGHUN, gain.yinghunRate],
      [ITEM_EXP, gain.expRate],
      [ITEM_XUANSHANGZHI, gain.xushangRate],
    ]);
  }
}
