/*
 * Runs the expedition page, where the state of a row is worked out from its mission and the clock
 * instead of being kept. startMission redraws the rows on showing, every second and after a
 * change. A tap goes through choose, which answers with a message, the reward box or the dispatch
 * box, and leaves the row in chosen for dispatch and claim. Heroes picked in between wait in party
 * until dispatch hands them to the mission or cancel sends them home.
 */
import { SoundManager } from '../../../../base/SoundManager';
import { randomInt } from '../../../../engine/clock';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Global, Lang, only, Toast } from '../../../../uikit/panel';
import { two } from '../../../../uikit/times';
import { HangUpGameData } from '../HangUpGameData';
import { HangUpNotice } from '../HangUpNotice';
import { setHeroData } from '../heroViews';
import { startClock } from '../startClock';
import { stages } from '../tables';
import { ExpeditionScene } from './Expedition.scene';
import { comeHome, join, leftOf, missionCost, phaseOf } from './missions';

/** The larger reward comes so many times in a hundred. */
const LUCK = 69;
/**
 * The draw in claim compares with LUCK inclusively: 69 still gives 200, and 70 gives 100.
 */
const [LESS, MORE] = [100, 200];
/** Episodes that are still closed lie in the dark. */
const SHADED = 0x7d78b8;

/** 09:59, of milliseconds. */
function clockOf(left: number) {
  // Rounded up, so that one last millisecond still reads 00:01 and not 00:00.
  const seconds = Math.ceil(left / 1000);
  return `${two(Math.floor(seconds / 60))}:${two(seconds % 60)}`;
}

/** Five expeditions. Each takes heroes away for ten minutes, and opens the next one. */
export class Expedition extends BasePanel<typeof ExpeditionScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ExpeditionScene;
  /**
   * Index of the row tapped last. dispatch and claim rely on it, so choose sets it before either
   * box opens.
   */
  private chosen = 0;
  /** Who gets ready, by their ids. */
  private party: number[] = [];

  protected override onFirst() {
    this.setFull();
    const { ui } = this;
    for (const [i, item] of ui.expeditionList.entries()) this.press(item, () => this.choose(i));
    this.press('backBtn', () => this.close());
    this.press('expditionBtn', () => this.dispatch());
    this.press('closeBtn', () => this.cancel());
    this.press('eOkBtn', () => this.claim());
    this.press('eCloseBtn', () => {
      ui.eAwardBox.visible = false;
    });
  }

  override onShow() {
    this.ui.dispatchBox.visible = this.ui.eAwardBox.visible = false;
    startClock('G_SECOND');
    HangUpNotice.AddNotice('G_SECOND', this.shown, () => this.startMission());
    // Drawn at once, or the rows would keep their old look until the next second.
    this.startMission();
  }

  /** Whoever was about to go stays, also when something else has taken the player away. */
  protected override onHide() {
    this.cancel();
  }

  private get missions() {
    return HangUpGameData.run.missionStatic;
  }

  /** Every second: what each expedition is like now. */
  startMission() {
    const { ui, missions } = this;
    ui.copperNum.text = numberFix(HangUpGameData.Copper);
    ui.ingotNum.text = numberFix(HangUpGameData.Ingot);
    ui.expeditionList.forEach(({ nameText, coin, copperNum, dim, timeTips, timeText, state, lock, itemBg }, i) => {
      // Everything in the row follows from this one phase. For 'back', the dark plate and its
      // title stay, the time goes empty and the button offers the reward.
      const phase = phaseOf(missions, i, Global.now);
      const isAtHome = phase === 'open' || phase === 'closed';
      nameText.text = stages.rows[i].name;
      copperNum.text = Lang.getLangArg('消耗 {1}', [missionCost(i)]);
      coin.visible = copperNum.visible = isAtHome;
      lock.visible = phase === 'closed';
      itemBg.tint = phase === 'closed' ? SHADED : 0xffffff;
      dim.visible = timeTips.visible = phase === 'away' || phase === 'back';
      timeTips.text = phase === 'back' ? '任务完成!' : '任务时间：';
      timeText.text = phase === 'away' ? clockOf(leftOf(missions[i], Global.now)) : '';
      state.visible = phase === 'open' || phase === 'back';
      state.label = phase === 'back' ? '领取' : '派出';
    });
  }

  private choose(index: number) {
    const phase = phaseOf(this.missions, index, Global.now);
    this.chosen = index;
    // The phase is asked before the price, so lack of copper is mentioned only for an expedition
    // that could start. The copper itself is taken in dispatch.
    if (phase === 'away') Toast.show('任务中...');
    else if (phase === 'back') this.ui.eAwardBox.visible = true;
    else if (phase === 'closed') Toast.show('请先完成前面的任务');
    else if (HangUpGameData.Copper < missionCost(index)) Toast.show('铜钱不足');
    else {
      this.ui.dispatchTitle.text = stages.rows[index].name;
      this.ui.dispatchBox.visible = true;
      this.showHeroes();
    }
  }

  private showHeroes() {
    const { disHeroList, heroList, nobody, expditionBtn } = this.ui;
    const { bagData } = HangUpGameData.run;
    const free = bagData.filter(({ isDis }) => !isDis);
    disHeroList.forEach((slot, i) => {
      // Slots beyond the party get undefined, which also clears those filled at an earlier
      // showing.
      setHeroData(slot, i < this.party.length ? { id: this.party[i], num: 1 } : undefined);
    });
    nobody.visible = !free.length && !this.party.length;
    expditionBtn.grey = !this.party.length;
    heroList.show(free, (item, hero) => {
      setHeroData(item, hero);
      // The handler is set anew with each redraw, because the free heroes move to other cells when
      // one of them joins.
      this.press(item.place, () => {
        join(this.party, hero);
        this.showHeroes();
      });
    });
  }

  private dispatch() {
    // With nobody chosen, no mission starts and no copper is taken.
    if (!this.party.length) return;
    const mission = this.missions[this.chosen];
    mission.time = Global.now;
    mission.party = this.party;
    // A new array, not the old one emptied: the mission now holds that one, and a later cancel
    // must not find these heroes here.
    this.party = [];
    HangUpGameData.Copper -= missionCost(this.chosen);
    this.ui.dispatchBox.visible = false;
    SoundManager.playUISound('start');
    this.startMission();
  }

  private cancel() {
    // After a dispatch the party is empty, so hiding the page calls back nobody who is already on
    // the way.
    comeHome(HangUpGameData.run.bagData, this.party);
    this.party = [];
    this.ui.dispatchBox.visible = false;
  }

  private claim() {
    const mission = this.missions[this.chosen];
    this.ui.eAwardBox.visible = false;
    // Asked again at the moment of payment: unless the mission is back right now, the box just
    // closes.
    if (phaseOf(this.missions, this.chosen, Global.now) !== 'back') return;
    const ingots = randomInt(1, 100) <= LUCK ? MORE : LESS;
    HangUpGameData.Ingot += ingots;
    // Must come before the reset below, which replaces the party with an empty one; otherwise
    // nobody would be left to send home.
    comeHome(HangUpGameData.run.bagData, mission.party);
    Object.assign(mission, { time: 0, isPass: true, party: [] });
    SoundManager.playUISound('coins');
    Toast.show(`${Lang.getLang('元宝')} x${ingots}`);
    this.startMission();
  }
}
