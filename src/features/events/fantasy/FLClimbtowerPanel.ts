/*
 * Shows the tower shared by all servers: the floors still to climb, the leaders, the player's rank
 * and the next reward. The query's answer is kept in tower and then reported with answered, after
 * which onShow paints from it. The next reward and the daily prizes come in messages of their own,
 * at any time, and are kept until the page can show them. Fights, rewards and ranks are left to
 * other panels.
 */
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { showEventEnd } from '../../../gamekit/events/showEventEnd';
import { splitServer } from '../../../gamekit/races/places';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { enterTower } from '../../../gamekit/towers/enterTower';
import { floorsOf } from '../../../gamekit/towers/floorsOf';
import { showStoreys } from '../../../gamekit/towers/showStoreys';
import { endIn } from '../../../uikit/countdown';
import { roleName } from '../../../uikit/names';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { FLCtRewardPanel } from './FLCtRewardPanel';
import { FLRankChargePanel } from './FLRankChargePanel';
import { FLRankPanel } from './FLRankPanel';
import { FLClimbtowerPanelScene } from './fantasy.scene';

const SKY = 'huanjing/sky6.jpg';
const STOREYS = 4;
/** Whoever wrote the book of peace guards the way up. */
const MASTER = '402002';

const picture = (isLit: boolean) => `huanjing/img_tower6${isLit ? '_1' : ''}.png`;

/** A tower that the players of all servers climb against each other. */
export class FLClimbtowerPanel extends BasePanel<typeof FLClimbtowerPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FLClimbtowerPanelScene;
  /**
   * Set by the answer to the query. onShow and onAppear read it without a check, so it must be
   * stored before answered is called.
   */
  private tower!: ReceivedFields['GC_TPHUANJING_QUERY'];
  private next?: ReceivedFields['GC_TPHUANJING_SHOW_REWARD'];
  private daily: ReceivedFields['GC_TPHUANJING_DAYRANK_REWARD']['items'] = [];
  private end = 0;
  /** Where the player has stood at the last look. */
  private seen = 0;

  protected override query() {
    return Msg.CG_TPHUANJING_QUERY();
  }

  GC_TPHUANJING_QUERY(tower: ReceivedFields['GC_TPHUANJING_QUERY']) {
    this.tower = tower;
    // The time left is turned into an end once, on arrival, so that painting again later does not
    // start the countdown afresh.
    this.end = endIn(tower.leftTime);
    this.answered();
  }

  GC_TPHUANJING_SHOW_REWARD(next: ReceivedFields['GC_TPHUANJING_SHOW_REWARD']) {
    this.next = next;
    // May arrive while the page is closed. Then it is only stored, and onShow paints it later.
    if (this.inStage()) this.showNext();
  }

  GC_TPHUANJING_DAYRANK_REWARD({ items }: ReceivedFields['GC_TPHUANJING_DAYRANK_REWARD']) {
    this.daily = items;
    if (this.inStage()) this.ui.daily.setDatas(items);
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.sky.skin = SKY;
    ui.next.setGridClick(() => FLCtRewardPanel.instance.open());
    this.press('btnReturn', () => this.close());
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.FANTASY_TOWER));
    this.press('btnReward', () => FLCtRewardPanel.instance.open());
    this.press('btnRank', () => FLRankPanel.instance.show());
    this.press('boxFirst', () => FLRankPanel.instance.show());
    this.press('btnCharge', () => FLRankChargePanel.instance.open());
  }

  protected override onAppear() {
    const { targetLv } = this.tower;
    // The last argument is true only if the player has climbed since the last look: seen 12 and
    // target 13 give true. At the first look seen is 0 and it is false. seen may be updated only
    // after this comparison.
    enterTower(this.shown, this.ui, this.seen > 0 && targetLv > this.seen);
    this.seen = targetLv;
  }

  override onShow() {
    const { ui } = this;
    const { roles, rank, finishLv, maxLv } = this.tower;
    // Either the storeys or the box for a finished tower is shown, never both.
    ui.list.visible = finishLv < maxLv;
    ui.boxDone.visible = !ui.list.visible;
    this.showFloors();
    ui.first.forEach((line, i) => {
      // With fewer leaders than lines the rest are hidden. A leader whose name comes out empty is
      // shown with the words for an empty place.
      const one = roles[i];
      line.visible = !!one;
      if (!one) return;
      line.txtName.rawText = splitServer(roleName(one.roleBase)).name || Lang.getLang('无人上榜');
      line.txtFloor.text = Lang.getLangArg('{1}层', [one.lv]);
    });
    ui.txtRank.text = Lang.getLangArg('我的排行：{1}', [rank > 0 ? rank : '未上榜']);
    ui.daily.setDatas(this.daily);
    this.showNext();
    showEventEnd(this, ui.txtEnd, this.end);
  }

  private showFloors() {
    const { floors, targetLv } = this.tower;
    // Floors already passed are dropped and the rest go from low to high: with target 12, floors
    // 14, 11, 12 and 13 become 12, 13, 14. filter makes a new array, so sorting leaves the
    // received one as it was.
    const above = floors.filter(({ lv }) => lv >= targetLv).sort((a, b) => a.lv - b.lv);
    showStoreys(this.ui.list, floorsOf<{ lv: number }>(above, { lv: 0 }, STOREYS), {
      picture,
      guardsOf: () => [MASTER],
      fight: ({ lv }) => LineupPanel.instance.show(Combat.FANTASY_TOWER, String(lv)),
      look: () => {},
      more: (row, { lv }) => {
        row.btnInfo.visible = false;
        row.txtName.visible = lv > 0;
        // Only floors above the target answer with the message. The target itself stays silent
        // here, and so does a storey with lv 0, which has no name either.
        row.on('tap', row, () => lv > targetLv && Toast.show('当前关卡未开启'));
      },
    });
  }

  /** The next reward for a height, and how far it is. */
  private showNext() {
    const { ui } = this;
    // Until a reward has been received the defaults give an empty list, and the whole box stays
    // hidden.
    const { items = [], needCnt = 0, canGet = 0 } = this.next ?? {};
    ui.boxNext.visible = items.length > 0;
    ui.redNext.visible = canGet === 1;
    ui.next.setDatas(items.slice(0, 1));
    // The text and its colour follow needCnt, the red dot follows canGet. Both come from the
    // server and are not derived from each other.
    ui.txtNext.text = needCnt > 0 ? Lang.getLangArg('还差{1}层', [needCnt]) : '可领取';
    ui.txtNext.color = needCnt > 0 ? '#ebe1c3' : '#46e88b';
  }
}
