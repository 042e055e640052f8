import { every } from '../../engine/timers';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { formationPicture } from '../../gamekit/fights/campBonus';
import { showFormation } from '../../gamekit/fights/entries';
import { FormationBonus } from '../../gamekit/fights/FormationBonus';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { roleName } from '../../uikit/names';
import { BasePanel, Lang, only, RoleData } from '../../uikit/panel';
import { BattleTopScene } from './BattleTop.scene';
import { leaderOf } from './leaderOf';

const LIFE_TIME = 100;

/** Along the top of a battle: the round, and how much life both sides have left. */
export class BattleTop extends BasePanel<typeof BattleTopScene> {
  static get instance() {
    return only(this);
  }

  readonly scene = BattleTopScene;
  override name = 'BattleTop';
  override showLoading = false;
  private roundValue = 1;

  set round(round: number) {
    this.roundValue = round;
    if (this.inStage()) this.showRound();
  }

  protected override onFirst() {
    this.press('btnMy', () => showFormation(0));
    this.press('btnEnemy', () => showFormation(1));
  }

  override onShow() {
    this.ui.signMy.skin = formationPicture(FormationBonus.camparr);
    this.ui.signEnemy.skin = formationPicture(FormationBonus.targeCamparr);
    this.showRound();
    this.showSides();
    every(this.shown, 'sides', LIFE_TIME, () => this.showSides());
  }

  protected override onHide() {
    this.roundValue = 1;
  }

  private showRound() {
    this.ui.fontHuihe.text = Lang.getLangArg('第{1}回合', [this.roundValue]);
  }

  private showSides() {
    // Only the result says whose line-ups these are. Until it is there, the one who leads the others stands for them.
    const { self, target } = SceneSwitcher.combateEndData ?? {};
    this.ui.txtMy.rawText = (self && roleName(self)) || RoleData.roleBase.name;
    this.ui.txtEnemy.rawText = (target && roleName(target)) || (leaderOf(unitsNow(), -1)?.name ?? '');
    this.ui.lifeMy.value = lifeOf(1);
    this.ui.lifeEnemy.value = lifeOf(-1);
  }
}

const unitsNow = () => BattleUnitList.sortList.flatMap(({ unit }) => unit ?? []);

/** The share that is left. */
function lifeOf(side: number) {
  let now = 0;
  let most = 0;
  for (const role of BattleUnitList.sortList) {
    if (!role.unit || role.side !== side) continue;
    now += Math.max(0, role.hp);
    most += role.hpMax;
  }
  return most ? now / most : 0;
}
