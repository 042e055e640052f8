import { FrameClip } from '../../../../engine/controls/FrameClip';
import { Image } from '../../../../engine/Image';
import { Node } from '../../../../engine/Node';
import { set } from '../../../../uikit/panel';
import { HangUpDirection, HangUpRoleAction } from '../HangUpNotice';
import { FOLDER } from '../tables';
import type { Direction } from './field';

const skin = (path: string) => `${FOLDER}/sequence/${path}.png`;
const frames = (path: string, count: number) => Array.from({ length: count }, (_, i) => skin(`${path}${i + 1}`));
const ATTACK_FRAME = 200;

const { Up, Right, Down, Left } = HangUpDirection;
/** What he does, and where he looks. To the right he is the mirror image of himself. */
const looks = [
  {
    [Up]: frames('role/Idle/Up/riu', 1),
    [Down]: frames('role/Idle/Down/rid', 1),
    [Left]: frames('role/Idle/Left/ril', 1),
  },
  {
    [Up]: frames('role/Attack/Up/rau', 6),
    [Down]: frames('role/Attack/Down/rad', 6),
    [Left]: frames('role/Attack/Left/ral', 6),
  },
] as const;

/** The hero on a field, around the middle of his cell. */
export class HangUpRole extends Node {
  private readonly figure = this.add(set(new FrameClip(), { x: -92, y: -114 }));

  look(dir: Direction) {
    this.changeFrames(HangUpRoleAction.Idle, dir);
  }

  /** Once; then he stands again. */
  strike(dir: Direction, done: () => void) {
    this.changeFrames(HangUpRoleAction.Attack, dir);
    this.figure.once('ended', this, () => {
      this.look(dir);
      done();
    });
  }

  private changeFrames(action: 0 | 1, dir: Direction) {
    const clip = this.figure;
    clip.off('ended', this);
    if (dir === Left || dir === Right) this.scaleX = dir === Right ? -1 : 1;
    clip.loop = action === HangUpRoleAction.Idle;
    clip.interval = clip.loop ? 100 : ATTACK_FRAME;
    clip.frames = looks[action][dir === Right ? Left : dir];
    clip.play();
  }
}

/** Somebody who still takes so many hits, which his looks tell. */
export class HangUpMonster extends Node {
  private readonly image = this.add(set(new Image(), { x: -75, y: -95 }));

  show(hits: number) {
    this.image.skin = skin(`monster${hits}/m${hits}1`);
  }
}

/** Where somebody has fallen. It goes by itself. */
export function skillEffect(parent: Node, x: number, y: number) {
  const clip = set(new FrameClip(), { x: x - 92, y: y - 124, loop: false, frames: frames('skill/s', 6) });
  clip.once('ended', clip, () => clip.destroy());
  parent.add(clip);
}

/** Sheets that the figures lie on. */
export const figureSheets = [
  ...['Up', 'Down', 'Left'].flatMap((way) => [`role/Idle/${way}`, `role/Attack/${way}`]),
  ...['monster1', 'monster2', 'monster3', 'skill'],
].map((path) => `${FOLDER}/sequence/${path}`);
