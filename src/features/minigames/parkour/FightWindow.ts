import { SoundManager } from '../../../base/SoundManager';
import { clock } from '../../../engine/clock';
import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { after, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BEYOND } from '../../../uikit/kit/room';
import { Global, set } from '../../../uikit/panel';
import { eachStep } from '../eachStep';
import { FightBuffItem } from './FightBuffItem';
import { FightMonsterItem } from './FightMonsterItem';
import type { ParkourControls, World } from './pages';
import { ARROW, Buff, HERO, ROAD_SPEED, type Run, setOut, step } from './run';

/** The road comes back after so many pixels. */
const ROAD = 1280;
/** So long the player sees how it has ended before he is told. */
const LINGER = 700;
const SHOT_PAUSE = 130;
/** Steps from one foot to the other. */
const STRIDE = 8;
const GROWTH = 10160;
const gains = ['力道更猛', '射得更快', '射得更远', '箭更多了'];

/** `FightTopTimeText` counts minutes and seconds. */
const timeOf = (steps: number) => {
  const seconds = Math.floor(steps / 60);
  return `${Math.floor(seconds / 60)}:${seconds % 60}`;
};

/** One run up the road. */
export class FightWindow {
  run: Run = setOut(0, Global.SIGHT_HEIGHT);
  private readonly monsters: FightMonsterItem[] = [];
  private readonly finds: FightBuffItem[] = [];
  private readonly arrows: Image[] = [];
  /** Pieces, volleys and powers that are shown by now. */
  private pieces = 0;
  private volleys = 0;
  private lastShot = 0;
  private powers = [0, 0, 0, 0];

  constructor(
    private readonly ui: ParkourControls,
    private readonly world: World,
    private readonly ended: (run: Run) => void,
  ) {
    ui.FightWindow.on('press', this.ui, ({ x }) => {
      if (this.run.isWon === undefined) this.run.lane = x < Global.STAGE_WIGTH / 2 ? 0 : 1;
    });
  }

  show(chapter: number) {
    const { FightWindow: page, FightMap, FightHeroItem, FightBackButton, FightRange, txtGain, txtHow } = this.ui;
    this.run = setOut(chapter, Global.SIGHT_HEIGHT, this.run.lane);
    this.pieces = this.volleys = 0;
    this.powers = levelsOf(this.run);
    this.showPowers();
    FightMap.height = Global.SIGHT_HEIGHT + ROAD + 2 * BEYOND;
    set<Node>(FightHeroItem, { y: HERO.y, alpha: 1, rotation: 0 });
    txtGain.alpha = 0;
    // The first monsters are still on their way.
    txtHow.alpha = chapter ? 0 : 1;
    tween<Node>(this, txtHow, { alpha: 0 }, 500, { delay: 2600 });
    FightRange.y = this.run.power.curBulletHeight;
    page.visible = FightBackButton.visible = true;
    this.follow();
    eachStep(this, 'fight', () => this.onUpdate());
  }

  close() {
    end(this);
    for (const item of [...this.monsters, ...this.finds]) item.recover();
    this.ui.FightWindow.visible = false;
  }

  private onUpdate() {
    const { run } = this;
    step(run);
    this.follow();
    if (run.isWon !== undefined) this.finish(run.isWon);
  }

  /** Everything to where it is by now. */
  private follow() {
    const { run, monsters, finds } = this;
    const { FightMap, FightTopTimeText, FightFinish } = this.ui;
    const lowest = run.height + BEYOND;
    FightMap.y = ((run.step * ROAD_SPEED) % ROAD) - ROAD - BEYOND;
    if (run.step % 60 === 0) FightTopTimeText.text = timeOf(run.step);
    FightFinish.visible = !!run.finish;
    if (run.finish) FightFinish.y = run.finish.y;
    if (run.pieces !== this.pieces) this.showNew();
    for (let i = 0; i < monsters.length; i++) monsters[i].follow(lowest);
    for (let i = 0; i < finds.length; i++) finds[i].follow(lowest);
    this.showHero();
    this.showArrows();
    const powers = levelsOf(run);
    const gained = powers.findIndex((level, kind) => level !== this.powers[kind]);
    if (gained < 0) return;
    this.powers = powers;
    this.showPowers();
    this.showGain(gained as Buff);
  }

