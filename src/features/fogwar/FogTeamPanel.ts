import { ResLoader } from '../../base/ResLoader';
import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { heroFiles } from '../../gamekit/fighters/files';
import { armyPictures } from '../../gamekit/fights/Armies';
import { askFight, Fighting } from '../../gamekit/fights/askFight';
import { Match } from '../../gamekit/fights/Match';
import { emptyTeam, PLACES } from '../../gamekit/fights/teams';
import { Lineup } from '../../gamekit/lineup/Lineup';
import { fieldPicture, LineupView } from '../../gamekit/lineup/LineupView';
import { CombatPosInfo, Msg, only, type PetInfo, type ReceivedFields, set, Toast } from '../../uikit/panel';
import { FogTeamPanelScene } from './FogTeamPanel.scene';

const BENCH = 2;

const byStrength = (a: DataHero, b: DataHero) => b.star - a.star || b.lv - a.lv || b.zhandouli - a.zhandouli;

/** The drafted heroes face those of the opponent: the player says who stands where, and begins. */
export class FogTeamPanel extends LineupView {
  static get instance() {
    return only(this);
  }
  readonly scene = FogTeamPanelScene;
  override curCombatType: number = Combat.FOG_WAR;
  /** It counts as a part of the line-up's. */
  private petPower = 0;

  /** Whom the player will see there. All of them come meanwhile. */
  expect({ lineup, targetLineup }: ReceivedFields['GC_HEROWAR_MATCH_ROLE'], pets: readonly PetInfo[]) {
    this.data = set(new CombatPosInfo(), { isAttack: 1, moshouBody: lineup.moshouBody });
    this.targetInfo = [targetLineup];
    this.petPower = pets.reduce((sum, { zhandouli }) => sum + zhandouli, 0);
    const bodies = [lineup, targetLineup].flatMap(({ heros, moshouBody }) => [
      ...heros.map(({ body }) => body),
      moshouBody || '',
    ]);
    this.fetch();
    ResLoader.preLoad([...heroFiles(bodies), fieldPicture(this.kind), ...armyPictures]);
  }

  protected override onFirst() {
    super.onFirst();
    this.press('btnFight', () => this.fight());
  }

  override onShow() {
    const heroes = HeroBag.getFogBattleHeros();
    this.lineup = new Lineup([], heroes.toSorted(byStrength), 1);
    this.lineup.team = emptyTeam.map((_, i) => heroes[i]);
    this.ui.btnQuick.selected = false;
    if (this.data) this.fill(this.data);
  }

  protected override showPower(power: number) {
    super.showPower(power + this.petPower);
  }

  private fight() {
    const { team, heroes } = this.lineup;
    const fielded = team.flatMap((hero) => hero?.id ?? []);
    const bench = heroes.flatMap(({ id }) => (fielded.includes(id) ? [] : [id]));
    // Its fight is still loading.
    if (Fighting.isOn) return;
    if (fielded.length < PLACES) {
      Toast.show('需上阵6名武将');
      return;
    }
    Match.championIndex = 0;
    const reserve = Array.from({ length: BENCH }, (_, i) => bench[i] ?? 0);
    askFight(() => Msg.CG_HEROWAR_CHANGE_BUZHEN(fielded, reserve) && Msg.CG_HEROWAR_MATCH_DO(), {
      isQuick: this.ui.btnQuick.selected,
    });
  }

  GC_COMBAT_BEGIN() {
    if (this.inStage()) this.close();
  }
}
