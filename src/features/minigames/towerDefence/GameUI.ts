/*
 * Runs one level at a time, from loading its land to telling how it ended. Once the land is there,
 * a siege is made from the rules, and each step moves the siege first and then lets figures, news,
 * lessons and numbers follow it. Touches go to the hand, which works on the same siege. What lasts
 * as long as the level belongs to one owner, so closing ends it together, and loading closes
 * whatever was there before.
 */
import { loader } from '../../../engine/loader';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { after, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { Lang, set } from '../../../uikit/panel';
import { spinIn } from '../../../uikit/Spinner';
import { eachStep } from '../eachStep';
import { bodyFiles, mapFile } from './files';
import { HeroHand } from './HeroHand';
import { Lessons } from './Lessons';
import { LevelControl } from './LevelControl';
import { showLand } from './land';
import { TowerDefenceHeroTable } from './rules/heroes';
import { TowerDefenceLevelTable } from './rules/levels';
import { TowerDefenceStore } from './rules/progress';
import { besiege, PRICE, type Recruited, recruit, type Siege, step } from './rules/siege';
import { towerDefenceEmitter, towerDefenceSound } from './TowerDefenceGame';
import type { TowerDefencePanel } from './TowerDefencePanel';
import { WAVES, WaveNews } from './WaveNews';

/** The edge of what is said in passing, which no stone lies under: above the pool, or above a lesson there. */
const TIP = { pool: 208, lesson: 282, time: 900, fades: 400 };
/** So long into a level nothing else is loaded any more. */
const CALM = 20_000;
const tips: Record<Recruited, string> = {
  recruited: '武将招募成功',
  raised: '武将升级成功',
  tooPoor: '铜币不足',
  nobody: '没有可招募或升级的武将了',
};

/** The page on which a level is fought. */
export class GameUI {
  /**
   * Undefined until the land has come and again after closing; recruiting does nothing then.
   */
  siege?: Siege;
  levelControl?: LevelControl;
  private hand?: HeroHand;
  private readonly news: WaveNews;
  private readonly lessons: Lessons;
  /** Ends the wait for the level that is wanted now. */
  private stopWaiting?: () => void;
  /** Owns what ends with the level. */
  private readonly turns = {};
  /** As they are shown. */
  private copper = -1;
  private hp = -1;

  constructor(private readonly ui: TowerDefencePanel['ui']) {
    this.news = new WaveNews(ui);
    this.lessons = new Lessons(ui);
    towerDefenceEmitter.on('ShowGameUI', this, () => this.LoadLevel());
    towerDefenceEmitter.on('HideGameUI', this, () => this.close());
    towerDefenceEmitter.on('DogfaceAttack', this, () => this.shake());
    ui.btn_recruit.on('tap', this, () => this.Recruit());
    for (const [box, opens, closes] of [
      [ui.box_info, ui.btn_info, ui.btn_info_close],
      [ui.box_buff, ui.btn_buff, ui.btn_buff_close],
    ] as const) {
      // An open box also halts the siege, as the steps look at its visibility.
      opens.on('tap', this, () => set<Node>(box, { visible: true }));
      closes.on('tap', this, () => set<Node>(box, { visible: false }));
    }
    ui.GameUI.on('press', this, ({ x, y }) => this.hand?.take(x, y));
    ui.GameUI.on('drag', this, ({ x, y }) => this.hand?.move(x, y));
    ui.GameUI.on('release', this, () => this.hand?.release());
  }

  /** The player's level from its beginning, as soon as its land is there. */
  LoadLevel() {
    this.close();
    const number = TowerDefenceStore.CurLevelVal.value;
    const stopWaiting = spinIn(this.ui.box_hands);
    // Kept before loading starts, for it also marks this request: if LoadLevel runs again, the
    // earlier answer finds another function here and begins nothing.
    this.stopWaiting = stopWaiting;
    towerDefenceSound.play('bgm2');
    this.ui.level_box.forEach((box, i) => {
      // The level before, this one and the next: level 5 gives 4, 5, 6, and level 1 gives a blank,
      // 1, 2, because 0 falls through to the space.
      box.number.rawText = number + i - 1 || ' ';
    });
    this.ui.text_boci.text = Lang.getLangArg(WAVES, [0, 0]);
    loader.load(mapFile(TowerDefenceLevelTable[number - 1].map), {
      patience: 'always',
      done: () => {
        // Another one may be wanted by now.
        if (this.stopWaiting === stopWaiting) this.begin(number);
      },
    });
  }

  Recruit() {
    const { siege } = this;
    if (!siege || siege.isWon !== undefined) return;
    const result = recruit(siege);
    this.say(tips[result]);
    if (result !== 'recruited' && result !== 'raised') return;
    // Set before following, so that the lessons pass from recruiting to dragging at once.
    TowerDefenceStore.Guide_1.value = 1;
    towerDefenceSound.play('upgrade');
    this.follow(siege);
  }

  private say(words: string) {
    const { tip, txtTip, guide } = this.ui;
    txtTip.text = words;
    // The pool is 194 high, so 208 clears it by 14; a lesson reaches from 208 to 274, so 282
    // clears that by 8.
    set<Node>(tip, { visible: true, alpha: 1, bottom: guide.visible ? TIP.lesson : TIP.pool });
    tween<Node>(this.turns, tip, { alpha: 0 }, TIP.fades, { delay: TIP.time });
  }

  private begin(number: number) {
    const { ui } = this;
    this.stopWaiting?.();
    const level = TowerDefenceLevelTable[number - 1];
    // Copper comes from the store, where showCopper keeps it, so what is left of one level goes
    // into the next.
    const siege = besiege(level, TowerDefenceStore.MoneyVal.value, !TowerDefenceStore.Guide_2.value);
    this.siege = siege;
    this.levelControl = new LevelControl(ui, siege);
    this.hand = new HeroHand(ui, this.levelControl);
    showLand(this.turns, ui, level.map, siege.field.land);
    // The last spot of the first road, where the city's sign with its lives is put; the field
    // needs at least one road with a spot.
    const gate = siege.field.roads[0].spots.at(-1)!;
    set<Node>(ui.defence, { ...gate, y: gate.y + 4, visible: true });
    // Whoever may be recruited is there when he is called.
    const likely = TowerDefenceHeroTable.filter(({ quality }) => level.probability[quality]);
    loader.load(likely.flatMap(bodyFiles), { priority: 4 });
    // The next land comes meanwhile, and out of nobody's way.
    const next = TowerDefenceLevelTable.at(number);
    if (next) after(this.turns, 'next', CALM, () => loader.load(mapFile(next.map), { priority: 4 }));
    this.follow(siege);
    eachStep(this.turns, 'level', () => {
      // Nothing moves while the player reads: neither the rules nor the figures take a step.
      if (ui.box_info.visible || ui.box_buff.visible) return;
      step(siege);
      this.follow(siege);
      if (siege.isWon !== undefined) this.finish(siege.isWon);
    });
  }

  /** Everything as it is by now. */
  private follow(siege: Siege) {
    const { ui, lessons } = this;
    this.levelControl?.follow();
    this.news.follow(siege);
    lessons.follow(siege);
    if (siege.hp !== this.hp) {
      this.hp = siege.hp;
      ui.playerHP.rawText = siege.hp;
    }
    if (siege.copper !== this.copper) this.showCopper(siege.copper);
  }

  private showCopper(copper: number) {
    const { moneyVal, hong_dian, hong_dian_val } = this.ui;
    // How many times he could pay by now: were the price 15, 47 copper would show 3, and 14 would
    // hide the dot.
    const count = Math.floor(copper / PRICE);
    this.copper = copper;
    TowerDefenceStore.MoneyVal.value = copper;
    moneyVal.rawText = copper;
    hong_dian.visible = count > 0;
    hong_dian_val.rawText = count;
  }

  private finish(isWon: boolean) {
    // Stopped first, so that the end is told once; the other turns, such as a fading tip, run on
    // until the level is closed.
    stop(this.turns, 'level');
    this.hand?.release();
    this.lessons.end();
    if (isWon) this.levelControl?.cheer();
    towerDefenceEmitter.emit('ShowGameOverUI', isWon);
  }

  /** Heroes and enemies go with their level. */
  private close() {
    const { ui } = this;
    end(this.turns);
    // Before the figures are destroyed, since letting go puts the heroes back in their places.
    this.hand?.release();
    this.levelControl?.end();
    this.stopWaiting?.();
    this.stopWaiting = this.siege = this.hand = this.levelControl = undefined;
    // Makes the first follow of the next level write both numbers, even if they are the same as
    // the last ones shown.
    this.copper = this.hp = -1;
    this.lessons.end();
    this.news.end();
    for (const node of [ui.box_info, ui.box_buff, ui.defence, ui.tip]) node.visible = false;
  }

  /** Somebody has come through. */
  private shake() {
    const { defence } = this.ui;
    towerDefenceSound.play('thud');
    defence.scale = 1.5;
    tween<Node>(this.turns, defence, { scale: 1 }, 400, { ease: 'backOut' });
  }
}