  private showNew() {
    const { run, monsters, finds, world, pieces } = this;
    const { FightEnemyContent: place } = this.ui;
    for (const monster of run.monsters) {
      if (monster.order >= pieces) freeOf(monsters, () => place.add(new FightMonsterItem(world))).begin(monster);
    }
    for (const find of run.finds) {
      if (find.order >= pieces) freeOf(finds, () => place.add(new FightBuffItem(world))).begin(find);
    }
    this.pieces = run.pieces;
  }

  private showHero() {
    const { hero, step: now } = this.run;
    const { FightHeroItem, imgHero } = this.ui;
    const foot = Math.floor(now / STRIDE) % 2;
    FightHeroItem.x = hero.x;
    imgHero.skin = `MiniGame/${this.world}/Role_${foot + 1}.png`;
    imgHero.y = -34 - 5 * Math.abs(Math.sin((now / STRIDE) * Math.PI));
  }

  private showArrows() {
    const { arrows, run } = this;
    for (let i = arrows.length; i < run.arrows.length; i++) {
      const arrow = set(new Image(), { skin: `MiniGame/${this.world}/Role_Attack.png`, pivotX: ARROW.width / 2 });
      arrows.push(this.ui.FightBulletContent.add(arrow));
    }
    // Whoever shoots harder is seen to.
    const size = Math.min(1.8, 0.9 + 0.1 * run.power.curBulletAttack);
    for (let i = 0; i < arrows.length; i++) {
      arrows[i].visible = i < run.arrows.length;
      if (i >= run.arrows.length) continue;
      arrows[i].x = run.arrows[i].x + ARROW.width / 2;
      arrows[i].y = run.arrows[i].y;
      arrows[i].scale = size;
    }
    if (run.volleys === this.volleys || clock.time - this.lastShot < SHOT_PAUSE) return;
    this.volleys = run.volleys;
    this.lastShot = clock.time;
    SoundManager.playSound('miniGame/arrow', 0.16);
  }

  private showPowers() {
    this.ui.power.forEach(({ txtPower }, kind) => {
      txtPower.text = String(this.powers[kind]);
    });
  }

  private showGain(kind: Buff) {
    const { txtGain, shine, FightRange, power } = this.ui;
    const { hero, power: now } = this.run;
    SoundManager.playUISound('get');
    playMagicOnce(shine, 0, 0, GROWTH, { scale: 0.5 });
    txtGain.text = gains[kind];
    set<Node>(txtGain, { x: hero.x + hero.width / 2 - 150, y: HERO.y - 90, alpha: 1 });
    tween<Node>(this, txtGain, { y: HERO.y - 170 }, 900, { ease: 'quadOut' });
    tween<Node>(this, txtGain, { alpha: 0 }, 300, { delay: 700 });
    power[kind].txtPower.scale = 1.5;
    tween<Node>(this, power[kind].txtPower, { scale: 1 }, 400, { ease: 'quadOut' });
    if (kind === Buff.RANGE) tween<Node>(this, FightRange, { y: now.curBulletHeight }, 400, { ease: 'quadOut' });
  }

  private finish(isWon: boolean) {
    const { FightHeroItem, FightBackButton } = this.ui;
    stop(this, 'fight');
    FightBackButton.visible = false;
    if (isWon) tween<Node>(this, FightHeroItem, { y: HERO.y - 300, alpha: 0 }, LINGER, { ease: 'quadIn' });
    else tween<Node>(this, FightHeroItem, { y: HERO.y + 90, rotation: 80, alpha: 0.6 }, 300, { ease: 'quadOut' });
    after(this, 'result', LINGER, () => this.ended(this.run));
  }
}

/** By kind of find, each from 1 on. */
const levelsOf = ({ power }: Run) => [
  power.curBulletAttack,
  power.curBulletSpeed - 1,
  7 - power.curBulletHeight / 100,
  power.curBulletWidth,
];

/** One that shows nothing now, or a new one. */
function freeOf<T extends { isFree: boolean }>(items: T[], make: () => T) {
  const free = items.find(({ isFree }) => isFree) ?? make();
  if (!items.includes(free)) items.push(free);
  return free;
}
