import { EventPage, Lang, Msg, only, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import type { KingWorldTaskInfo } from '../../../net/records';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playBtnMagic } from '../../../uikit/figures/playMagic';
import { gain, gold, inkSoft } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { goToTask } from '../../../uikit/panels/goToTask';
import { showCamp, showClaim } from '../../../uikit/rewards';
import { KingWorldPanelScene } from './KingWorldPanel.scene';

const State = { OPEN: 0, READY: 1, TAKEN: 2 } as const;
/** Stands for a task where the last reward is taken. */
const FINAL = 4;

/** A short road of tasks, with a hero at its end. */
export class KingWorldPanel extends EventPage<typeof KingWorldPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWorldPanelScene;
  private road!: ReceivedFields['GC_PRESENT_KING_WORLD_QUERY'];
  private glow?: MagicEffect;

  GC_PRESENT_KING_WORLD_QUERY(road: ReceivedFields['GC_PRESENT_KING_WORLD_QUERY']) {
    this.road = road;
    this.answered(road.leftTime);
  }

  GC_PRESENT_KING_WORLD_GET({ taskId }: ReceivedFields['GC_PRESENT_KING_WORLD_GET']) {
    const task = this.road?.tasks.find(({ id }) => id === taskId);
    if (task) task.state = State.TAKEN;
    if (taskId === FINAL) this.close();
    else this.refresh();
  }

  protected override onFirst() {
    this.press('btnLook', () => {
      const [hero] = this.road.finalRewards;
      if (hero) Msg.CG_SUIPIAN_HERO_QUERY(hero.id);
    });
    this.ask('btnGet', () => {
      if (this.isDone) return this.claim(FINAL);
      Toast.show('进度不足');
      return false;
    });
  }

  private get taken() {
    return this.road.tasks.filter(({ state }) => state === State.TAKEN).length;
  }
  private get isDone() {
    return this.taken === this.road.tasks.length;
  }

  override onShow() {
    const { ui, road, taken } = this;
    const isOver = road.finalState === State.TAKEN;
    const isReady = this.isDone && !isOver;
    this.showEnd(ui.txtEnd);
    this.showHero();
    ui.txtHint.text = Lang.fill('限时内完成任务即可领取{1}！', [font(Lang.getLang('额外珍贵奖励'), gold, 24)]);
    ui.txtCount.rawText = `(${taken}/${road.tasks.length})`;
    ui.btnGet.label = isOver ? '已领取' : '领取';
    ui.btnGet.disabled = isOver;
    ui.btnGet.grey = !isReady;
    ui.dot.visible = isReady;
    this.shine(isReady);
    ui.tasks.show(road.tasks, (row, task) => {
      const { desc, nowCnt, maxCnt, state, item } = task;
      row.txtTask.text = desc;
      row.txtDone.rawText = `(${numberFix(nowCnt)}/${numberFix(maxCnt)})`;
      row.txtDone.color = nowCnt < maxCnt ? inkSoft : gain;
      row.rewards.setCenterX(row.width / 2);
      row.rewards.setDatas(item);
      row.rewards.setChoose(state === State.TAKEN);
      row.dot.visible = state === State.READY;
      showClaim(row.claim, state, '前往完成');
      this.ask(row.claim.take, () => this.goOn(task));
    });
  }

  /** Whoever waits at the end. */
  private showHero() {
    const { stand, imgName, camp, btnLook } = this.ui;
    const [hero] = this.road.finalRewards;
    const [of] = hero?.suipian ?? [];
    imgName.visible = btnLook.visible = !!of;
    showCamp(camp, of?.camp ?? 0);
    if (!of) {
      stand.clear();
      return;
    }
    stand.show({ body: hero.icon, camp: of.camp, star: of.star });
    imgName.skin = Lang.getPath(`nicehero/name3/${hero.icon}.png`);
  }

  private shine(isReady: boolean) {
    if (isReady && !this.glow?.parent) this.glow = playBtnMagic(this.ui.btnGet);
    if (!isReady) this.glow?.dispose();
  }

  /** Takes what a task brings, or leads to where it is done. */
  private goOn({ id, state, panelID }: KingWorldTaskInfo) {
    if (state === State.READY) return this.claim(id);
    if (goToTask(panelID)) this.close();
    return false;
  }
}
