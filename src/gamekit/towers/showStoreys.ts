import { ActionName } from '../../data/ActionName';
import type { Button } from '../../engine/controls/Button';
import { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { keepMagic } from '../../uikit/figures/playMagic';
import { Lang, set } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Poser } from '../heroes/Poser';
import { FRONT, SIDE, SIGN, STEP } from './sizes';

const VORTEX = 10221;
const SWORDS = 10051;
/** Between guards who stand beside each other. */
const SHOULDERS = 58;

export interface Storey extends Node {
  imgTower: Image;
  bgXuanwo: Node;
  gate: Node;
  imgRole: Node;
  guards: readonly Poser[];
  imgJian: Node;
  txtName: Button;
  btnInfo: Button;
}

interface Look<F, Row> {
  /** Of a storey: the player's and those below it are lit. */
  picture(isLit: boolean): string;
  /** Who stands in the player's way. */
  guardsOf(floor: F): readonly string[];
  fight(floor: F): void;
  /** To see who that is. */
  look(floor: F): void;
  more?(row: Row, floor: F): void;
}

const beyond = new WeakMap<Node, readonly Image[]>();

/** The tower goes on above its highest storey, and below the player's. */
function goOn(list: Node, storeys: number, picture: (isLit: boolean) => string) {
  const images = beyond.get(list) ?? [-1, 0, 1].map(() => list.add(set(new Image(), { x: SIDE, zOrder: -1 })));
  beyond.set(list, images);
  for (const [i, image] of images.entries()) {
    set(image, { skin: picture(i > 0), y: STEP * (i ? storeys + i - 1 : -1) });
  }
}

/** Fills the list of a `towerPage` with what `floorsOf` has made. */
export function showStoreys<F extends { lv: number }, Row extends Storey>(
  list: ScrollViewRoll<Row>,
  floors: readonly F[],
  { picture, guardsOf, fight, look, more }: Look<F, Row>,
) {
  const last = floors.length - 1;
  goOn(list, floors.length, picture);
  list.show(floors, (row, floor, i) => {
    const isLast = i === last;
    const isHere = isLast && floor.lv > 0;
    const guards = isHere ? guardsOf(floor).slice(0, row.guards.length) : [];
    const isHeld = guards.length > 0;
    row.hitArea = FRONT;
    row.imgTower.skin = picture(isHere);
    set(row.gate, { visible: !isHere, alpha: 1 });
    row.txtName.y = isHere ? SIGN.below : SIGN.above;
    row.txtName.label = floor.lv ? Lang.getLangArg('第{1}层', [floor.lv]) : '敬请期待';
    keepMagic(row.bgXuanwo, 0, 0, isHeld ? VORTEX : 0, { action: ActionName.IDLE });
    keepMagic(row.imgJian, 50, 30, isHeld ? SWORDS : 0, { action: ActionName.DEFAULT });
    row.guards.forEach((guard, place) => {
      guard.visible = place in guards;
      if (guard.visible) guard.greet(guards[place]);
      guard.x = row.imgRole.width / 2 + (place - (guards.length - 1) / 2) * SHOULDERS;
    });
    for (const way of [row.imgRole, row.imgJian, row.btnInfo]) way.visible = isHeld;
    row.imgRole.on('tap', row, () => fight(floor));
    row.imgJian.on('tap', row, () => fight(floor));
    row.btnInfo.on('tap', row, () => look(floor));
    more?.(row, floor);
  });
}
