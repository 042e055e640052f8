// Fights and sweeps on the battlefield.
import { heroNamed } from '../../art/people';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { Team } from '../fight';
import { battles } from '../fight/kinds';
import { foesBy } from '../fight/measured';
import { briefsIn } from '../fight/rivals';
import { total } from '../heroes/heroes';
import { filled } from '../items/template';
import { answer, drop, foretold, type Goods, give, gives, type Loot, type Player, reward } from '../kit';
import { listOf } from '../role';
import { type Ground, grounds, isLeader } from './maps';
import { canBeSwept, kindOf, sweepsLeft, tellDots, tellPoints, tellTokens } from './tell';
import { campaign, groundOf, isBeside, isOn, nextOn, note, progressOn, spendToken, today, tokens } from './war';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_JINJIEGUO } = ItemConst;

/** Of all the enemies of the event. */
const rankOf = (ground: Ground, id: number) => 10 * grounds.indexOf(ground) + id;

const firstGains = (ground: Ground, id: number): Goods => ({
  [ITEM_ZUANSHI]: isLeader(ground, id) ? 30 : 10,
  [ITEM_JINJIEGUO]: 40 + 6 * rankOf(ground, id),
});
const lootOf = (ground: Ground, id: number): Loot => ({
  sure: { [ITEM_GOLD]: 6000 + 600 * rankOf(ground, id), [ITEM_YINGHUN]: 300 + 30 * rankOf(ground, id) },
  lucky: isLeader(ground, id) ? { [ITEM_ZHAOJINLIN]: 1 } : {},
});
const pointsFor = (ground: Ground, id: number) => 10 + 2 * rankOf(ground, id);

/** Spent, and counted. */
function winsOver(player: Player, ground: Ground, id: number): Goods {
  spendToken(player);
  campaign(player).points += pointsFor(ground, id);
  return drop(player, lootOf(ground, id));
}

const FOES = 6;
function enemyAt(player: Player, ground: Ground, id: number): Team {
  const { name, body, sweeps } = ground.enemies[id - 1];
  const [first, last] = ground.strength;
  const strength = first + ((last - first) * (id - 1)) / (ground.enemies.length - 1);
  const officers = ground.officers.map((officer) => heroNamed(officer).body);
  const team = sweeps ? [body, ...officers.filter((officer) => officer !== body)] : officers;
  const count = Math.min(FOES, 3 + Math.floor(id / 3));
  // Soldiers look like each other.
  const foes = team.slice(0, count).map((officer) => ({ id: officer, body: sweeps ? officer : body }));
  return foesBy(campaign(player).measure, strength, name, foes);
}

/** "10001|3" */
function enemyIn(player: Player, target: string) {
  const [mapId, id] = target.split('|').map(Number);
  const ground = groundOf(player);
  return mapId === ground.id && id === nextOn(player, ground) && isBeside(player, ground, id) ? id : 0;
}

battles({
  [Combat.BATTLEFIELD_MONSTER]: {
    field: (player) => groundOf(player).field,
    about: (player, target) => ({
      combatName: groundOf(player).enemies[Number(target.split('|')[1]) - 1]?.name,
      combatDesc: '可雇佣好友的武将助战',
    }),
    opponent(player, target) {
      const id = enemyIn(player, target);
      if (id) return enemyAt(player, groundOf(player), id);
      player.refuse('请先打败眼前的敌人');
      return undefined;
    },
    begins(player) {
      if (!isOn(player)) return false;
      const { count } = tokens(player);
      if (!count) player.refuse('战场令不足');
      return count > 0;
    },
    fought(player, { isWon }, target) {
      const panelIDs = [Panel.BATTLEFIELD];
      const ground = groundOf(player);
      const id = enemyIn(player, target);
      const { name } = ground.enemies[id - 1];
      if (!isWon) {
        note(player, filled('在{1}败给了{2}', ground.name, name));
        return { panelIDs };
      }
      const gains = total([firstGains(ground, id), winsOver(player, ground, id)]);
      campaign(player).maps[ground.id].beaten++;
      note(player, filled('在{1}击败了{2}', ground.name, name));
      if (progressOn(player, ground) === 100) note(player, filled('攻克了{1}', ground.name));
      give(player, gains);
      tellDots(player);
      return { panelIDs, items: listOf(gains) };
    },
  },
});

/** One after another, as long as the tokens last. */
function sweep(player: Player, ids: readonly number[]) {
  if (!isOn(player)) return;
  const ground = groundOf(player);
  const gains: Goods[] = [];
  for (const id of ids) {
    if (!canBeSwept(player, ground, id) || !sweepsLeft(player, ground, id) || !tokens(player).count) continue;
    const { swept } = today(player);
    const key = `${ground.id}.${id}`;
    swept[key] = (swept[key] ?? 0) + 1;
    gains.push(winsOver(player, ground, id));
  }
  const isCutShort = gains.length < ids.length && !tokens(player).count;
  if (gains.length) {
    reward(player, total(gains));
    note(player, filled('在{1}速战{2}次', ground.name, gains.length));
    tellPoints(player);
    tellTokens(player);
    tellDots(player);
  }
  if (isCutShort) player.refuse(gains.length ? filled('战场令已用完，只速战了{1}次', gains.length) : '战场令不足');
  else if (!gains.length) player.refuse('次数已用完');
}

answer({
  CG_GARDEN_BATTLE_MONSTER_DEATIL(player, id, col, row) {
    const ground = groundOf(player);
    const enemy = ground.enemies[id - 1];
    if (!enemy || !isOn(player)) return;
    Object.assign(campaign(player).maps[ground.id], { col, row });
    const next = nextOn(player, ground);
    const canSweep = canBeSwept(player, ground, id);
    if (next && id > next) player.refuse('请先打败眼前的敌人');
    else if (id !== next && !canSweep) player.refuse('这里的敌人已经溃散');
    else {
      const team = enemyAt(player, ground, id);
      const looks = team.heros.map(({ body }) => ({ body, icon: Number(body) }));
      player.send.GC_GARDEN_BATTLE_MONSTER_DEATIL({
        ...{ pointId: id, name: enemy.name, type: kindOf(ground, id), zhandouli: team.role?.zhandouli },
        heros: briefsIn(team).map((hero, i) => ({ ...hero, ...looks[i] })),
        canSweep: Number(canSweep),
        leftSweepCnt: sweepsLeft(player, ground, id),
        firstRewards: canSweep ? [] : listOf(firstGains(ground, id)),
        ...foretold(lootOf(ground, id)),
      });
    }
  },
  CG_GARDEN_BATTLE_SAODANG_BATCH_QUERY(player) {
    const ground = groundOf(player);
    const leaders = ground.enemies.flatMap(({ body, sweeps }, i) => (sweeps ? [{ id: i + 1, body }] : []));
    player.send.GC_GARDEN_BATTLE_SAODANG_BATCH_QUERY({
      points: leaders.map(({ id, body }) => ({
        battleID: id,
        head: body,
        canSaodangCnt: sweepsLeft(player, ground, id),
        isCanSaodang: Number(canBeSwept(player, ground, id)),
      })),
    });
  },
  CG_GARDEN_BATTLE_SAODANG_DO_SINGLE: (player, id) => sweep(player, [id]),
  CG_GARDEN_BATTLE_SAODANG_DO_BATCH: sweep,
});

gives(Panel.BATTLEFIELD, () => [firstGains(grounds[0], 1), lootOf(grounds[0], 1).sure]);
