import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { Label } from '../../../engine/text/Label';
import { set } from '../../../uikit/panel';
import type { World } from './pages';
import { FIND, type Find } from './run';

/** By kind of find. */
const names = ['攻击', '射速', '射程', '箭数'];

/** Something that makes the bow better. */
export class FightBuffItem extends Node {
  private thing?: Find;
  private readonly FightBuffName = new Image();
  private readonly txtName = new Label();

  constructor(private readonly world: World) {
    super();
    set<Node>(this, { ...FIND, visible: false });
    this.add(set(new Image(), { skin: `MiniGame/${world}/Buff_Bg.png` }));
    this.add(set(this.FightBuffName, { x: 25, y: 10, width: 80, height: 80 }));
    const place = { y: 88, width: FIND.width, height: 38 };
    const look = {
      fontSize: 28,
      color: '#fffbe0',
      stroke: 7,
      strokeColor: '#3a2420',
      align: 'center',
      valign: 'middle',
    };
    this.add(set(this.txtName, { ...place, ...look } as Partial<Label>));
  }

  get isFree() {
    return !this.thing;
  }

  begin(find: Find) {
    this.thing = find;
    this.FightBuffName.skin = `MiniGame/${this.world}/FightBuff_${find.kind + 1}.png`;
    this.txtName.text = names[find.kind];
    set<Node>(this, { x: find.x, y: find.y, visible: true });
  }

  follow(lowest: number) {
    const { thing } = this;
    if (!thing) return;
    this.y = thing.y;
    if (thing.isTaken || thing.y > lowest) this.recover();
  }

  recover() {
    this.thing = undefined;
    this.visible = false;
  }
}
