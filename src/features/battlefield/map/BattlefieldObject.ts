/*
 * Gives hero, enemies and walls one kind of figure on the map. `show` can be called again and
 * again on the same enemy: it works out his state from the point and the next enemy's number, then
 * sets grey, aura, swords and sweep sign to match, taking away what no longer fits.
 */
import { Lang } from '../../../base/Lang';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import type { BattlefieldPointInfo } from '../../../net/records';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { type Ground, IsoObject } from '../../../uikit/isoMap/IsoObject';
import { type PointState, stateOf } from './points';

export const SCALE = 0.315;
const AURA = { body: 900_510, scale: 0.35 };
const SWORDS = { body: 10_051, y: -100 };
const SWEEPABLE = { sign: 'battlefield/dzc_kesuzhan.png', y: -120 };
const RING = { skin: 'battlefield/ring.png', x: -77, y: -40 };
const MARKER = 'battlefield/iconzuobiaodian.png';

function figureOf(body: number | string) {
  const figure = BattleRole.getRole(body);
  figure.setScale(SCALE);
  figure.body = body;
  return figure;
}

/** The player's hero, an enemy or a wall. */
export class BattlefieldObject extends IsoObject {
  /** Of an enemy. */
  point?: BattlefieldPointInfo;
  /**
   * At index 0 it lies beneath the figure, so the aura is behind him; `air` is added last and lies
   * in front.
   */
  private readonly feet = this.add(set(new Node(), { width: 0, height: 0 }), 0);
  private readonly air = this.add(set(new Node(), { width: 0, height: 0 }));

  constructor(ground: Ground, body: number | string) {
    super(ground, figureOf(body));
  }

  static hero(ground: Ground, body: string) {
    const hero = new BattlefieldObject(ground, body);
    hero.add(set(new Image(), RING), 0);
    hero.locationImg(MARKER, true);
    return hero;
  }

  /** An enemy as he is now. */
  show(point: BattlefieldPointInfo, nextId: number) {
    const state = stateOf(point, nextId);
    this.point = point;
    this.grey = state === 'over';
    // A body of 0 stands for no effect, so an unfitting one doesn't stay. The swords below work
    // likewise.
    keepMagic(this.feet, 0, 0, point.monsterType > 1 ? AURA.body : 0, { scale: AURA.scale });
    keepMagic(this.air, 0, SWORDS.y, state === 'next' ? SWORDS.body : 0);
    this.offerSweep(state);
  }

  private offerSweep(state: PointState) {
    // Looked up first, so that repeated calls don't pile up signs.
    const sign = this.find('location');
    if (state !== 'sweepable') sign?.destroy();
    else if (!sign) this.locationImg(`${Lang.getAssetsLang()}/${SWEEPABLE.sign}`, true, SWEEPABLE.y);
  }
}
