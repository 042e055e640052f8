import { GridPreset } from '../../data/GridPreset';
import { System } from '../../data/System';
import { after, eachFrame, stop } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { StageMaskPanel } from '../../gamekit/dialogs/StageMaskPanel';
import { showBoss } from '../../gamekit/heroes/showBoss';
import { countdown } from '../../uikit/countdown';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { type ItemInfo, Lang, Msg, type ReceivedFields, set, Toast } from '../../uikit/panel';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { toClockHMS } from '../../uikit/times';
import { FriendBossDialog } from './FriendBossDialog';
import type { FriendPanel } from './FriendPanel';
import { Stamina } from './stamina';

/** How long the lens looks around before something is found. */
const LOOKS = 1500;
const RADIUS = 20;
/** Milliseconds in which it goes round once. */
const ROUND = 1200;
const BURST = 10210;
const LEAP = 320;

/** Looks for a boss, and shows the one that the player has found. */
export class BossSearch {
  private boss?: ReceivedFields['GC_FRIEND_BOSS_STATUS'];
  /** The player has asked for a search, and nothing has come of it yet. */
  private isAsked = false;
  /** What the lens will have found. */
  private finding?: () => void;

  constructor(private readonly panel: FriendPanel) {}

  private get box() {
    return this.panel.ui.boxSearch;
  }

  get canSearch() {
    return !Stamina.isResting && Stamina.tili > 0 && SystemOpen.isOpen(System.FRIEND_BOSS, false);
  }

  /** To the boss that was found, or to look for one. Tells whether the server was asked. */
  go() {
    if (this.boss) {
      if (Stamina.tili > 0) FriendBossDialog.instance.show(this.boss.uuid);
      else Toast.show('体力不足');
      return false;
    }
    if (Stamina.isResting) {
      Toast.show('搜索冷却中');
      return false;
    }
    this.isAsked = Msg.CG_FRIEND_BOSS_SEARCH();
    return this.isAsked;
  }

  tell(boss: ReceivedFields['GC_FRIEND_BOSS_STATUS']) {
    const now = boss.monsters.length ? boss : undefined;
    const appear = () => {
      this.boss = now;
    };
    if (!now || !this.isAsked) appear();
    else {
      this.look(() => {
        appear();
        this.panel.refresh();
        if (this.panel.inStage()) this.leapOut();
      });
    }
  }

  tellItem(item: ItemInfo) {
    this.look(() => RewardCommonPanel.instance.show([item]));
  }

  /** The lens looks around, and nothing else can be touched. */
  private look(found: () => void) {
    this.isAsked = false;
    this.finish();
    if (!this.panel.inStage()) {
      found();
      return;
    }
    const { shown } = this.panel;
    const { fangdajing: lens } = this.box.boxSearch1;
    const { x, y } = lens;
    let angle = 0;
    this.finding = () => {
      stop(shown, 'look');
      stop(shown, 'found');
      set(lens, { x, y });
      StageMaskPanel.instance.close();
      found();
    };
    StageMaskPanel.instance.open();
    eachFrame(shown, 'look', (ms) => {
      angle += (2 * Math.PI * ms) / ROUND;
      lens.x = x + RADIUS * Math.cos(angle);
      lens.y = y + RADIUS + RADIUS * Math.sin(angle);
    });
    after(shown, 'found', LOOKS, () => this.finish());
  }

  /** Nothing that was found is lost when the panel goes. */
  finish() {
    const { finding } = this;
    this.finding = undefined;
    finding?.();
  }

  private leapOut() {
    const { hero } = this.box.boxBoss.boss;
    playMagicOnce(this.box, 312, 400, BURST);
    hero.swell = 0.2;
    tween(hero, hero, { swell: 1 }, LEAP, { ease: 'backOut' });
  }

  show() {
    const { boss, box } = this;
    box.boxSearch1.visible = !boss;
    box.boxBoss.visible = !!boss;
    box.btnSearch.label = boss ? '战斗' : '搜索';
    if (boss) {
      showBoss(box.boxBoss.boss, boss.monsters);
      [box.boxBoss.reward1, box.boxBoss.reward2].forEach((cell, i) => {
        cell.setType(GridPreset.ITEM1);
        cell.setItemData(boss.rewards[i]);
      });
    }
    this.showPause();
  }

  /** Until the player may search again. */
  private showPause() {
    const { txtTime } = this.box;
    const { shown } = this.panel;
    txtTime.visible = !this.boss && Stamina.isResting;
    if (!txtTime.visible) {
      stop(shown, 'search');
      return;
    }
    const show = (left: number) => {
      txtTime.rawText = Lang.fill('下次搜索时间：{1}', [toClockHMS(left)]);
    };
    countdown(shown, 'search', Stamina.searchAt, show, () => this.panel.refresh());
  }
}
