import { SoundManager } from '../../base/SoundManager';
import { ActionName } from '../../data/ActionName';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { pictureAt } from '../../engine/pictures';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { turnForever } from '../../uikit/motion';
import { rarityOfStars } from '../cells/starTiers';
import { Poser } from './Poser';

/** Who is to be seen. */
interface Shown {
  body: string | number;
  camp: number;
  star: number;
  /** Stands there as a picture of the camp. */
  isPuppet?: boolean;
  /** Stands there like a stone. */
  isAsleep?: boolean;
}

/** Of the place's picture: its size, and the middle of the dais. */
const PLACE = { width: 720, height: 1000, floor: 872 };
/** Grey, green, blue, purple, orange, red. */
const LIGHTS = [0xf2efe4, 0xf2efe4, 0xbdf0a8, 0xa8dcff, 0xd9b2ff, 0xffd98a, 0xffa08a];
/** From the feet to the top of a tall hat or crest, and from the nose to the tail. */
const FIGURES = { heroes: { tall: 370, wide: 200 }, beasts: { tall: 322, wide: 560 } };
const MOST = 1.7;
const SPARKS = 12;
const RISE = 330;
const GROWTH = 10160;
const ARRIVAL = 10181;
const APPEARS = 800;

/** Where heroes of a camp stand. */
export const standPicture = (camp: number) => `stand/camp${camp || 1}.jpg`;

/**
 * A hero on the dais of the own camp, in the light of the own stars: `heroStand({ name: 'stand', width: 720, height: 600 })`,
 * `ui.stand.show(hero)`. A tap lets the hero strike and speak. With a `ground` the place is always the same, also when
 * nobody stands there.
 */
export class HeroStand extends Node {
  private _headroom = 30;
  private _holds: keyof typeof FIGURES = 'heroes';
  private _ground = '';
  /** The last place stays until the picture of the next one has come. */
  private readonly lastPlace = this.add(set(new Image(), { width: PLACE.width, height: PLACE.height }));
  private readonly place = this.add(set(new Image(), { width: PLACE.width, height: PLACE.height }));
  private readonly rays = this.add(set(new Image(), light('rays', 640, 0.55)));
  private readonly glow = this.add(set(new Image(), light('glow', 560, 0.9)));
  private readonly ring = this.add(set(new Image(), { ...light('ring', 420, 0.9), scaleY: 0.26 }));
  private readonly sparks = Array.from({ length: SPARKS }, () => this.add(set(new Image(), light('spark', 26, 0))));
  private readonly figure = this.add(new Poser());
  private readonly puppet = this.add(set(new Image(), { anchorX: 0.5, anchorY: 1, scale: 2, visible: false }));
  /** What moves while it can be seen. */
  private readonly life = {};
  private shown?: Shown;

  constructor() {
    super();
    this.clip = true;
  }

  /** Above the hero, for names and numbers. */
  get headroom() {
    return this._headroom;
  }
  set headroom(value) {
    this._headroom = value;
    this.onResize();
  }

  /** Who stands here: beasts are lower and broader than heroes. */
  get holds() {
    return this._holds;
  }
  set holds(value) {
    this._holds = value;
    this.onResize();
  }

  /** Path of a picture like those of the camps: 720 by 1000, with the middle of the dais at 360, 872. */
  get ground() {
    return this._ground;
  }
  set ground(skin) {
    this._ground = skin;
    this.moveTo(skin);
  }

  /** The same hero goes on with what he does. */
  show(hero: Shown, greeting: string = ActionName.ATTACT1) {
    const { shown } = this;
    this.shown = hero;
    this.on('tap', this, () => this.strike());
    const { body, camp, star, isPuppet = false, isAsleep = false } = hero;
    this.moveTo(this.ground || standPicture(camp));
    for (const one of [this.rays, this.glow, this.ring, ...this.sparks]) one.tint = LIGHTS[rarityOfStars(star)];
    this.puppet.visible = isPuppet;
    this.figure.visible = !isPuppet;
    this.figure.grey = isAsleep;
    this.glow.visible = this.rays.visible = !isAsleep;
    if (isPuppet) this.puppet.skin = `heroSystem/img_kuilei${camp}.png`;
    this.figure.playSpeed = isAsleep ? 0 : 1;
    if (shown?.body === body && this.figure.bodyID) return;
    this.figure.play(isAsleep ? ActionName.IDLE : greeting, isAsleep);
    this.figure.body = body;
    if (this.live) this.speak();
  }

