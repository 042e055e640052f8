import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import type { CaveObjInfo } from '../../../net/records';
import { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { type Ground, IsoObject } from '../../../uikit/isoMap/IsoObject';

/** From here on bodies are those of heroes, beasts and monsters; others are things that move. */
const FIRST_ROLE = 90_000;
const SCALE = 0.315;
const FLAT_BODIES = [20039, 20041];
const BLOCKS = 0;
const badges: Readonly<Record<number, string>> = { 1: 'cave/frame_wenhao.png', 2: 'cave/frame_gantanhao.png' };

function figureOf(body: number) {
  const figure = body >= FIRST_ROLE ? BattleRole.getRole(body) : new MagicEffect();
  if (figure instanceof MagicEffect) set(figure, { isPool: false, autoDispose: false });
  figure.setScale(SCALE);
  figure.body = body;
  return figure;
}

/** Somebody or something in a cave, and what the server knows of it. */
export class CaveObject extends IsoObject {
  /** Without a body nobody sees it. */
  constructor(ground: Ground, body: number) {
    super(ground, body > 0 ? figureOf(body) : new Node());
    this.isTrigger = body <= 0;
    if (FLAT_BODIES.includes(body)) this.layer = 0;
  }

  static of(ground: Ground, { id, body, action, col, row, way, objType, jiaoBiao }: CaveObjInfo) {
    const object = set<CaveObject>(new CaveObject(ground, body), { id, isBlocking: objType === BLOCKS });
    object.setGrid(col, row);
    object.face(way);
    if (action) object.play(action);
    const badge = badges[jiaoBiao];
    if (badge) object.add(set(new Image(), { skin: badge, x: -25, y: -180 }));
    return object;
  }
}
