/*
 * Pays the player every minute for his estate and lets him unlock the next. g_manorLv is the
 * index, from 0, of the highest estate unlocked, and income, price and looks all follow from it.
 * countTimer() is tied to the game rather than to this page, while showLevels() redraws each
 * second as long as the page is shown. Unlocking goes from offer(), which asks, to unlock(), which
 * takes the copper.
 */
import { SoundManager } from '../../../../base/SoundManager';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, only, Toast } from '../../../../uikit/panel';
import { toClockMS } from '../../../../uikit/times';
import { SmallGameLauncher } from '../../SmallGameLauncher';
import { HangUpGameData } from '../HangUpGameData';
import { HangUpNotice } from '../HangUpNotice';
import { FOLDER } from '../tables';
import { ManorScene } from './Manor.scene';

/** What is still to come looks like paper that nobody has cut yet. */
const UNCUT = 0x4f8f86;
const ROUND = 60;
const numerals = ['一', '二', '三', '四', '五'] as const;
/** What a level, from 0, pays every minute. */
const incomeOf = (level: number) => ({ copper: (level + 1) * 1000, ingots: (level + 1) * 10 });
/**
 * In copper, by the index from 0: the second estate costs 1000 and the fifth 4000.
 */
const priceOf = (level: number) => level * 1000;

/** Every second, wherever the player is in the game. */
function countTimer() {
  const { run } = HangUpGameData;
  // Counts 60 down and pays on reaching 0, so manorTime has to be at least 1 on entry.
  if (--run.manorTime) return;
  run.manorTime = ROUND;
  // The highest estate alone pays, not the sum of all: at level 2 that is 3000 copper and 30
  // ingots.
  const { copper, ingots } = incomeOf(run.g_manorLv);
  HangUpGameData.Copper += copper;
  HangUpGameData.Ingot += ingots;
  Toast.show(`${Lang.getLang('铜钱')} x${copper}`);
  Toast.show(`${Lang.getLang('元宝')} x${ingots}`);
}

/** Five estates, each of which pays more than the last. */
export class Manor extends BasePanel<typeof ManorScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ManorScene;

  protected override onFirst() {
    this.setFull();
    const { manorList, unlockBox } = this.ui;
    // One handler does for all, because the button shows on the next estate alone.
    for (const { clickItem } of manorList) this.press(clickItem, () => this.offer());
    this.press('backBtn', () => this.close());
    this.press('okBtn', () => this.unlock());
    this.press('closeBtn', () => {
      unlockBox.visible = false;
    });
  }

  override onShow() {
    this.ui.unlockBox.visible = false;
    // It earns from the first visit on. That is counted before the page shows it.
    HangUpNotice.AddNotice('M_SECOND', SmallGameLauncher.game, countTimer);
    HangUpNotice.AddNotice('M_SECOND', this.shown, () => this.showLevels());
    this.showLevels();
  }

  private showLevels() {
    const { copperNum, ingotNum, manorList } = this.ui;
    const { g_manorLv, manorTime } = HangUpGameData.run;
    copperNum.text = numberFix(HangUpGameData.Copper);
    ingotNum.text = numberFix(HangUpGameData.Ingot);
    // With g_manorLv 1, estate 0 is plain, 1 is lit and shows the clock, 2 shows its price and the
    // button, and 3 and 4 are locked.
    manorList.forEach(({ ground, light, itemIcon, copperTip, goldTip, tipText, clickItem, lock }, i) => {
      const { copper, ingots } = incomeOf(i);
      copperTip.text = `${Lang.getLang('铜钱')}+${copper}/min`;
      goldTip.text = `${Lang.getLang('元宝')}+${ingots}/min`;
      light.visible = i === g_manorLv;
      tipText.text = i === g_manorLv ? toClockMS(manorTime) : Lang.getLangArg('消耗 {1}', [priceOf(i)]);
      tipText.visible = i === g_manorLv || i === g_manorLv + 1;
      // The paper shrinks when its third line is hidden.
      ground.height = tipText.visible ? 150 : 122;
      clickItem.visible = i === g_manorLv + 1;
      lock.visible = i > g_manorLv + 1;
      itemIcon.tint = i > g_manorLv ? UNCUT : 0xffffff;
    });
  }

  private offer() {
    const { unlockBox, desText, lvIcon } = this.ui;
    // At most 4, since no estate in the list has a button once the last is unlocked. So numerals
    // has an entry for it.
    const next = HangUpGameData.run.g_manorLv + 1;
    if (HangUpGameData.Copper < priceOf(next)) {
      Toast.show('铜钱不足');
      return;
    }
    desText.text = Lang.getLangArg('是否消耗{1}铜钱解锁{2}级封地?', [priceOf(next), numerals[next]]);
    lvIcon.skin = `${FOLDER}/manor/img_item_${next + 1}.png`;
    unlockBox.visible = true;
  }

  private unlock() {
    const { run } = HangUpGameData;
    const price = priceOf(run.g_manorLv + 1);
    this.ui.unlockBox.visible = false;
    // Checked again, as offer() sets no copper aside.
    if (HangUpGameData.Copper < price) {
      Toast.show('铜钱不足');
      return;
    }
    HangUpGameData.Copper -= price;
    // manorTime runs on, so the current round already pays by the new level: with 5 seconds left,
    // reaching level 2 brings 3000 copper after those 5.
    run.g_manorLv++;
    SoundManager.playUISound('levelUp');
    Toast.show('解封成功!');
    this.showLevels();
  }
}
