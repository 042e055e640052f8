import { ActionName } from '../../../data/ActionName';
import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import type { Point } from '../../../engine/Place';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import { DogfaceControl } from './DogfaceControl';
import { FOLDER } from './files';
import { HeroControl } from './HeroControl';
import { qualityColours } from './rules/heroes';
import { type Hero, POOL, REACH, type Siege, take } from './rules/siege';
import { towerDefenceEmitter, towerDefenceSound } from './TowerDefenceGame';
import type { TowerDefencePanel } from './TowerDefencePanel';

/** Where a hero's feet are in his place of the pool. */
const SLOT = { x: 54, y: 106 };
/** How wide the picture of a blow's light is. */
const WAVE = 220;

/** A level as it is seen: everybody on the map, and who waits below. */
export class LevelControl {
  private readonly heroes = new Map<Hero, HeroControl>();
  private readonly foes: DogfaceControl[] = [];
  /** Light of blows and copper of the beaten, to be used again. */
  private readonly waves: Image[] = [];
  private readonly coins: Image[] = [];
  private arrived = 0;

  constructor(
    private readonly ui: TowerDefencePanel['ui'],
    readonly siege: Siege,
  ) {
    towerDefenceEmitter.on('DogfaceDeath', this, ({ x, y }) => this.pay(x, y));
    // The pool moves with the edge of the screen.
    stage.told.on('resize', this, () => this.settle());
  }

  /** Everybody to where he is by now. */
  follow() {
    const { siege, foes } = this;
    for (let i = Math.max(0, siege.foes.length - siege.arrived + this.arrived); i < siege.foes.length; i++) {
      const free = foes.find(({ visible }) => !visible) ?? this.ui.box_objs.add(new DogfaceControl());
      if (!foes.includes(free)) foes.push(free);
      free.begin(siege.foes[i], siege.arrived + i);
    }
    this.arrived = siege.arrived;
    for (let i = 0; i < foes.length; i++) foes[i].follow();
    for (let i = 0; i < siege.places.length; i++) this.followHero(siege.places[i], i);
  }

  /** On the map: the pool hangs at the lower edge of the screen, wherever that is. */
  placeOf(place: number): Point {
    const { box_map, item } = this.ui;
    if (place >= POOL) return this.siege.field.points[place - POOL];
    const { x, y } = item[place].toStage(SLOT.x, SLOT.y);
    return box_map.fromStage(x, y);
  }

  /** The hero under a finger. */
  heroAt(x: number, y: number) {
    return [...this.heroes.values()].find((hero) => {
      const point = hero.fromStage(x, y);
      return hero.covers(point.x, point.y);
    });
  }

  lift(hero: HeroControl) {
    take(this.siege, hero.hero);
    hero.rest();
    this.ui.box_hands.add(hero);
  }

  /** All to their places, as they are after one has moved. */
  settle() {
    this.siege.places.forEach((hero, i) => {
      const control = hero && this.heroes.get(hero);
      if (!control || hero === this.siege.held) return;
      const layer = i < POOL ? this.ui.box_hands : this.ui.box_objs;
      if (control.parent !== layer) layer.add(control);
      const { x, y } = this.placeOf(i);
      set<Node>(control, { x, y });
      // In front of those who walk past behind him.
      control.zOrder = Math.round(y / 8);
    });
  }

  cheer() {
    for (const hero of this.heroes.values()) hero.rest(ActionName.SHOW);
  }

  end() {
    end(this);
    for (const hero of this.heroes.values()) hero.destroy();
    for (const node of [...this.foes, ...this.waves, ...this.coins]) node.destroy();
  }

  private followHero(hero: Hero | undefined, place: number) {
    if (!hero) return;
    let control = this.heroes.get(hero);
    if (!control) {
      control = new HeroControl(hero);
      this.heroes.set(hero, control);
      this.settle();
    }
    control.follow();
    if (place >= POOL && hero.landing === 1) this.strike(hero, control);
  }

  /** Light runs over the ground as far as the blow reaches. */
  private strike({ row }: Hero, { x, y }: Node) {
    towerDefenceSound.play('attack2');
    const wave = this.free(this.waves, 'common/ring.png');
    set<Node>(wave, { x, y, scale: 0.3, alpha: 0.55, zOrder: -1 });
    wave.tint = Number.parseInt(qualityColours[row.quality].slice(1), 16);
    const done = () => set<Node>(wave, { visible: false });
    tween<Node>(this, wave, { scale: (2 * REACH) / WAVE, alpha: 0 }, 300, { ease: 'quadOut', done });
  }

  private pay(x: number, y: number) {
    const coin = this.free(this.coins, `${FOLDER}/copper.png`);
    set<Node>(coin, { x, y: y - 40, scale: 0.7, alpha: 1, zOrder: 999 });
    const done = () => set<Node>(coin, { visible: false });
    tween<Node>(this, coin, { y: y - 110, alpha: 0 }, 700, { ease: 'quadOut', done });
  }

  private free(images: Image[], skin: string) {
    let image = images.find(({ visible }) => !visible);
    if (!image) {
      image = this.ui.box_objs.add(set(new Image(), { skin, anchorX: 0.5, anchorY: 0.5 }));
      images.push(image);
    }
    image.visible = true;
    return image;
  }
}
