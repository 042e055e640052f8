import { SoundManager } from '../../../base/SoundManager';
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { clock } from '../../../engine/clock';
import { after, every } from '../../../engine/timers';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { askAfter, secondsTo } from '../../../uikit/countdown';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, Msg, only, Panel, PanelManager, type ReceivedFields, Toast } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { HappyFishGrabDialog } from '../grab/HappyFishGrabDialog';
import { HappyFishData } from '../HappyFishData';
import { HappyFishRankDialog } from '../news/HappyFishRankDialog';
import { HappyFishRecordDialog } from '../news/HappyFishRecordDialog';
import { showBasket } from '../showBasket';
import { leftText } from '../times';
import { HappyFishPanelScene } from './HappyFishPanel.scene';

const ROD = 10801;
const FINE_ROD = 10802;
/** From the water into the basket. */
const LEAP = 1000;
/** What pulls for so long and does not come has been missed. */
const LONGEST_PULL = 5000;

type Action = 'idle' | 'hold' | 'fish';

/** The lake in the evening. All is calm until the rod bends. */
export class HappyFishPanel extends BasePanel<typeof HappyFishPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishPanelScene;
  /** What has pulled is out of the water: first in the air, then in the basket, until the server tells of the next one. */
  private caught: 'leaps' | 'landed' | undefined;

  protected override query() {
    return Msg.CG_HAPPYFISH_QUERY();
  }
  GC_HAPPYFISH_QUERY() {
    if (this.caught === 'landed') this.caught = undefined;
    this.answered();
  }

  GC_HAPPYFISH_UP_QUERY({ item }: ReceivedFields['GC_HAPPYFISH_UP_QUERY']) {
    if (!this.inStage()) return;
    this.caught = 'leaps';
    this.showRod();
    after(this.shown, 'leap', LEAP, () => {
      this.caught = 'landed';
      this.showRod();
      Toast.show(item);
      this.renew();
    });
  }

  protected override onFirst() {
    this.press('boxRank', () => HappyFishRankDialog.instance.open());
    this.press('btnRecord', () => HappyFishRecordDialog.instance.open());
    this.press('btnFormation', () => LineupPanel.instance.show(Combat.FISHING));
    this.press('btnTequan', () => PanelManager.open(Panel.FISHING_PRIVILEGE));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.FISHING));
    this.press('btnGrab', () => HappyFishGrabDialog.instance.open());
  }

  override onShow() {
    const { ui } = this;
    const { top3, record, fightCnt, fishList, isActTequan } = HappyFishData;
    ui.rod.body = isActTequan ? FINE_ROD : ROD;
    ui.best.forEach(({ txtNam, txtJiFen }, i) => {
      const one = top3.find(({ rank }) => rank === i + 1);
      txtNam.rawText = one?.roleBase.name ?? Lang.getLang('虚位以待');
      txtJiFen.rawText = one?.jiFen ?? '';
    });
    ui.redGrab.visible = fightCnt > 0;
    showBasket(ui.rewards, fishList);
    ui.txtEmpty.visible = !fishList.length;
    ui.list.show(record, ({ txtDesc }, { desc }) => {
      txtDesc.text = desc;
    });
    this.showTimes();
    every(this.shown, 'times', 1000, () => this.showTimes());
    askAfter(this.shown, 'times', HappyFishData.endsAt);
    const { qiGanTime } = HappyFishData;
    if (qiGanTime > clock.now) after(this.shown, 'bite', qiGanTime - clock.now, () => this.showRod());
    after(this.shown, 'missed', Math.max(0, qiGanTime - clock.now) + LONGEST_PULL, () => this.lookAgain());
  }

  /** Whoever comes when the rod should have bent hears what it has brought. */
  protected override onAppear() {
    if (HappyFishData.qiGanTime <= clock.now) this.lookAgain();
  }

  protected override onHide() {
    this.caught = undefined;
  }
  protected override onLeft() {
    Msg.CG_HAPPYFISH_LEAVE();
  }

  private lookAgain() {
    if (HappyFishData.isOpen && this.caught !== 'leaps') this.renew();
  }

  private showTimes() {
    const { endsAt, qiGanTime } = HappyFishData;
    const { txtTime, txtFishTime } = this.ui;
    const left = secondsTo(endsAt);
    txtTime.rawText = left ? Lang.getLang('剩余时间：') + leftText(left) : '';
    txtFishTime.text = `${font(Lang.fill('{1}秒', [secondsTo(qiGanTime)]), '#06ff00', 24)}${font(Lang.getLang('后收竿'), '#ffffff', 24)}`;
    this.showRod();
  }

  private get action(): Action {
    if (this.caught) return this.caught === 'leaps' ? 'fish' : 'idle';
    return HappyFishData.isOpen && HappyFishData.qiGanTime <= clock.now ? 'hold' : 'idle';
  }

  private showRod() {
    const { rod } = this.ui;
    const { action } = this;
    if (rod.action === action) return;
    rod.play(action, action !== 'fish');
    if (action === 'hold') SoundManager.playUISound('bite');
    if (action === 'fish') SoundManager.playUISound('catch');
  }
}
