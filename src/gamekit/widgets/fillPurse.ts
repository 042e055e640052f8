import { SoundManager } from '../../base/SoundManager';
import { clock } from '../../engine/clock';
import { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Point } from '../../engine/Place';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Global, set } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { topDialog } from '../../uikit/topDialog';
import type { Grid } from '../cells/Grid';
import { heldCounts } from '../cells/heldCounts';
import { MoneyItem } from './MoneyItem';
import { itemOf } from './moneySources';

/** Money that was gained, and where on the stage that can be seen. */
export interface Coins {
  item: number;
  count: number;
  from: Point;
}

const SIZE = 40;
const MOST = 9;
const NEXT = 35;
const SPREADS = { far: 70, takes: 160 };
const FLIES = 380;
/** From the first coin on, with a moment to read what there is now. */
const STAYS = 1600;

const purseFor = (item: number) =>
  [...heldCounts].findLast(
    (one): one is MoneyItem =>
      one instanceof MoneyItem && one.isSeen && one.parent !== Global.broadcastLayer && itemOf(one.getType()) === item,
  );

/** What the cells of a list show of it. */
export const coinsIn = (list: ScrollViewRoll<Node & { grid: Grid }>): Coins[] =>
  list.rows.flatMap(({ grid }) => {
    const data = grid.getData();
    const { width, height } = grid;
    return data && 'cnt' in data ? [{ item: data.id, count: data.cnt, from: grid.toStage(width / 2, height / 2) }] : [];
  });

/** Coins fly up into the purse, and its number rises. What has no purse in sight stays where it is. */
export function fillPurse(gains: readonly Coins[]) {
  for (const { item, count, from } of gains) {
    const own = purseFor(item);
    if (!own) continue;
    const purse = topDialog() ? aboveDialogs(own) : own;
    // More for more, but nobody counts them.
    const coins = Math.min(MOST, Math.ceil(2 * Math.log10(count + 1)));
    purse.take(count, SPREADS.takes + FLIES, coins * NEXT);
    for (let i = 0; i < coins; i++) fly(itemPicture(item), from, purse, i * NEXT);
    after(purse, 'coins', SPREADS.takes + FLIES, () => SoundManager.playUISound('coins'));
  }
}

/** Behind a dialog nobody would see it: the same once more, for as long as coins come. */
function aboveDialogs(own: MoneyItem) {
  const layer = Global.broadcastLayer;
  const { x, y } = own.toStage(0, 0);
  const purse = layer.add(set(new MoneyItem(), { width: own.width, ghost: true, alpha: 0, ...layer.fromStage(x, y) }));
  purse.setType(own.getType());
  tween<Node>(purse, purse, { alpha: 1 }, SPREADS.takes);
  after(purse, 'full', STAYS, () => tween<Node>(purse, purse, { alpha: 0 }, 200, { done: () => purse.destroy() }));
  return purse;
}

function fly(skin: string, from: Point, purse: MoneyItem, delay: number) {
  const layer = Global.broadcastLayer;
  const coin = layer.add(set(new Image(), { skin, width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, alpha: 0 }));
  const start = layer.fromStage(from.x, from.y);
  const mouth = layer.fromStage(purse.mouth.x, purse.mouth.y);
  const angle = clock.random() * 2 * Math.PI;
  const aside = { x: start.x + Math.cos(angle) * SPREADS.far, y: start.y + Math.sin(angle) * SPREADS.far };
  set<Image>(coin, start);
  tween<Image>(coin, coin, { ...aside, alpha: 1 }, SPREADS.takes, {
    delay,
    ease: 'quadOut',
    done: () =>
      tween<Image>(coin, coin, mouth, FLIES, {
        ease: 'quadIn',
        done: () => {
          coin.destroy();
          purse.ring();
        },
      }),
  });
}
