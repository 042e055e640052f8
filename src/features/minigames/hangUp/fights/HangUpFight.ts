/*
 * Runs one attempt at a battlefield, from drawing the grid to handing cost and stars to the
 * result. The rules live in `field`: a move or blow changes the `Field` at once, and the figures
 * only follow with tweens. `monsters` mirrors the grid and has to be kept in step with it after
 * every hit. Moves pressed during a walk wait in `orders`, and `isRunning` shuts out all input
 * once the fight is decided or left.
 */
import { SoundManager } from '../../../../base/SoundManager';
import type { Node } from '../../../../engine/Node';
import { after } from '../../../../engine/timers';
import { tween } from '../../../../engine/tweens';
import { BasePanel, Lang, only, set } from '../../../../uikit/panel';
import { HangUpGameData } from '../HangUpGameData';
import { HangUpDirection } from '../HangUpNotice';
import { CELL } from '../sizes';
import { chapters, FOLDER } from '../tables';
import {
  ahead,
  Cell,
  COLUMNS,
  type Direction,
  type Field,
  fieldOf,
  type Hit,
  isCleared,
  monsterAt,
  starsFor,
  step,
  strike,
  targetsOf,
  type Weapon,
  weaponCosts,
  weapons,
} from './field';
import { figureSheets, HangUpMonster, HangUpRole, skillEffect } from './figures';
import { HangUpFightScene } from './HangUpFight.scene';
import { hangUpWipe } from './hangUpWipe';
import { Result } from './Result';

/**
 * Milliseconds for a step, and also for being driven back and for fading away. Tween and timer of
 * a step share it, so the next order starts when he has arrived.
 */
const WALK = 300;
/** So long the words about a field can be read before they rise. */
const READING = 1600;
const GUIDE_RISES = 500;
/**
 * Has to agree with `y` of `guideTop` in the scene, since every start puts the hint back here
 * after it has risen.
 */
const GUIDE_Y = 84;
/**
 * Indexed by `Weapon`, so the order must stay that of `weaponCosts`.
 */
const blows = ['sword', 'spear', 'glaive', 'arrow'] as const;
/** These fields teach a weapon each. */
const LESSONS = 4;

/**
 * In pixels of the board. Cell 10 is column 2 of row 1, so its middle lies at 2.5 and 1.5 cells.
 */
const middleOf = (cell: number) => ({
  x: ((cell % COLUMNS) + 0.5) * CELL,
  y: (Math.floor(cell / COLUMNS) + 0.5) * CELL,
});

