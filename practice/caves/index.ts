// Campaigns of old: maps on which players walk, fight, talk and choose. What has happened there stays until the campaign ends.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { battles } from '../fight/kinds';
import { canSkip } from '../fight/lineups';
import { watching } from '../fight/play';
import { dynamicOf, grownAs, staticOf } from '../heroes/heroes';
import { filled } from '../items/template';
import { answer, type Goods, give, helps, inPieces, type Player, seconds, welcome } from '../kit';
import { listOf } from '../role';
import { lockOf, tellList } from './doors';
import { eat, goOn, hand, heldBy, learn, reply, take, tellChests, touch } from './events';
import { nameOf, placeOf, tellAll, tellChanges } from './objects';
import { armyOf, companionsOf, foesOf, gather, keepWounds, partyOf, strangerOf } from './party';
import {
  adventure,
  chestKey,
  chestsOf,
  forgetAdventure,
  honours,
  isLeftToFind,
  mapOf,
  nextEvent,
  playing,
  storyHere,
  storyOf,
} from './progress';
import { ended, endScene, playScene, resumeScene, seen } from './scenes';

/** So many figures are told of at a time. */
const PIECE = 8;
/** Whoever was there so many seconds ago comes back to where he was. */
const BACK_WITHIN = 120;

helps({
  [Help.CAVE_TACTICS]: [
    '经典战役',
    '武将会带着伤势继续战斗，阵亡后要靠杨枝甘露才能复活。',
    '沿途的策略、美食和侠士都能帮上大忙，别急着赶路。',
    '结束冒险后一切重新开始，开过的宝箱不会再次出现。',
  ],
});

function enter(player: Player) {
  const story = storyHere(player);
  if (!story) return;
  adventure(player).isInside = true;
  tellChests(player);
  player.send.GC_CAVE_ENTER({ mapId: mapOf(story.id) });
}

function tellMap(player: Player) {
  const story = storyHere(player);
  if (!story) return;
  const { col, row, way } = adventure(player).at ?? { ...placeOf(player, story.start), way: story.way };
  inPieces(
    tellAll(player),
    (objs, isFirst, isEnd) =>
      player.send.GC_CAVE_DATAS({
        mapId: mapOf(story.id),
        fileId: story.id,
        startCol: col,
        startRow: row,
        startWay: way,
        objs,
        isFirst,
        isEnd,
      }),
    PIECE,
  );
}

/** What a fight has changed is seen now. */
function showDefeat(player: Player) {
  const mine = adventure(player);
  const { beaten } = mine;
  mine.beaten = '';
  if (!beaten) return;
  if (nextEvent(player, beaten)) goOn(player, beaten);
  else {
    playScene(player, { act: beaten, does: 'die' }, () => tellChanges(player), { back: true });
    goOn(player, beaten);
  }
}

const inside = (player: Player) => {
  const mine = adventure(player);
  mine.heard = seconds();
  return mine.isInside && !!mine.copy;
};

answer({
  CG_CAVE_COPY_LIST: tellList,
  CG_CAVE_COPY_DETAIL(player, id) {
    const story = storyOf(id);
    if (!story) return;
    const boxes = chestsOf(player, story).map(({ boxType, nowCnt, maxCnt }) => ({ boxType, nowCnt, maxCnt }));
    player.send.GC_CAVE_COPY_DETAIL({ copyId: id, name: story.name, bg: id, desc: story.about, boxes });
  },
  CG_CAVE_COPY_BOX_SHOW(player, id, type) {
    const story = storyOf(id);
    const chests = story && chestsOf(player, story).find(({ boxType }) => boxType === type);
    if (!chests) return;
    player.send.GC_CAVE_COPY_BOX_SHOW({
      items: chests.all.flatMap((chest) =>
        listOf(chest.goods).map((item) => ({ item, isGet: Number(chests.found.includes(chest)) })),
      ),
    });
  },
  CG_CAVE_COPY_ENTER(player, id) {
    const mine = adventure(player);
    const lock = lockOf(player, id);
    const story = storyOf(id);
    if (!story || lock) player.refuse(lock || '敬请期待');
    else if (playing(player) && mine.copy !== id) {
      const question = filled('{1}的冒险还没有结束，要放弃它吗？', storyHere(player)!.name);
      player.send.GC_CAVE_COPY_RESET_TIP({ question });
    } else {
      if (mine.copy !== id || !isLeftToFind(player, story)) {
        endScene(player);
        forgetAdventure(player).copy = id;
        gather(player);
      }
      enter(player);
    }
  },
  CG_CAVE_COPY_RESET(player) {
    endScene(player);
    forgetAdventure(player);
    tellList(player);
  },
});

