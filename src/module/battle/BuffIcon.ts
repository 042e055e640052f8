import { Image } from '../../engine/image';
import { Node } from '../../engine/node';
import { Label } from '../../engine/text/label';
import type { CombatBufferConfigInfo } from '../../net/records';

const SIZE = 17;

/** Something that works on a unit, and how often. */
export class BuffIcon extends Node {
  private _cnt = 0;
  private readonly label = new Label();

  constructor(
    readonly id: string,
    readonly buffer: CombatBufferConfigInfo,
    cnt: number,
  ) {
    super();
    this.add(Object.assign(new Image(), { skin: `buff/${id}.png`, width: SIZE, height: SIZE }));
    Object.assign(this.label, { fontSize: 12, color: '#ffffff', stroke: 3, strokeColor: '#333333' });
    Object.assign(this.add(this.label), { x: -10, y: SIZE - 11, width: SIZE + 10, align: 'right' });
    this.cnt = cnt;
  }

  get cnt() {
    return this._cnt;
  }
  set cnt(cnt) {
    this._cnt = cnt;
    this.label.text = cnt;
    this.label.visible = cnt > 1;
  }
}
