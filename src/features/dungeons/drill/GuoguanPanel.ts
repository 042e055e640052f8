/*
 * Runs the map page: which gates are open, where the player stands, which blessings are held and
 * how long it all lasts. Opening sends CG_DRILL_SEC; GC_DRILL_ID brings the stage, and
 * GC_DRILL_SEC brings the time and lets the page appear. The stage counts from 1 while gates,
 * buttons and pictures count from 0, so each crossing between them adds or takes off one. A gate's
 * answer is handled by GuanqiaInfoPanel, which checks that this page is in view.
 */
import { Help } from '../../../data/Help';
import { Shop } from '../../../data/Shop';
import { clock } from '../../../engine/clock';
import { openExchange } from '../../../gamekit/shop/openExchange';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { CommonTipPanel } from '../../../gamekit/tips/CommonTipPanel';
import { countdown, momentIn } from '../../../uikit/countdown';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData, set, Toast } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { showBlessing } from './blessings';
import { DrillData } from './DrillData';
import { GgRewardPanel } from './GgRewardPanel';
import { GgSsPanel } from './GgSsPanel';
import { GuoguanPanelScene } from './GuoguanPanel.scene';
import { GATE, gates } from './gates';

const HERE = 10051;
const CLOUDS = 'GuoGuan_Yun';
/**
 * Reaching either limit is enough: level 55 without VIP may sweep, and so may level 10 with VIP 2,
 * but not level 54 with VIP 1.
 */
const SWEEP_LEVEL = 55;
const SWEEP_VIP = 2;

/** Fifteen gates that are taken one after another. */
export class GuoguanPanel extends BasePanel<typeof GuoguanPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuoguanPanelScene;
  /** Behind the last gate there is one more. */
  private stage = 1;
  /**
   * The moment at which the time runs out; 0 counts as over, so no countdown starts before the
   * server has told one.
   */
  private end = 0;

  /** It opens with the last of several answers. */
  protected override query() {
    return Msg.CG_DRILL_SEC();
  }

  GC_DRILL_ID({ stage }: ReceivedFields['GC_DRILL_ID']) {
    this.stage = stage;
    this.refresh();
  }

  GC_DRILL_ATTR_INFO() {
    this.refresh();
  }

  GC_DRILL_SEC({ leftTime, isOpen }: ReceivedFields['GC_DRILL_SEC']) {
    // Kept as a fixed moment and not as a remainder, so redrawing the page later does not start
    // the time afresh.
    this.end = momentIn(leftTime);
    // When the server says it is not open, an opening still under way is given up, while a page
    // already in view stays.
    if (isOpen) this.answered();
    else if (!this.inStage()) this.close();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.btnCity.forEach((gate, i) => {
      // The server counts gates from 1. Grey gates are asked for like the others, and it is the
      // answer that turns them down.
      this.ask(gate, () => Msg.CG_DRILL_INFO(i + 1));
    });
    ui.buffs.forEach((icon, i) => {
      this.press(icon, () => {
        const buff = DrillData.buffs[i];
        if (buff) CommonTipPanel.instance.show(buff.name, buff.desc2);
      });
    });
    this.ask('btnOnekey', () => this.sweep());
    this.press('btnShop', () => openExchange(Shop.DRILL));
    this.press('btnReward', () => GgRewardPanel.instance.open());
    this.press('btnShenxiang', () => GgSsPanel.instance.open());
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.DRILL));
    this.press('btnBack', () => this.close());
  }

  override onShow() {
    const { ui, stage } = this;
    ui.btnCity.forEach(({ imgGate }, i) => {
      // At stage 3 the gates 1 to 3 are in colour and the rest grey. At stage 16, behind the
      // fifteenth, none is grey.
      imgGate.grey = i + 1 > stage;
    });
    const here = gates[stage - 1];
    // Past the last gate there is no entry, so the marker is not moved and 0 is passed below in
    // place of HERE. Otherwise it stands half a gate's height above the foot.
    if (here) set(ui.boxHere, { x: here.x, y: here.y - GATE.height / 2 });
    keepMagic(ui.boxHere, 0, 0, here ? HERE : 0, { scale: 0.62 });
    ui.buffs.forEach((icon, i) => {
      showBlessing(icon, DrillData.buffs[i]);
    });
    // Emptied first, or a countdown from before would stay on the page when the function returns
    // on the next line.
    ui.txtTime.text = '';
    // A time that is over already is not asked for again.
    if (this.end <= clock.now) return;
    const show = (left: number) => {
      ui.txtTime.rawText = Lang.getLangArg('结束倒计时：{1}', [toClockHMS(left)]);
    };
    // At the end the page is renewed, since stage and heroes may then no longer be what was last
    // told.
    countdown(this.shown, 'end', this.end, show, () => this.renew());
  }

  protected override onAppear() {
    keepMagic(this.ui.boxSky, 0, 0, CLOUDS);
  }

  private sweep() {
    // False as the result means that nothing is sent; the toast has given the reason by then.
    const isAllowed = RoleData.roleBase.lv >= SWEEP_LEVEL || RoleData.vipLv >= SWEEP_VIP;
    if (!isAllowed) Toast.show('vip2或者等级≥55级');
    return isAllowed && Msg.CG_DRILL_SAODANG();
  }
}
