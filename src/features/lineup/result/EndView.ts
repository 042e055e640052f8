import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import type { Label } from '../../../engine/text/Label';
import { after, every, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { shineOn, splendourOf } from '../../../gamekit/dialogs/splendour';
import type { Best, Goal, Line, Shown } from '../../../gamekit/fights/outcome';
import { showStars } from '../../../gamekit/fights/showStars';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { turnForever } from '../../../uikit/motion';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type CombatFinishInfo, Global, type ItemInfo, Lang, set } from '../../../uikit/panel';
import { centerRow, stack } from '../../../uikit/places';
import { BattleBoxRewardDialog } from './BattleBoxRewardDialog';
import { BattleEndPanelScene } from './BattleEndPanel.scene';
import { gainOnDark, goldOnDark, lackOnDark } from './colours';
import { showHead, showPoints, showSide } from './showSide';

const BEFORE_REWARDS = 500;
const BEFORE_BOXES = 400;
const NEXT_REWARD = 80;
const HIGHER = 0.08;
const COUNTING = 900;
/** Whoever has just skipped the fight may still be tapping. */
const UNHEARD = 400;
/** It rings out before the music comes back. */
const FANFARE = 2400;
const words = { won: 'Win', lost: 'Lose' };
const FIREWORKS = 10510;
const CELL = 110;
const GAP = 16;
const LINE = 40;
/** Of both players. */
const WITH_POINTS = 196;
const WITHOUT_POINTS = 162;
const MIDDLE = 360;
const BOARD = { above: 26, below: 24 };

const tones = { gain: gainOnDark, gold: goldOnDark, lack: lackOnDark };

/** How a result looks: one block below the other, as many as there is something to tell. */
export abstract class EndView extends BasePanel<typeof BattleEndPanelScene> {
  readonly scene = BattleEndPanelScene;
  override showLoading = false;
  private word?: MagicEffect;
  /** It has had its fanfare. Whoever looks at something else and comes back knows how it ended. */
  private heard?: CombatFinishInfo;

  /** It comes with its great word. */
  protected override onInit() {
    const folder = `res/spine/${Lang.getAssetsLang()}`;
    this.res = Object.values(words).flatMap((word) => [`${folder}/${word}.sk`, `${folder}/${word}.png`]);
  }

  protected fill(shown: Shown, record: CombatFinishInfo) {
    const { ui } = this;
    const { shows, points, series, best, lines = [], goals = [] } = shown;
    this.showWord(shown.looksWon, !!series || !!best);
    if (record !== this.heard) this.playFanfare(shown.looksWon);
    this.heard = record;
    ui.simple.visible = shows === 'sides' || !!series;
    ui.simple.height = points ? WITH_POINTS : WITHOUT_POINTS;
    showSide(ui.headMy, ui.txtNameMy, record.self);
    showSide(ui.headEn, ui.txtNameEn, record.target);
    this.showMembers(shown.members);
    showPoints(ui.txtScoreMy, points?.[0]);
    showPoints(ui.txtScoreEn, points?.[1]);
    this.showSeries(series);
    this.showBest(best);
    this.showLines(lines);
    ui.fontNewRecord.visible = !!shown.isRecord;
    this.showGoals(goals);
    ui.boxRewards.visible = shows === 'rewards' && record.items.length > 0;
    ui.fontReward.visible = !shown.isPlain;
    if (shows === 'rewards') this.showRewards(record.items, shown.firstRewards ?? 0);
    ui.boxFail.visible = shows === 'advice';
    ui.txtTip.text = record.tip;
    ui.txtTip.visible = !!record.tip;
    ui.fontKill.visible = !!shown.isBossKilled;
    this.showButtons(shown);
    this.arrange();
    ui.locked = true;
    after(this.shown, 'heard', UNHEARD, () => {
      ui.locked = false;
    });
  }

  protected override onHide(_fromClose: boolean) {
    this.word?.dispose();
    this.ui.hero.dispose();
  }

  /** Boxes, of which the player opens one. */
  protected offer(boxes: readonly ItemInfo[]) {
    if (boxes.length) after(this.shown, 'boxes', BEFORE_BOXES, () => BattleBoxRewardDialog.instance.show(boxes));
  }

  private showWord(isWon: boolean, isSmall: boolean) {
    const { boxEff, imgResult, rays } = this.ui;
    this.word?.dispose();
    this.word = undefined;
    boxEff.visible = !isSmall;
    imgResult.visible = isSmall;
    imgResult.skin = Lang.getPath(`battleEnd/${isWon ? 'win' : 'lose'}_icon.png`);
    rays.visible = isWon;
    turnForever(this.shown, rays);
    if (isSmall) return;
    if (isWon) playMagicOnce(boxEff, MIDDLE, 130, FIREWORKS);
    const word = playMagic(boxEff, MIDDLE, 165, isWon ? words.won : words.lost, {
      type: SkeletonSprite.TYPE_LANG,
      action: ActionName.ENTER,
      autoDispose: false,
    });
    word.onEnd = () => word.play(ActionName.IDLE);
    this.word = word;
  }

  private playFanfare(isWon: boolean) {
    SoundManager.restMusic(FANFARE);
    SoundManager.playUISound(isWon ? 'victory' : 'fail');
  }

  private showMembers(members: Shown['members']) {
    const { ui } = this;
    ui.headMy.visible = ui.headEn.visible = !members;
    for (const [i, heads] of [ui.teamMy, ui.teamEn].entries()) {
      heads.forEach((head, k) => {
        const role = members?.[i][k];
        head.visible = !!role;
        if (role) showHead(head, role);
      });
    }
  }

