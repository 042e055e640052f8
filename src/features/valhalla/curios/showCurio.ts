/*
 * Fills one curio view from its record: item cell, name, hero head, stars and two lights. The star
 * split and the choice of light come from curioRules; the rest is written straight to the parts of
 * the view.
 */
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { StarRow } from '../../../gamekit/cells/StarRow';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { rarityInk } from '../../../uikit/kit/colours';
import { ItemInfo, set, type ValhallaQiwuInfo } from '../../../uikit/panel';
import { headPicture } from '../../../uikit/pictures';
import { lightOf, starsOf } from './curioRules';

type CurioView = Node & { cell: Grid; shine: Node; light: Node; stars: StarRow; txtName: Label; head: Image };

interface Look {
  /** Also those that the player does not have yet look as they will. */
  isWhole?: boolean;
  /**
   * Without it the head stays hidden, even when the curio belongs to a hero.
   */
  hasHead?: boolean;
}

/** As a thing, for cells. */
export const itemOf = ({ id, icon, rare, name }: ValhallaQiwuInfo) =>
  set(new ItemInfo(), { id, icon, rare, name, cnt: 1 });

const star = (name: string) => `grid/image_xingxing${name}.png`;

export function showCurio(view: CurioView, curio: ValhallaQiwuInfo, { isWhole = false, hasHead = false }: Look = {}) {
  const { cell, shine, light, stars, txtName, head } = view;
  const { isGet, name, rare, texiao } = curio;
  const [hero] = curio.forHero;
  cell.setItemData(itemOf(curio));
  cell.setGray(!isGet && !isWhole);
  txtName.text = name;
  txtName.color = rarityInk[rare] ?? rarityInk[0];
  head.visible = hasHead && !!hero;
  // Without a hero there is no icon to read. The old skin stays then, but the line above has
  // hidden the head.
  if (hero) head.skin = headPicture(hero.icon);
  head.grey = !isGet && !isWhole;
  // With 7 of 10 stars there are 5 places, a count of 2 and the awakened picture; with 5 of 10 the
  // count is 5 and the picture still plain.
  const { places, count, isAwake } = starsOf(curio);
  stars.setMiddle(true);
  stars.setSpace(-2);
  stars.setSkins(star(isAwake ? '2' : ''), star('0'));
  stars.setMaxCount(places);
  stars.setCount(count);
  keepMagic(light, 0, 0, isGet ? texiao : 0);
  keepMagic(shine, 0, 0, lightOf(curio), { scale: 0.95 });
}
