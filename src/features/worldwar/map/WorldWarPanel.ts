/*
 * Runs the page of the war: it queries the server, places a mark on the land for each building in
 * `WorldWarData`, and keeps the counters, buffs and red dot up to date. `onShow` draws everything
 * from that shared data, while the single messages in between refresh only their own part, and
 * mostly only while the page is on the stage. `onAppear` and `onHide` bring the land and take it
 * away, and choose which building is in the middle.
 */
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { stop } from '../../../engine/timers';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { countdown } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { toClockHMS, toDateTwo } from '../../../uikit/times';
import { LAND } from '../land/towns';
import { WarLogPanel } from '../log/WarLogPanel';
import { RewardTab, WarRewardPanel } from '../rewards/WarRewardPanel';
import { WorldWarData } from '../WorldWarData';
import { addClouds } from './addClouds';
import { BuildingMark } from './BuildingMark';
import { BuildState } from './states';
import { landFiles, TileMapView } from './TileMapView';
import { WorldWarPanelScene } from './WorldWarPanel.scene';

const { ITEM_TILI, ITEM_WORLDMARKET } = ItemConst;

/** The whole land, with all buildings that can be taken. It lies behind the page, whose middle is open. */
export class WorldWarPanel extends BasePanel<typeof WorldWarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WorldWarPanelScene;
  override res = landFiles(LAND.id);
  private readonly land = new TileMapView(LAND.id);
  /**
   * Marks by building id. They are kept between showings, and `onShow` brings them in line with
   * `datas`.
   */
  private readonly marks = new Map<number, BuildingMark>();
  /** A fight or another page has taken it away: the player comes back to where he was. */
  private isCovered = false;

  protected override query() {
    return Msg.CG_WORLDWAR_QUERY();
  }
  GC_WORLDWAR_QUERY() {
    this.answered();
  }
  /** The week is over. */
  GC_WORLDWAR_REFRESH() {
    this.renew();
  }

  GC_WORLDWAR_BUILD_UPDATE({ build }: ReceivedFields['GC_WORLDWAR_BUILD_UPDATE']) {
    // An update that comes while the page is away can be passed over, since `onShow` goes through
    // all of `datas` again.
    if (this.inStage()) this.marks.get(build.id)?.show(build);
  }
  GC_WORLDWAR_REFRESH_CNT() {
    if (this.inStage()) this.showCount();
  }
  GC_WORLDWAR_BOARD_MOBAI() {
    this.upDateRedPoint();
  }
  GC_WORLDWAR_REWARD_GET() {
    this.upDateRedPoint();
  }

  GC_WORLDWAR_BUYCNT_QUERY({ item, price, boughtCnt, maxCnt }: ReceivedFields['GC_WORLDWAR_BUYCNT_QUERY']) {
    if (!this.inStage()) return;
    // With a limit of 10 and 3 bought, 7 are left. `owned` is a function, so the count is read
    // when it is needed and not fixed here.
    const terms = { price, left: maxCnt - boughtCnt, owned: () => WorldWarData.info?.cnt ?? 0 };
    buyItem(item, terms, (count) => Msg.CG_WORLDWAR_BUYCNT(count));
  }

  protected override onFirst() {
    const { item1, imgIcon } = this.ui;
    imgIcon.skin = itemPicture(ITEM_TILI);
    item1.init(() => ItemConst.CG_ITEM_PATH(ITEM_WORLDMARKET), undefined, itemPicture(ITEM_WORLDMARKET));
    followBag(this);
    this.ask('btnAdd', () => Msg.CG_WORLDWAR_BUYCNT_QUERY());
    this.ask('btnGet', () => Msg.CG_WORLDWAR_BUILD_GET_QUICK());
    this.press('btnReward', () => WarRewardPanel.instance.show(RewardTab.TYPE0));
    this.press('btnLog', () => WarLogPanel.instance.open());
    this.press('btnChat', () => PanelManager.open(Panel.CHAT));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.WORLD_WAR));
    this.press('boxGo', () => this.watch(WorldWarData.info?.shuaguaiID));
    addClouds(this.land.air);
  }

  override onShow() {
    const { ui } = this;
    const { datas, info, buffs, endsAt } = WorldWarData;
    if (!info) return;
    // A Map allows the entry in hand to be deleted during its own loop, which `forgetMark` does.
    for (const [id, mark] of this.marks) if (!datas.has(id)) this.forgetMark(id, mark);
    for (const build of datas.values()) this.markOf(build.id).show(build);
    ui.buff1.setData(buffs[0]);
    ui.buff2.setData(buffs[1]);
    ui.txtLv.text = Lang.getLangArg('世界等级：{1}', [info.worldLv]);
    ui.boxGo.visible = info.shuaguaiID !== 0;
    this.showWeek(endsAt);
    this.showCount();
    this.updateNeedNum();
    this.upDateRedPoint();
  }

  protected override onAppear() {
    this.land.show();
    const { datas, lastVisit } = WorldWarData;
    const front = [...datas.values()].filter(({ state }) => state === BuildState.OPEN).map(({ id }) => id);
    // A player who comes back sees the building last visited, if it still exists. Otherwise it is
    // the open one with the lowest id: 5 out of 5, 9 and 12. With none open `Math.min` gives
    // Infinity, and `watch` moves the land only if a building is found for that.
    this.watch(this.isCovered && datas.has(lastVisit) ? lastVisit : Math.min(...front));
    this.isCovered = false;
  }

  protected override onHide() {
    this.isCovered = true;
    this.land.hide();
  }
  /**
   * Being hidden counts as being covered until this takes it back, so it has to come after
   * `onHide` to have an effect.
   */
  protected override onLeft() {
    this.isCovered = false;
  }

  override onResize() {
    super.onResize();
    this.land.resize();
  }

  /**
   * The default stands in for a missing `info`, when `boxGo` passes undefined.
   */
  private watch(id = 0) {
    const build = WorldWarData.getBuildDataById(id);
    // The land may still be loading; its `Sight` then holds this point as the middle until the
    // size is known.
    if (build) this.land.watch(build.x, build.y);
  }

  private markOf(id: number) {
    let mark = this.marks.get(id);
    if (!mark) {
      mark = this.land.content.add(new BuildingMark());
      this.marks.set(id, mark);
      // Bound only when the mark is made, as later calls of `onShow` get the same mark back.
      this.ask(mark, () => WorldWarData.visits.ask(id));
    }
    return mark;
  }
  private forgetMark(id: number, mark: BuildingMark) {
    this.marks.delete(id);
    // Taking it out of the map is not enough, as the mark would still stand in the land's
    // `content`.
    mark.destroy();
  }

  private showWeek(endsAt: number) {
    countdown(this.shown, 'week', endsAt, (left) => {
      this.ui.htmlTime.rawText = left ? Lang.fill('剩余时间：{1}', [toDateTwo(left)]) : Lang.getLang('本周已结束');
    });
  }

  private showCount() {
    const { info, countAt } = WorldWarData;
    const { txtIcon, htmlRefresh } = this.ui;
    if (!info) return;
    txtIcon.rawText = `${info.cnt}/${info.cntMax}`;
    htmlRefresh.visible = info.cnt < info.cntMax;
    // Comes before the check below, so that a countdown from an earlier call ends when the count
    // is full, and does not go on asking the server.
    stop(this.shown, 'count');
    if (!htmlRefresh.visible) return;
    countdown(
      this.shown,
      'count',
      countAt,
      (left) => {
        htmlRefresh.rawText = Lang.fill('次数恢复：{1}', [toClockHMS(left)]);
      },
      // Once a second, until the server has told when the next one comes.
      () => {
        Msg.CG_WORLDWAR_REFRESH_CNT();
        this.showCount();
      },
    );
  }

  /** The bag has changed. */
  updateNeedNum() {
    this.ui.item1.showHeld(ITEM_WORLDMARKET);
  }

  private upDateRedPoint() {
    const { info } = WorldWarData;
    // Either flag alone lights the dot, and without `info` it stays dark.
    if (this.inStage()) this.ui.btnReward.dot.visible = info?.mobaiRed === 1 || info?.rewardRed === 1;
  }
}