  private showSeries(series: Shown['series']) {
    const { boxFog, txtWins, boxDefeats, txtDefeats, defeats } = this.ui;
    boxFog.visible = !!series;
    if (!series) return;
    const isWinning = 'won' in series;
    txtWins.visible = isWinning;
    boxDefeats.visible = txtDefeats.visible = !isWinning;
    if (isWinning) txtWins.rawText = Lang.getLangArg('当前累胜：{1}/{2}', [series.won, series.of]);
    else
      defeats.forEach((mark, i) => {
        mark.grey = i >= series.lost;
      });
  }

  private showBest(best?: Best) {
    const { boxBest, hero, imgBest, txtBest, txtHurt, txtShare } = this.ui;
    boxBest.visible = !!best;
    hero.dispose();
    if (!best) return;
    hero.type = best.isPicture ? SkeletonSprite.TYPE_PANEL : SkeletonSprite.TYPE_ROLE_UI;
    boxBest.add(set(hero, { x: MIDDLE, y: 280 }), 1);
    hero.setScale(0.72);
    hero.scaleX = -1;
    hero.body = best.body;
    hero.play(ActionName.IDLE);
    imgBest.skin = best.caption ?? '';
    txtBest.visible = !!best.title;
    txtBest.label = best.title ? Lang.getLangArg(best.title, [best.name ?? '']) : '';
    txtHurt.rawText = numberFix(best.hurt);
    txtShare.rawText = `(${best.share}%)`;
  }

  private showLines(lines: readonly Line[]) {
    const { ui } = this;
    ui.boxLines.visible = lines.length > 0;
    ui.boxLines.height = lines.length * LINE;
    ui.lines.forEach((label, i) => {
      label.visible = i < lines.length;
      if (label.visible) this.countUp(label, lines[i]);
    });
  }

  private countUp(label: Label, { text, value, tone = 'gold' }: Line) {
    const write = (now: number) => {
      label.rawText = text.includes('{1}') ? Lang.getLangArg(text, [now]) : `${Lang.getLang(text)} ${now}`;
    };
    label.color = tones[tone];
    write(0);
    tween(this.shown, {}, {}, COUNTING, { step: (share) => write(share < 1 ? Math.floor(value * share) : value) });
  }

  private showGoals(goals: readonly Goal[]) {
    const { ui } = this;
    ui.spStar.visible = goals.length > 0;
    showStars(ui.goals, goals, ({ isReached }) => (isReached ? '#ffecbd' : '#b69c71'));
  }

  /** One after another, in the middle as long as there is room for all. */
  private showRewards(items: readonly ItemInfo[], firstRewards: number) {
    const { panel } = this.ui;
    panel.spacingX = GAP;
    panel.paddingLeft = Math.max(0, (panel.width - items.length * (CELL + GAP) + GAP) / 2);
    let shown = 0;
    const fill = ({ grid }: NonNullable<ReturnType<typeof panel.rowOf>>, item: ItemInfo, i: number) => {
      grid.visible = i < shown;
      grid.setItemData(item);
      grid.setLeftCorner(i < firstRewards ? '首通' : '');
    };
    panel.show(items, fill, 'top');
    const revealNext = () => {
      const row = panel.rowOf(shown++);
      if (row) {
        row.grid.visible = true;
        row.grid.playAni();
        const item = items[shown - 1];
        shineOn(row, CELL / 2, CELL / 2, splendourOf(item));
        // Up the scale, one note for each.
        SoundManager.playUISound('tip', undefined, 1 + shown * HIGHER);
      } else if (shown > items.length) stop(this.shown, 'rewards');
    };
    after(this.shown, 'rewards', BEFORE_REWARDS, () => every(this.shown, 'rewards', NEXT_REWARD, revealNext));
  }

  private showButtons({ next, confirm = '确定', canShare, canSave, hasNoStatistics }: Shown) {
    const { boxButtons, boxNext, btnOK, btnNext, btnData, btnSave, btnShare, boxBtn } = this.ui;
    boxNext.visible = !!next;
    btnNext.label = next ?? '';
    boxButtons.visible = !next && confirm !== null;
    btnOK.label = confirm ?? '';
    btnData.visible = !hasNoStatistics;
    btnSave.visible = !!canSave;
    btnShare.visible = !!canShare;
    centerRow([btnData, btnSave, btnShare], boxBtn.width, 56);
  }

  /** Puts the blocks below each other on their board, and the whole in the middle. */
  private arrange() {
    const { ui } = this;
    const { column, imgXia, fontKill } = ui;
    const top = stack([ui.boxEff, ui.imgResult], 0) + BOARD.above;
    const told = [ui.simple, ui.boxFog, ui.boxBest, ui.boxLines, ui.spStar, ui.boxRewards, ui.boxFail, ui.txtTip];
    const end = stack(told, top, 10);
    const isTold = told.some(({ visible }) => visible);
    set(imgXia, { visible: isTold, y: top - BOARD.above, height: end - top + BOARD.above + BOARD.below });
    set(fontKill, { x: 496, y: top - BOARD.above - 20 });
    column.height = stack([ui.boxBtn, ui.boxNext, ui.boxButtons, ui.txtClose], end + BOARD.below + 20, 8);
    column.y = (Global.SIGHT_HEIGHT - column.height) / 2;
  }
}