/** One battlefield. Walking and turning are free; every blow that hits costs ingots. */
export class HangUpFight extends BasePanel<typeof HangUpFightScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HangUpFightScene;
  override res = [...figureSheets, `${FOLDER}/fight`];
  field!: Field;
  /**
   * Only added up during the fight; the ingots themselves are taken in `finish`.
   */
  playerCost = 0;
  /** Until the last monster has fallen, or the player goes. */
  private isRunning = false;
  private isMove = false;
  /** What was pressed while he still went. Quick fingers lose no step, and strike from where they mean to. */
  private orders: (() => void)[] = [];
  private role = new HangUpRole();
  /** By the cells on which they stand. */
  private readonly monsters = new Map<number, HangUpMonster>();

  protected override onFirst() {
    this.setFull();
    const { Up, Right, Down, Left } = HangUpDirection;
    this.press('upBtn', () => this.roleMove(Up));
    this.press('rightBtn', () => this.roleMove(Right));
    this.press('downBtn', () => this.roleMove(Down));
    this.press('leftBtn', () => this.roleMove(Left));
    for (const weapon of weapons) this.press(this.buttonOf(weapon), () => this.useWeapon(weapon));
    this.press('backBtn', () => this.leave(() => this.close()));
    this.press('refreshBtn', () => this.playAgain());
  }

  override onShow() {
    SoundManager.playBattleMusic();
    this.begin();
  }

  protected override onHide() {
    SoundManager.playLoginMusic();
    this.isRunning = false;
    this.clear();
  }

  /**
   * `begin` reads `Current` only when it runs, so a caller who wants another field must set it
   * before.
   */
  playAgain() {
    this.leave(() => this.begin());
  }

  /** Behind the wipe. A blow that is still under way ends nothing any more. */
  leave(next: () => void) {
    this.isRunning = false;
    this.role.look(this.field.dir);
    hangUpWipe(next);
  }

  /**
   * Chapters count from 1, their rows from 0.
   */
  private get chapter() {
    return chapters.rows[HangUpGameData.Current - 1];
  }

  private buttonOf(weapon: Weapon) {
    const { wBtn1, wBtn2, wBtn3, wBtn4 } = this.ui;
    return [wBtn1, wBtn2, wBtn3, wBtn4][weapon];
  }

  /**
   * The order matters: old figures go first, `showAim` needs the new grid, and `showGuide` needs
   * the monsters already entered in the map.
   */
  private begin() {
    const { level, prices, cells, figures } = this.ui;
    const { Current } = HangUpGameData;
    const { grid, star1, star2, star3 } = this.chapter;
    this.clear();
    // The table holds the codes as text: "0,1,12" gives a free cell, a block and a monster with
    // two hits. `fieldOf` copies them, so a fight never changes its source.
    this.field = fieldOf(grid.split(',').map(Number));
    this.playerCost = 0;
    this.isRunning = true;
    this.isMove = false;
    this.orders = [];
    level.text = Lang.getLangArg('第{1}关', [Current]);
    // Cheapest limit first, to match the boxes with three, two and one star.
    [star3, star2, star1].forEach((price, i) => {
      prices[i].price.text = `≤${price}`;
    });
    this.field.grid.forEach((code, cell) => {
      cells[cell].skin = `${FOLDER}/fight/img_${code === Cell.BLOCK ? 'block' : 'normal'}.png`;
      const hits = monsterAt(this.field.grid, cell);
      if (!hits) return;
      const monster = figures.add(new HangUpMonster());
      monster.show(hits);
      this.monsters.set(cell, monster);
      this.place(monster, cell);
    });
    this.role = figures.add(new HangUpRole());
    this.place(this.role, this.field.role);
    this.role.look(this.field.dir);
    this.showCost();
    this.showAim();
    this.showGuide(Current);
  }

  private clear() {
    const { figures } = this.ui;
    // Walks a copy, because destroying a figure may shorten the list of children. Effects and
    // fading monsters hang here too and go with the rest.
    for (const node of [...figures.children]) node.destroy();
    this.monsters.clear();
  }

  /** Whoever stands further down is nearer. */
  private place(figure: Node, cell: number, ms = 0) {
    figure.zOrder = Math.floor(cell / COLUMNS);
    if (ms) tween<Node>(this.shown, figure, middleOf(cell), ms);
    else set<Node>(figure, middleOf(cell));
  }

  private showCost() {
    const { cost, prices } = this.ui;
    const stars = starsFor(this.playerCost, this.chapter);
    cost.text = this.playerCost;
    prices.forEach((price, i) => {
      // With two stars left, only the box for three is dimmed, as 3 > 2; the other two stay
      // bright.
      price.alpha = 3 - i > stars ? 0.35 : 1;
    });
  }

  /** Where he looks, and which weapons would hit somebody there. */
  private showAim() {
    const { aim } = this.ui;
    const { grid, role, dir } = this.field;
    const front = ahead(role, dir);
    aim.visible = front >= 0;
    // The picture points up, so this relies on directions being numbered clockwise in quarter
    // turns from `Up` as 0.
    if (front >= 0) set<Node>(aim, { ...middleOf(front), rotation: 90 * dir });
    for (const weapon of weapons) {
      // Dimming is only a hint. The button still answers, and a blow at nobody costs nothing.
      const isOfUse = targetsOf(weapon, role, dir).some((cell) => monsterAt(grid, cell));
      this.buttonOf(weapon).alpha = isOfUse ? 1 : 0.5;
    }
  }

  private showGuide(chapter: number) {
    const { spending, guideTop, guide4, guideDlg, guide3, mapList } = this.ui;
    const { guide } = this.chapter;
    guideTop.visible = !!guide;
    spending.visible = !guide;
    guide4.text = guide;
    set<Node>(guideTop, { y: GUIDE_Y, alpha: 1 });
    after(this.shown, 'guide', READING, () => this.hideGuide());
    guideDlg.visible = chapter <= LESSONS;
    if (!guideDlg.visible) return;
    // A map keeps the order of entry, so this is the monster with the lowest cell number. A field
    // that teaches must therefore hold at least one.
    const [first] = this.monsters.keys();
    const { x, y } = middleOf(first);
    set<Node>(guideDlg, { x: mapList.x + x, y: mapList.y + y - 80 });
    guide3.skin = `${FOLDER}/fight/img_weapon_${chapter}.png`;
  }

  /** It makes room for the prices. Whoever begins has read it. */
  private hideGuide() {
    const { spending, guideTop } = this.ui;
    // Visible prices mean that the hint has already gone or that there was none, so the timer and
    // later presses change nothing.
    if (spending.visible) return;
    spending.visible = true;
    const done = () => {
      guideTop.visible = false;
    };
    tween<Node>(this.shown, guideTop, { y: GUIDE_Y - 100, alpha: 0 }, GUIDE_RISES, { done });
  }

  roleMove(dir: Direction) {
    this.hideGuide();
    this.ui.guideDlg.visible = false;
    if (this.isMove) this.orders.push(() => this.go(dir));
    else this.go(dir);
  }

  /**
   * A blow waits only behind waiting moves. During a single step it falls at once, already from
   * the new cell, since `step` moves the hero in the field before the tween starts.
   */
  useWeapon(weapon: Weapon) {
    this.hideGuide();
    if (this.orders.length) this.orders.push(() => this.hit(weapon));
    else this.hit(weapon);
  }

  private go(dir: Direction) {
    if (!this.isRunning) return;
    const isGoing = step(this.field, dir);
    // Looks and aim change even if he can't go, because `step` has set the direction all the same.
    this.role.look(dir);
    this.showAim();
    if (!isGoing) return;
    this.isMove = true;
    this.place(this.role, this.field.role, WALK);
    after(this.shown, 'step', WALK, () => {
      this.isMove = false;
      // Turns and blows take no walking time, so they are worked off in one go. A real step sets
      // `isMove` again and leaves the rest to its own timer.
      while (!this.isMove && this.orders.length) this.orders.shift()!();
    });
  }

  private hit(weapon: Weapon) {
    if (!this.isRunning) return;
    const hits = strike(this.field, weapon);
    if (!hits.length) return;
    this.playerCost += weaponCosts[weapon];
    this.isRunning = !isCleared(this.field);
    // Kept for the callback, because `leave` also clears `isRunning`, and that must not count as a
    // victory.
    const isLast = !this.isRunning;
    SoundManager.playSound(`miniGame/blow_${blows[weapon]}`, 0.6);
    // In the order of the blow: the spear can hit a monster in the first cell and again in the
    // second, where the map finds it only after the first hit was carried out.
    for (const hit of hits) this.drive(hit);
    this.flash(targetsOf(weapon, this.field.role, this.field.dir));
    this.showCost();
    this.showAim();
    this.role.strike(this.field.dir, () => {
      if (isLast) this.finish();
    });
  }

  private drive({ from, to, left }: Hit) {
    const monster = this.monsters.get(from)!;
    // Before the new entry, as `to` equals `from` for whoever has no room behind him.
    this.monsters.delete(from);
    if (left) {
      this.monsters.set(to, monster);
      monster.show(left);
      if (to !== from) this.place(monster, to, WALK);
      return;
    }
    skillEffect(this.ui.figures, monster.x, monster.y);
    tween<Node>(this.shown, monster, { alpha: 0 }, WALK, { done: () => monster.destroy() });
  }

  private flash(cells: readonly number[]) {
    this.ui.struck.forEach((light, i) => {
      const cell = cells[i];
      if (cell === undefined) return;
      set<Node>(light, { x: (cell % COLUMNS) * CELL, y: Math.floor(cell / COLUMNS) * CELL, alpha: 1 });
      tween<Node>(this.shown, light, { alpha: 0 }, 420);
    });
  }

  private finish() {
    const stars = starsFor(this.playerCost, this.chapter);
    // An attempt too dear for even one star costs nothing, yet it is still reported to
    // `finishChapter`.
    if (stars) HangUpGameData.Ingot -= this.playerCost;
    HangUpGameData.finishChapter(HangUpGameData.Current, stars);
    Result.instance.show(stars, this.playerCost);
  }
}
