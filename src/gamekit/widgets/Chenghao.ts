import { set } from '../../engine/set';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { getChenghaoStr, getChenghaoTxtColor, getChenghaoTxtOutlineColor } from '../../uikit/names';
import { SceneWidget } from '../../uikit/SceneWidget';
import { ChenghaoScene } from './Chenghao.scene';

/** Where name and effect stand on the picture of each title. */
const places: Readonly<Record<number, readonly [textY: number, effectY: number]>> = {
  91001: [78, 40],
  91002: [70, 33],
  91003: [68, 32],
  7000029: [73, 30],
  7000030: [78, 39],
  7000031: [79, 39],
  8101: [64, 27],
  8102: [66, 27],
  8103: [66, 27],
};

const SMALL = 0.7;

/** The badge of a title: `ui.title.setData(role.chenghao)`. What is no title shows nothing. */
export class Chenghao extends SceneWidget<typeof ChenghaoScene> {
  private effect?: MagicEffect;

  constructor() {
    super(ChenghaoScene);
  }

  /** Another state than 1 shows a title that the player does not have. */
  setData(title: number, state = 1, scale = 1) {
    const { imgTitle, txtTitle, boxMagic } = this.ui;
    const place = places[title];
    const isOwn = state === 1;
    this.effect?.dispose();
    this.effect = undefined;
    imgTitle.visible = txtTitle.visible = boxMagic.visible = !!place;
    if (!place) return;
    const [y, effectY] = place;
    set(imgTitle, { skin: `roleInfo/${title}.png`, grey: !isOwn });
    // On a small badge the name is as wide as that.
    const name = scale < SMALL ? { x: 0, y: y - 6, width: 200, fontSize: 34 } : { x: 20, y, width: 160, fontSize: 24 };
    set(txtTitle, {
      ...name,
      text: getChenghaoStr(title),
      color: isOwn ? getChenghaoTxtColor(title) : '#dee2e6',
      strokeColor: isOwn ? getChenghaoTxtOutlineColor(title) : '#5b5b5b',
    });
    boxMagic.grey = !isOwn;
    this.effect = playMagic(boxMagic, 0, effectY, title, { loop: true });
    this.scale = scale;
  }
}