answer(
  {
    CG_CAVE_DATAS: tellMap,
    CG_CAVE_ENTER_OK(player) {
      const mine = adventure(player);
      resumeScene(player);
      if (!mine.hasSeenOpening) playScene(player, ...storyHere(player)!.opening);
      mine.hasSeenOpening = true;
      showDefeat(player);
    },
    CG_CAVE_REENTER: showDefeat,
    CG_CAVE_LEAVE(player, mapId) {
      adventure(player).isInside = false;
      player.send.GC_CAVE_LEAVE({ mapId, panelId: Panel.CAMPAIGN });
    },
    CG_CAVE_OBJ_TOUCH(player, id, col, row, way) {
      const mine = adventure(player);
      const name = nameOf(id);
      const place = placeOf(player, name);
      const { body } = storyHere(player)!.beings[name] ?? {};
      // Whoever has walked on the server's order tells of himself.
      if (body && place.col === col && place.row === row) return;
      mine.at = { col, row, way };
      touch(player, name);
    },

    CG_CAVE_TALK_FINISH: ended,
    CG_CAVE_CAMERA_SET_OK: seen,
    CG_CAVE_OBJ_MOVE_OK: ended,
    CG_CVAE_ACTICON_PLAY_OK: ended,
    CG_CAVE_EFFECT_PLAY_OK: ended,

    CG_CAVE_DATI: (player, id, chosen) => reply(player, nameOf(id), chosen),
    CG_CAVE_FIND_ITEM_GET: (player, id) => hand(player, nameOf(id)),
    CG_CAVE_SURE_SET: (player, id) => eat(player, nameOf(id)),
    CG_CAVE_HELP_HERO_DO: (player, id, place) => take(player, nameOf(id), place),
    CG_CAVE_HELP_HERO_CHECK(player, id) {
      const { zhandouli, attrs, ...hero } = strangerOf(player, id, 1);
      const dynamic = { ...dynamicOf(grownAs(hero)), zhandouli, attrs };
      player.send.GC_CAVE_HELP_HERO_CHECK({ fixed: staticOf(id), dynamic });
    },
    CG_CAVE_BUFFER_SELECT: (player, id, strategy) => learn(player, nameOf(id), strategy),
    CG_CAVE_BUFFER_LIST: (player) => player.send.GC_CAVE_BUFFER_LIST({ buffers: adventure(player).strategies }),
    CG_CAVE_ITEM_LIST: (player) => player.send.GC_CAVE_ITEM_LIST({ items: heldBy(player) }),
    CG_CAVE_HERO_LIST(player) {
      const helpHeros = companionsOf(player);
      inPieces(partyOf(player), (heros, isFirst, isEnd) =>
        player.send.GC_CAVE_HERO_LIST({ heros, isFirst, isEnd, helpHeros: isFirst ? helpHeros : [] }),
      );
    },
    CG_CAVE_BATTLE_QUICK(player) {
      const { quick } = watching(player);
      if (!canSkip(player) || quick.includes(Combat.CAVE_MONSTER)) return;
      quick.push(Combat.CAVE_MONSTER);
      skipsOnce.add(player);
    },
  },
  inside,
);

/** They want to see the result of their next fight only. */
const skipsOnce = new WeakSet<Player>();

/** Everybody can be beaten again and again, but pays only once. */
function spoilsOf(player: Player, name: string, grade: number): Goods {
  const { paid } = honours(player);
  const key = chestKey(storyHere(player)!, name);
  if (paid.includes(key)) return {};
  paid.push(key);
  return { [ItemConst.ITEM_GOLD]: 8000 * grade, [ItemConst.ITEM_YINGHUN]: 300 * grade };
}

const fightWith = (player: Player, target: string) => {
  const name = nameOf(Number(target));
  const event = adventure(player).isInside ? nextEvent(player, name) : undefined;
  return event && 'fight' in event ? { name, event } : undefined;
};

battles({
  [Combat.CAVE_MONSTER]: {
    about: (player) => ({ combatName: storyHere(player)?.name }),
    field: (player) => storyHere(player)!.field,
    attackers: (player) => [armyOf(player)],
    opponent(player, target) {
      const found = fightWith(player, target);
      return found && foesOf(player, found.name, found.event);
    },
    fought(player, fight, target) {
      const { name, event } = fightWith(player, target)!;
      const mine = adventure(player);
      keepWounds(player, fight);
      if (fight.isWon) {
        mine.steps[name] = (mine.steps[name] ?? 0) + 1;
        mine.beaten = name;
      }
      const mode = watching(player);
      if (skipsOnce.delete(player)) mode.quick = mode.quick.filter((type) => type !== Combat.CAVE_MONSTER);
      const spoils = fight.isWon ? spoilsOf(player, name, event.fight) : {};
      give(player, spoils);
      return { panelIDs: [Panel.CAVE], items: listOf(spoils) };
    },
  },
});

// Whoever has lost his connection there goes on where he was.
welcome((player) => {
  const { isInside, heard } = adventure(player);
  if (isInside && seconds() - heard < BACK_WITHIN) enter(player);
});
