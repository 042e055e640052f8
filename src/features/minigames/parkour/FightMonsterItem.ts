import { SoundManager } from '../../../base/SoundManager';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { Label } from '../../../engine/text/Label';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { set } from '../../../uikit/panel';
import type { World } from './pages';
import { MONSTER, type Monster } from './run';

const BURST = 'burst_gold';
const HURT = 0xff8a70;

/** Somebody in the way, with the blows that he still bears. One of them serves fight after fight. */
export class FightMonsterItem extends Node {
  private monster?: Monster;
  private hp = 0;
  private readonly FightMonsterImage = new Image();
  private readonly FightMonsterHp = new Label();

  constructor(private readonly world: World) {
    super();
    set<Node>(this, { ...MONSTER, visible: false });
    this.add(this.FightMonsterImage);
    this.add(set(new Image(), { skin: `MiniGame/${world}/Enemy_Bg.png`, y: 84 }));
    const place = { x: MONSTER.width / 2, y: 118, width: 150, height: 60, anchorX: 0.5, anchorY: 0.5 };
    const look = {
      fontSize: 46,
      color: '#ffffff',
      stroke: 8,
      strokeColor: '#3a1420',
      align: 'center',
      valign: 'middle',
    };
    this.add(set(this.FightMonsterHp, { ...place, ...look } as Partial<Label>));
  }

  get isFree() {
    return !this.visible;
  }

  begin(monster: Monster) {
    end(this);
    this.monster = monster;
    this.hp = monster.hp;
    this.FightMonsterHp.text = String(monster.hp);
    this.FightMonsterImage.skin = `MiniGame/${this.world}/Enemy_${monster.look + 1}.png`;
    set<Node>(this, { x: monster.x, y: monster.y, alpha: 1, visible: true });
    this.stand();
  }

  /** As he is when nothing hits him. */
  private stand() {
    this.FightMonsterImage.tint = 0xffffff;
    this.FightMonsterImage.y = 0;
    this.FightMonsterHp.scale = 1;
  }

  /** To where he is by now. */
  follow(lowest: number) {
    const { monster } = this;
    if (!monster) return;
    this.y = monster.y;
    if (monster.y > lowest) this.recover();
    else if (monster.hp !== this.hp) this.lose(monster.hp);
  }

  recover() {
    end(this);
    this.monster = undefined;
    this.visible = false;
  }

  private lose(left: number) {
    const { FightMonsterHp, FightMonsterImage } = this;
    this.hp = left;
    FightMonsterHp.text = String(left);
    if (!left) {
      this.monster = undefined;
      SoundManager.playSound('miniGame/burst', 0.3);
      playMagicOnce(this, MONSTER.width / 2, 60, BURST, { scale: 1.2 });
      tween<Node>(this, this, { alpha: 0, y: this.y - 40 }, 320, { ease: 'quadOut', done: () => this.recover() });
      return;
    }
    FightMonsterImage.tint = HURT;
    FightMonsterImage.y = -7;
    FightMonsterHp.scale = 1.25;
    after(this, 'hurt', 70, () => this.stand());
  }
}
