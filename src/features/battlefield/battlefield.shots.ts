/*
 * Brings the game into named states of the battlefield and hands them to shots(). The practice
 * server's campaign is written first, and only then is a panel opened, so that it shows the
 * prepared state. field() prepares the map itself, and over() opens another panel on top of it.
 */
import { type Ground, placeOf } from '../../../practice/battlefield/maps';
import { campaign, groundOf } from '../../../practice/battlefield/war';
import { playersHere } from '../../../practice/frame/server';
import { type BasePanel, Msg, Panel, PanelManager } from '../../uikit/panel';
import { opened, passed, shots } from '../../uikit/shots';
import { BattlefieldHelpPanel } from './assists/BattlefieldHelpPanel';
import { BattlefieldMainPanel } from './map/BattlefieldMainPanel';
import { BattleFieldRankPanel } from './rewards/BattleFieldRankPanel';
import { BattlefieldLogPanel } from './rewards/BattlefieldLogPanel';
import { BattlefieldRewardPanel } from './rewards/BattlefieldRewardPanel';
import { BattlefieldMonsterPanel } from './sweeps/BattlefieldMonsterPanel';
import { BattlefieldQuickBattlePanel } from './sweeps/BattlefieldQuickBattlePanel';

/** Where the hero has won last. */
function besideLast(ground: Ground, beaten: number) {
  // With nobody beaten the hero stands at the start, the place marked S.
  const { col, row } = beaten ? placeOf(ground, beaten) : ground.plan.places.get('S')!;
  const around = [
    { col, row: row + 1 },
    { col: col + 1, row },
    { col: col - 1, row },
    { col, row },
  ];
  // The first open cell wins: below, right, left, then the enemy's own. If none is open the result
  // is undefined, and spreading that leaves col and row as they were.
  return beaten ? around.find((cell) => ground.plan.isOpen(cell.col, cell.row)) : { col, row };
}

/** On a map on which so many are beaten. */
const field =
  (map = 10_001, beaten = 0) =>
  async () => {
    for (const player of playersHere()) {
      const mine = campaign(player);
      mine.mapId = map;
      Object.assign(mine.maps[map], { beaten, ...besideLast(groundOf(player), beaten) });
      // Figures in keeping with the progress: 6 beaten make 24 used and 180 points.
      Object.assign(mine, { used: 4 * beaten, points: 30 * beaten });
    }
    await opened(BattlefieldMainPanel.instance, () => PanelManager.open(Panel.BATTLEFIELD), 2500);
  };
/**
 * Six are beaten unless told otherwise, so enemy 7 is the next to fight and enemy 6 the last one
 * beaten, which is what fieldFoe and fieldSweep ask for.
 */
const over =
  (panel: { instance: BasePanel }, open: () => unknown = () => panel.instance.open(), beaten = 6) =>
  async () => {
    await field(10_001, beaten)();
    await opened(panel.instance, open, 700);
  };
const meet = (id: number) => () => {
  for (const player of playersHere()) {
    // Places go by letter: id 7 gives character 71, which is G.
    const { col, row } = groundOf(player).plan.places.get(String.fromCharCode(64 + id))!;
    // Asks from the cell to the left of the enemy, as if the hero stood there.
    Msg.CG_GARDEN_BATTLE_MONSTER_DEATIL(id, col - 1, row);
  }
};

shots({
  fieldStart: field(),
  fieldGuandu: field(10_001, 3),
  fieldCliffs: field(10_002, 4),
  fieldJungle: field(10_003, 5),
  fieldFoe: over(BattlefieldMonsterPanel, meet(7)),
  fieldSweep: over(BattlefieldMonsterPanel, meet(6)),
  fieldBatch: over(BattlefieldQuickBattlePanel, () => Msg.CG_GARDEN_BATTLE_SAODANG_BATCH_QUERY(), 9),
  fieldRewards: over(BattlefieldRewardPanel),
  fieldRanks: over(BattleFieldRankPanel),
  fieldHelp: over(BattlefieldHelpPanel),
  async fieldLog() {
    await over(BattlefieldLogPanel)();
    await passed(200);
  },
});
