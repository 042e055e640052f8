import { every } from '../../engine/timers';
import { showMark } from '../../gamekit/contests/showMark';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { formationPicture } from '../../gamekit/fights/campBonus';
import { showFormation } from '../../gamekit/fights/entries';
import { FormationBonus } from '../../gamekit/fights/FormationBonus';
import { Match } from '../../gamekit/fights/Match';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { roleName } from '../../uikit/names';
import { BasePanel, Lang, only, RoleData } from '../../uikit/panel';
import { BattleTopScene } from './BattleTop.scene';
import { leaderOf } from './leaderOf';

const LIFE_TIME = 100;
const BETWEEN_TEAMS = 80;
/** Tells which fight of a match begins; the next ones follow. */
const FIRST_NUMBER = 7000012;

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
    this.showMatch();
    this.showSides();
    every(this.shown, 'sides', LIFE_TIME, () => this.showSides());
  }

  protected override onHide() {
    this.roundValue = 1;
  }

  /** How a match of several teams stands. */
  private showMatch() {
    const { match, number } = this.ui;
    const { isSeries, championIndex, atklen, COMBAT_FINISH_DATA: results } = Match;
    match.visible = isSeries;
    if (!isSeries) return;
    match.teams.forEach((team, i) => {
      const isOver = i < championIndex - 1;
      team.visible = i < atklen;
      team.x = (i - (atklen - 1) / 2) * BETWEEN_TEAMS - team.width / 2;
      team.result.visible = isOver;
      team.fight.visible = !isOver;
      team.fight.grey = i >= championIndex;
      if (isOver) showMark(team.result, results[i]?.ret === 1);
    });
    playMagicOnce(number, 0, 0, FIRST_NUMBER + championIndex - 1, { scale: 1.1 });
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
