import { skeletonFiles } from '../../../base/SkeletonResource';
import { SoundManager } from '../../../base/SoundManager';
import type { Button } from '../../../engine/controls/Button';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';

import { after } from '../../../engine/timers';
import { stopTweens } from '../../../engine/tweens';
import type { Grid } from '../../../gamekit/cells/Grid';
import { shineOn, splendourOf } from '../../../gamekit/dialogs/splendour';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { timeline } from '../../../uikit/motion';
import { type ItemInfo, Lang } from '../../../uikit/panel';

type EggView = Node & {
  egg: Node;
  whole: Image;
  cracks: Image;
  broken: Image;
  prize: Grid;
  txtTap: Button;
};

/** Some servers put pots there, and know them by this number. */
export const POTS = 21000;

const HAMMER = 10332;
const MIDDLE = { x: 79, y: 72 };
/** From the moment it is raised. */
const FALLS = 270;

const looks = {
  eggs: {
    whole: 'quanmin/egg.png',
    broken: 'quanmin/shell.png',
    bits: 'quanmin/eggshells',
  },
  pots: { whole: 'kingwarAct/image_guanzi.png', broken: 'kingwarAct/image_suipian.png', bits: 'quanmin/sherds' },
};
/** What flies off must be there in its moment. */
export const eggFiles = () => [
  ...Object.values(looks).flatMap(({ bits }) => skeletonFiles(`res/spine/${bits}`)),
  ...['eggCrack', 'eggOpen'].map((sound) => SoundManager.fileOf(`ui/${sound}`)),
];

/** The pots are painted with words. */
const lookOf = (hasPots: boolean) =>
  hasPots
    ? { ...looks.pots, whole: Lang.getPath(looks.pots.whole), broken: Lang.getPath(looks.pots.broken) }
    : looks.eggs;

export function showWhole({ egg, whole, cracks, broken, prize, txtTap }: EggView, hasPots: boolean, isStruck: boolean) {
  whole.skin = lookOf(hasPots).whole;
  egg.visible = txtTap.visible = true;
  cracks.visible = isStruck && cracks.visible;
  broken.visible = prize.visible = false;
}

/** What is left of it, and what was in it. */
export function showOpen(view: EggView, hasPots: boolean, [item]: readonly ItemInfo[]) {
  const { egg, broken, prize, txtTap } = view;
  broken.skin = lookOf(hasPots).broken;
  egg.visible = txtTap.visible = false;
  broken.visible = true;
  prize.visible = !!item;
  if (item) prize.setItemData(item);
}

/** Just to show what the hammer is for. */
export const showHammer = (view: EggView) => playMagicOnce(view, MIDDLE.x + 16, MIDDLE.y - 14, HAMMER, { scale: 0.8 });

/** The hammer falls, and the egg cracks. What is in it only the server knows. */
export function strike(view: EggView) {
  const { egg, cracks } = view;
  playMagicOnce(view, MIDDLE.x, MIDDLE.y, HAMMER);
  after(view, 'crack', FALLS, () => {
    if (view.live) SoundManager.playUISound('eggCrack');
    cracks.visible = true;
    stopTweens(egg);
    timeline(
      egg,
      [7, -6, 4, -3, 0].map((rotation) => ({ rotation })),
      45,
    );
  });
}

/** It bursts, and light comes out that is worth what was in it. */
export function burstOpen(view: EggView, hasPots: boolean, items: readonly ItemInfo[]) {
  showOpen(view, hasPots, items);
  SoundManager.playUISound('eggOpen');
  playMagicOnce(view, MIDDLE.x, MIDDLE.y, lookOf(hasPots).bits);
  const [item] = items;
  if (!item) return;
  view.prize.playAni();
  shineOn(view, MIDDLE.x, MIDDLE.y, splendourOf(item));
}
