import { SoundManager } from '../../../base/SoundManager';
import { SessionHandler } from '../../../boot/SessionHandler';
import { ActionName } from '../../../data/ActionName';
import { after, every, stop } from '../../../engine/timers';
import type { CombatFinishInfo, RoleBaseInfo } from '../../../net/records';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { BasePanel, EventBus, Msg, only, Panel, PanelManager, set } from '../../../uikit/panel';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { kindOf } from '../fights';
import { LineupPanel } from '../LineupPanel';
import { BattleEndPanelScene } from './BattleEndPanel.scene';
import { fullOutcome, resultOf } from './outcome';

const BEFORE_REWARDS = 500;
const NEXT_REWARD = 80;
const BURST = 10211;
const CELL = 110;

/** What a fight has come to, and what it has brought. From here it goes on, or home. */
export class BattleEndPanel extends BasePanel<typeof BattleEndPanelScene> {
  static get instance() {
    return only(BattleEndPanel);
  }
  readonly scene = BattleEndPanelScene;
  override showLoading = false;
  override name = 'BattleEnd';
  /** The last fight's result, while the player has not left it. */
  data?: CombatFinishInfo;
  private word?: MagicEffect;

  show(record: CombatFinishInfo) {
    this.data = record;
    this.present();
  }

  protected override onFirst() {
    this.setDialog(false, 0);
    this.setMaskEffect(false);
    this.ui.on('tap', this, () => this.onClose());
    this.press('btnSave', () => Msg.CG_COMBAT_SAVE_VIDEO());
    this.press('btnNext', () => this.goOn(LineupPanel.instance.fightAgain()));
    this.press('boxSmithy', () => this.leaveFor(Panel.SMITHY));
    this.press('boxHero', () => this.leaveFor(Panel.HEROES));
    this.press('boxDraw', () => this.leaveFor(Panel.RECRUITING));
  }

  override onShow() {
    const { data: record, ui } = this;
    if (!record) return;
    const result = resultOf(record);
    const { shows, looksWon, next, confirm, canShare } = fullOutcome(result, kindOf(record.type).outcome?.(result));
    this.showWord(looksWon);
    ui.boxRewards.visible = shows === 'rewards';
    ui.team.visible = shows === 'sides';
    ui.boxFail.visible = shows === 'advice';
    ui.btnOK.visible = !next;
    ui.btnOK.label = confirm ?? '确定';
    ui.btnNext.visible = ui.btnBack.visible = !!next;
    ui.btnNext.label = next ?? '';
    ui.btnShare.visible = !!canShare;
    this.showSide(ui.headMy, ui.txtNameMy, record.self);
    this.showSide(ui.headEn, ui.txtNameEn, record.target);
    if (shows === 'rewards') this.showRewards();
  }

  protected override onHide() {
    this.word?.dispose();
  }

  /** Back to where the fight was begun. */
  onClose() {
    const { data: record } = this;
    if (!record) return;
    this.data = undefined;
    SessionHandler.GC_ENTER_CITY();
    this.close();
    EventBus.event('nextStep');
    kindOf(record.type).left?.(resultOf(record));
  }

  private leaveFor(panel: Panel) {
    this.onClose();
    PanelManager.open(panel);
  }

  /** The next fight is on its way. Without one there is only the city. */
  private goOn(isAsked: boolean) {
    const { ui } = this;
    if (!isAsked) {
      this.onClose();
      return;
    }
    awaitServer(ui, this, (isAnswered) => {
      ui.locked = false;
      if (!isAnswered) this.onClose();
    });
    ui.locked = true;
  }

  /** It has begun. */
  GC_COMBAT_BEGIN() {
    unlockOf(this);
  }

  private showWord(isWon: boolean) {
    const type = SkeletonSprite.TYPE_LANG;
    this.word?.dispose();
    const word = playMagic(this.ui.boxEff, 0, 0, isWon ? 'Win' : 'Lose', {
      type,
      action: ActionName.ENTER,
      autoDispose: false,
    });
    word.onEnd = () => word.play(ActionName.IDLE);
    this.word = word;
    SoundManager.playMusic();
    SoundManager.playUISound(isWon ? 'victory' : 'fail');
  }

  private showSide(head: typeof this.ui.headMy, name: typeof this.ui.txtNameMy, role: RoleBaseInfo) {
    head.setRoleBase(role);
    head.setTopLeftLv1(role.lv);
    name.rawText = role.name;
  }

  private showRewards() {
    const { panel } = this.ui;
    const { items } = this.data!;
    const width = items.length * (CELL + panel.spacingX) - panel.spacingX;
    panel.paddingLeft = Math.max(0, (panel.width - width) / 2);
    let shown = 0;
    panel.show(items, ({ grid }, item, i) => set(grid, { visible: i < shown }).setItemData(item), 'top');
    const revealNext = () => {
      const row = panel.rowOf(shown++);
      if (row) {
        row.grid.visible = true;
        row.grid.playAni();
        playMagicOnce(row, CELL / 2, CELL / 2, BURST);
      } else if (shown > items.length) stop(this.shown, 'rewards');
    };
    after(this.shown, 'rewards', BEFORE_REWARDS, () => every(this.shown, 'rewards', NEXT_REWARD, revealNext));
  }
}
