import { GridPreset } from '../../data/GridPreset';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { after } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';
import { CELL_SIZE } from '../../gamekit/cells/cellRules';
import { Grid } from '../../gamekit/cells/Grid';
import type { GridData } from '../../gamekit/cells/GridData';
import { GridDataFactory } from '../../gamekit/cells/GridDataFactory';
import type { HeroBriefInfo, ItemInfo } from '../../net/records';
import { inLight } from '../../uikit/figures/inLight';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic, playMagicOnce } from '../../uikit/figures/playMagic';
import { ink } from '../../uikit/kit/colours';
import { type Light, lightOf } from './drawRules';

const WIDTH = 122;
const HEIGHT = 152;
/** The cell lies inside the card's edge, and leaves room for names of two lines. */
const EDGE = 6;
const CELL = 0.94;
export const cardFiles = ['back', 1, 2, 3, 4, 5, 6, 7].map((side) => `draws/card_${side}.png`);

const TO_EDGE = 150;
const TO_FRONT = 200;
const BURST = 10193;
const GREAT_BURST = 10190;
const GLOW = 10191;
const FIRE = 10194;

/** A card with something drawn on it. It lies face down until it is turned over. */
export class DrawCard extends Node {
  private readonly ground = this.add(new Image());
  private readonly front = this.add(new Node());
  private readonly cell = this.front.add(new Grid());
  private readonly caption = this.front.add(new Label());
  private colour = 0;
  private light: Light = { glows: false, bursts: false, burns: false };
  private glow?: MagicEffect;

  /** `lights` is where its light shines: behind all cards. */
  constructor(private readonly lights: Node) {
    super();
    set<DrawCard>(this, { width: WIDTH, height: HEIGHT, anchorX: 0.5, anchorY: 0.5, through: true });
    set(this.cell, { x: (WIDTH - CELL * CELL_SIZE) / 2, y: EDGE, scale: CELL });
    set(this.caption, { x: 9, y: HEIGHT - 42, width: WIDTH - 18, height: 36, wrap: true, leading: 0 });
    set(this.caption, { align: 'center', valign: 'middle', fontSize: 17, color: ink });
  }

  /** Puts it face down in the place of a cell. */
  lay(thing: ItemInfo | HeroBriefInfo, { x, y }: { x: number; y: number }, type = GridPreset.ITEM1) {
    const data: GridData = GridDataFactory.getGridData(thing);
    this.colour = data.getColor();
    this.light = lightOf(data);
    set<DrawCard>(this, { x: x - EDGE + WIDTH / 2, y: y - EDGE + HEIGHT / 2, scale: 1 });
    this.cell.setType(type);
    this.cell.setItemData(thing);
    this.caption.text = ('abbreviation' in thing && thing.abbreviation) || thing.name;
    this.show(false);
  }

  /** The rarity that colours its light. */
  static colourOf = (thing?: ItemInfo | HeroBriefInfo) =>
    thing ? (GridDataFactory.getGridData(thing) as GridData).getColor() : 0;

  /** Comes from there into its place. */
  flyFrom(from: { x: number; y: number }, ms: number) {
    const place = { x: this.x, y: this.y };
    set<DrawCard>(this, from);
    tween(this, this, place, ms, { ease: 'quadOut' });
  }

  turn(opened: () => void) {
    tween<Node>(this, this, { scaleX: 0, scaleY: 1.15 }, TO_EDGE, {
      ease: 'quadIn',
      done: () => {
        this.show(true);
        playMagicOnce(this, WIDTH / 2, HEIGHT / 2, inLight(BURST, this.colour));
        tween<Node>(this, this, { scaleX: 1, scaleY: 1 }, TO_FRONT, { ease: 'backOut', done: opened });
        if (!this.light.bursts) this.shine();
      },
    });
    if (!this.light.bursts) return;
    after(this, 'shine', TO_EDGE + TO_FRONT, () => {
      playMagicOnce(this, WIDTH / 2, HEIGHT / 2, inLight(GREAT_BURST, this.colour));
      this.shine();
    });
  }

  /** At once, whatever it was doing. */
  open() {
    end(this);
    stopTweens(this);
    this.scale = 1;
    this.show(true);
    this.shine();
  }

  clear() {
    end(this);
    stopTweens(this);
    this.glow?.dispose();
    this.glow = undefined;
    this.cell.clearMagicList();
    this.remove();
  }

  private show(isOpen: boolean) {
    this.ground.skin = cardFiles[isOpen ? Math.max(1, this.colour) : 0];
    this.front.visible = isOpen;
  }

  private shine() {
    const { glows, burns } = this.light;
    if (glows && !this.glow) {
      this.glow = playMagic(this.lights, this.x, this.y, inLight(GLOW, this.colour), { loop: true, scale: 1.15 });
    }
    if (burns && !this.cell.getMagic(FIRE)) this.cell.playMagic(FIRE);
  }
}
