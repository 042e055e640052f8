import { ActionName } from '../../../data/ActionName';
import type { ProgressBar } from '../../../engine/controls/ProgressBar';
import type { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import type { Label } from '../../../engine/text/Label';
import { tween } from '../../../engine/tweens';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import type { DilaoHeroInfo } from '../../../net/records';
import { shareOf } from '../../../uikit/numbers';
import { showCamp } from '../../../uikit/rewards';

const SIZE = 0.76;
const COMES = 500;

interface FighterView {
  place: Node;
  state: Node;
  camp: Parameters<typeof showCamp>[0];
  txtName: Label;
  hp: ProgressBar;
  mp: ProgressBar;
}

/** Who stands on one side of the field, with what is left of him below his feet. */
export class Fighter {
  private role?: BattleRole;

  /** The player's side looks to the right. */
  constructor(
    private readonly view: FighterView,
    private readonly side: 1 | -1,
  ) {}

  /** Says whether somebody else has come. */
  show(fighter: DilaoHeroInfo | undefined): boolean {
    const { view, role } = this;
    view.state.visible = !!fighter;
    if (!fighter) {
      this.clear();
      return false;
    }
    const { heroSimple, name, mp, maxMp } = fighter;
    view.txtName.text = name;
    showCamp(view.camp, heroSimple.camp);
    view.hp.value = shareOf(heroSimple.hp, heroSimple.hpMax);
    view.mp.value = shareOf(mp, maxMp);
    if (role && role.bodyID === heroSimple.body.split('|')[0]) return false;
    this.clear();
    this.role = this.come(heroSimple.body);
    return true;
  }

  /** Lifts the weapon once. `done` runs when that is over. */
  strike(done?: () => void) {
    const { role } = this;
    if (!role) return;
    role.setEndFunc(() => {
      role.setEndFunc();
      done?.();
    });
    role.play(ActionName.ATTACT1, false);
  }

  clear() {
    this.role?.dispose();
    this.role = undefined;
  }

  private come(body: string) {
    const role = this.view.place.add(BattleRole.getRole(body));
    set<BattleRole>(role, { side: this.side, x: 0, y: 0, alpha: 0 });
    role.setScale(SIZE);
    role.body = body;
    role.play(ActionName.IDLE);
    tween(role, role as BattleRole, { alpha: 1 }, COMES, { ease: 'quintIn' });
    return role;
  }
}