  private moveTo(skin: string) {
    const { place, lastPlace } = this;
    if (skin === place.skin) return;
    if (place.skin && pictureAt(place.skin).ready) lastPlace.skin = place.skin;
    place.skin = skin;
  }

  /** Nobody stands there any more. */
  clear() {
    this.shown = undefined;
    this.off('tap', this);
    this.puppet.visible = this.figure.visible = false;
    SoundManager.stopCvSound();
  }

  /** The hero comes out of the light. */
  arrive() {
    const { figure } = this;
    playMagicOnce(this, figure.x, figure.y, ARRIVAL, { scale: 0.9 * figure.getScale() });
    figure.alpha = 0;
    tween(figure, figure, { alpha: 1 }, APPEARS, { ease: 'cubicIn' });
  }

  /** Light falls on a hero who has grown. */
  celebrate() {
    const { x, y } = this.figure;
    playMagicOnce(this, x, y, GROWTH, { scale: 0.9 * this.figure.getScale() });
  }

  /** Rises to the full height, once. */
  triumph() {
    this.figure.play(ActionName.SHOW, false);
  }

  private strike() {
    if (!this.shown || this.shown.isPuppet || this.shown.isAsleep || this.figure.action === ActionName.ATTACT1) return;
    this.figure.play(ActionName.ATTACT1, false);
    this.speak(true);
  }
  private speak(keepsPlaying = false) {
    if (!this.shown || this.shown.isPuppet || this.shown.isAsleep) return;
    SoundManager.playCvSound(this.figure.bodyID, undefined, undefined, keepsPlaying);
  }

  protected override onEnable() {
    turnForever(this.life, this.rays, 60_000);
    for (const [i, spark] of this.sparks.entries()) this.rise(spark, i);
    this.speak();
  }
  protected override onDisable() {
    end(this.life);
    SoundManager.stopCvSound();
  }

  /** Again and again, each one from another place and at another time. */
  private rise(spark: Image, i: number) {
    const { figure } = this;
    const scale = figure.getScale();
    const ms = 2600 + ((i * 397) % 1400);
    spark.x = figure.x + (((i * 61) % 100) / 50 - 1) * 130 * scale;
    spark.y = figure.y;
    spark.alpha = 0;
    const again = { delay: i * 230, times: Number.POSITIVE_INFINITY };
    tween(this.life, spark, { y: figure.y - RISE * scale }, ms, again);
    tween(this.life, spark, { alpha: 0.9 }, ms / 2, { ...again, back: true });
  }

  protected override onResize() {
    // Each part that is added says that the size may have changed.
    if (!this.puppet) return;
    const { width, height } = this;
    const zoom = width / PLACE.width;
    const x = width / 2;
    const floor = height - (PLACE.height - PLACE.floor) * zoom;
    // On tall screens the hero is larger, too.
    const { tall, wide } = FIGURES[this.holds];
    const scale = Math.min((floor - this.headroom) / tall, width / wide, MOST);
    for (const place of [this.lastPlace, this.place]) set(place, { scale: zoom, y: height - PLACE.height * zoom });
    set(this.rays, { x, y: floor - 170 * scale });
    set(this.glow, { x, y: floor - 150 * scale });
    set(this.ring, { x, y: floor });
    set(this.puppet, { x, y: floor });
    set(this.figure, { x, y: floor });
    this.figure.setScale(scale);
  }
}

/** A light of the kit around its own middle. */
function light(name: 'rays' | 'glow' | 'ring' | 'spark', size: number, alpha: number) {
  return { skin: `common/${name}.png`, width: size, height: size, anchorX: 0.5, anchorY: 0.5, alpha };
}
