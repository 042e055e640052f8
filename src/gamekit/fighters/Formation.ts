import { ActionName } from '../../data/ActionName';
import { letDrag } from '../../engine/controls/gestures';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import type { Point } from '../../engine/Place';
import { Label } from '../../engine/text/Label';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Global, set } from '../../uikit/panel';
import { BattleRole } from './BattleRole';
import { petPlace, places as sixPlaces } from './places';

const SIZE = 0.5;
/** From one hero to the next. */
const PAUSE = 200;
/** Who is dropped so near to a place means that one. */
const NEAR = 50;
const SLIDE = 120;
const ABOVE_ALL = 9999;
/** The places that change theirs in the lesson. */
export const LESSON = [0, 2] as const;
/** On the ground: the player's places, and the others'. */
export const placePictures = ['place', 'place_other'].map((name) => `lineup/${name}.png`);

/** What a finger means by a figure. */
const reach = { x: -70, y: -220, width: 120, height: 220 };

/** One side of the field before a fight: its places, whoever stands there, and the beast behind them. */
export class Formation extends Node {
  /** A touch on somebody, by place from 0. */
  tapped?: (place: number) => void;
  petTapped?: () => void;
  /** Somebody was drawn to another place. */
  swapped?: (from: number, to: number) => void;
  /** While the player learns how to draw somebody: whoever is drawn, it ends in the same way. */
  taught?: () => void;
  private readonly grounds: readonly Ground[];
  private readonly roles: (BattleRole | undefined)[] = [];
  private pet?: BattleRole;

  /** The player's side looks to the right, the other one is mirrored. */
  constructor(
    private readonly side: 1 | -1,
    private readonly places: readonly Point[] = sixPlaces,
    private readonly beastPlace: Point = petPlace,
  ) {
    super();
    this.through = true;
    this.grounds = places.map((_, i) => this.add(set(new Ground(i + 1, side), this.placeOf(i))));
  }

  /** Bodies by place. They come one after another, unless they are to be there at once. */
  show(bodies: readonly (string | undefined)[], isAtOnce = false): number {
    let count = 0;
    this.places.forEach((_, i) => {
      const body = bodies[i];
      this.put(i, body, isAtOnce ? 0 : PAUSE * (count + 1));
      if (body) count++;
    });
    return isAtOnce ? 0 : PAUSE * count;
  }

  /** Somebody else comes to a place, or nobody. */
  put(place: number, body: string | undefined, wait = 0) {
    this.roles[place]?.dispose();
    this.roles[place] = body ? this.stand(body, this.placeOf(place), wait) : undefined;
    this.grounds[place].show(!!body);
    const role = this.roles[place];
    if (!role) return;
    role.name = `${this.side > 0 ? 'grid' : 'tgrid'}${place + 1}`;
    if (this.tapped) this.letMove(role);
  }

  showPet(body: string | undefined, wait = 0) {
    this.pet?.dispose();
    this.pet = body ? this.stand(body, this.mirrored(this.beastPlace), wait) : undefined;
    this.pet?.on('tap', this, () => this.petTapped?.());
  }

  /** Where somebody stands, on the stage. */
  spotOf(place: number) {
    const { x, y } = this.placeOf(place);
    return this.toStage(x, y);
  }

  clear() {
    this.show([]);
    this.showPet(undefined);
  }

  private readonly mirrored = ({ x, y }: Point): Point => ({ x: this.side > 0 ? x : Global.STAGE_WIGTH - x, y });
  private placeOf(place: number) {
    return this.mirrored(this.places[place]);
  }

  private stand(body: string, { x, y }: Point, wait: number) {
    const role = this.add(BattleRole.getRole(body));
    set<BattleRole>(role, { side: this.side, x, y, zOrder: y, hitArea: reach, visible: false });
    role.setScale(SIZE);
    role.body = body;
    const come = () => {
      role.visible = true;
      role.play(ActionName.JUMP1, false);
    };
    if (wait) after(role, 'come', wait, come);
    else come();
    return role;
  }

  private letMove(role: BattleRole) {
    const placeOfRole = () => this.roles.indexOf(role);
    role.on('tap', this, () => {
      if (!this.taught) this.tapped?.(placeOfRole());
    });
    letDrag(role, {
      started: () => {
        role.zOrder = ABOVE_ALL;
      },
      dropped: () => {
        const from = placeOfRole();
        if (this.taught) {
          this.settle(from);
          this.swap(...LESSON);
          this.taught();
          return;
        }
        const to = this.places.findIndex((_, i) => i !== from && isNear(role, this.placeOf(i)));
        if (to >= 0) this.swap(from, to);
        else this.settle(from);
      },
    });
  }

  private swap(from: number, to: number) {
    const { roles } = this;
    [roles[from], roles[to]] = [roles[to], roles[from]];
    this.settle(from);
    this.settle(to);
    this.swapped?.(from, to);
  }

  /** Whoever belongs to a place goes there. */
  private settle(place: number) {
    const role = this.roles[place];
    this.grounds[place].show(!!role);
    if (!role) return;
    const { x, y } = this.placeOf(place);
    role.name = `grid${place + 1}`;
    tween(role, role as BattleRole, { x, y }, SLIDE, {
      done: () => {
        role.zOrder = y;
      },
    });
  }
}

const isNear = (a: Point, b: Point) => Math.abs(a.x - b.x) < NEAR && Math.abs(a.y - b.y) < NEAR;

/** Where somebody stands or can stand. */
class Ground extends Node {
  private readonly ring = this.add(new Image());
  private readonly number = this.add(new Label());

  constructor(number: number, side: 1 | -1) {
    super();
    this.ghost = true;
    const size = { width: 128, height: 64, anchorX: 0.5, anchorY: 0.5 };
    set(this.ring, { ...size, skin: placePictures[side > 0 ? 0 : 1] });
    const text = { fontSize: 30, color: '#fff6dc', stroke: 5, strokeColor: '#3b2118', text: String(number) };
    set(this.number, { ...text, align: 'center', valign: 'middle', x: -30, y: -22, width: 60, height: 44 });
    if (side < 0) this.number.text = '';
  }

  show(isTaken: boolean) {
    this.number.visible = !isTaken;
    this.ring.alpha = isTaken ? 1 : 0.7;
  }
}
