// The board game of the city: ten stages on each of three maps.
import { ItemConst } from '../../src/data/ItemConst';
import { grown, type Occupant } from '../../src/features/minigames/stages/strength';
import { teachAside } from '../guide';
import { firstBoard } from '../guide/script';
import { answer, give, itemInfo, type Player, state, switches } from '../kit';
import { boardOf, isLost, Side, STAGES } from './stages';

const maps = ['虎牢关', '长坂坡', '当阳桥'].map((name, mapID) => ({ mapID, name }));
/** The hero's own cell. */
const HERO = 1;

interface Fight {
  map: number;
  strength: number;
  left: Record<Side, readonly Occupant[]>;
}

const board = switches('board', {
  stage: { about: 'The stage on which players begin the board game', value: 1 },
});

const climb = state('climbs', () => ({
  /** By map: the stage that comes next. */
  next: maps.map(() => board.stage),
  fight: undefined as Fight | undefined,
}));

answer({
  CG_SHENMOHUANJING_MAIN(player) {
    player.send.GC_SHENMOHUANJING_MAIN({ maps });
    if (climb(player).next[0] === 1) teachAside(player, firstBoard);
  },
  CG_SHENMOHUANJING_QUERY(player, mapId) {
    const stage = climb(player).next[mapId];
    if (stage) player.send.GC_SHENMOHUANJING_QUERY({ mapId, unused: 0, stageCnt: STAGES, stage });
  },
  CG_SHENMOHUANJING_COPY_DO(player, map) {
    const mine = climb(player);
    const stage = mine.next[map];
    if (!stage || stage > STAGES) {
      player.refuse('已通关');
      return;
    }
    const plan = boardOf(map, stage);
    const { strength } = plan;
    mine.fight = { map, strength, left: { [Side.PLAYER]: plan[Side.PLAYER], [Side.ENEMY]: plan[Side.ENEMY] } };
    const hero = { gidID: HERO, zhandouli: strength, body: 0 };
    player.send.GC_SHENMOHUANJING_COPY_DO({
      unused: 0,
      stage,
      sides: [
        { side: Side.PLAYER, maxGrid: 6, nowGridList: [hero, ...plan[Side.PLAYER]] },
        { side: Side.ENEMY, maxGrid: 6, nowGridList: [...plan[Side.ENEMY]] },
      ],
      unused2: 0,
    });
  },
  CG_SHENMOHUANJING_COPY_FIGHT(player, side, gridId) {
    const { fight } = climb(player);
    const cells = fight?.left[side as Side];
    const cell = cells?.find(({ gidID }) => gidID === gridId);
    if (!fight || !cells || !cell) player.refuse('那里已经没有人了');
    else goTo(player, fight, side as Side, cell);
  },
});

function goTo(player: Player, fight: Fight, side: Side, cell: Occupant) {
  const mine = climb(player);
  if (isLost(fight.strength, side, cell)) {
    mine.fight = undefined;
    player.send.GC_SHENMOHUANJING_COPY_ISWIN({ rewards: [] });
    return;
  }
  const { map, left } = fight;
  const stage = mine.next[map];
  fight.strength = grown(fight.strength, cell);
  left[side] = left[side].filter((one) => one !== cell);
  player.send.GC_SHENMOHUANJING_COPY_FIGHT({ side, gridId: cell.gidID });
  for (const { after, side: where, cell: grid } of boardOf(map, stage).comes) {
    if (side !== Side.ENEMY || after !== cell.gidID) continue;
    left[where] = [...left[where], grid];
    player.send.GC_SHENMOHUANJING_COPY_GRID_SHOW({ side: where, grid });
  }
  if (left[Side.ENEMY].length) return;
  mine.fight = undefined;
  mine.next[map]++;
  const goods = { [ItemConst.ITEM_GOLD]: 2000 * stage, [ItemConst.ITEM_ZUANSHI]: 10 + 2 * stage };
  give(player, goods);
  player.send.GC_SHENMOHUANJING_COPY_ISWIN({
    rewards: Object.entries(goods).map(([id, count]) => itemInfo(Number(id), count)),
  });
}
