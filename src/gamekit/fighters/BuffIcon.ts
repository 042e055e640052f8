import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { CombatBufferConfigInfo } from '../../net/records';

/** Small, but large enough to be told from the others. */
const SIZE = 28;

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
    this.add(set(new Image(), { skin: `buff/${id}.png`, width: SIZE, height: SIZE }));
    set(this.label, { fontSize: 16, color: '#ffffff', stroke: 4, strokeColor: '#333333' });
    set(this.add(this.label), { y: SIZE - 15, width: SIZE + 4, align: 'right' });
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
