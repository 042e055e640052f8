// What comes of touching somebody, and of what the player answers.
import { isFit } from '../fight/fighters';
import { canSkip } from '../fight/lineups';
import { give, type Player } from '../kit';
import { listOf } from '../role';
import { idOf, tellChanges } from './objects';
import { armyOf, foesOf, heal, strangerOf } from './party';
import { adventure, chestKey, chestsOf, honours, nextEvent, present, storyHere } from './progress';
import { afterScene, playScene } from './scenes';
import type { Battle, Event, Step, Thing } from './story';
import { offerOf } from './strategies';
import { things } from './things';

const FEWEST = 6;
const REST = 5;
const NECTAR = 6;
const HEALS = 10_211;
const SPRINGS = 10_160;

const thingInfo = ({ id, name, rare }: Thing, cnt = 1) => ({
  id,
  icon: id,
  name,
  rare,
  mainType: 1,
  subType: 1,
  cnt,
});

/** What the player carries with him there. */
export const heldBy = (player: Player) =>
  Object.values(things).flatMap((thing) => {
    const count = adventure(player).things[thing.id];
    return count ? [thingInfo(thing, count)] : [];
  });

/** How many chests were found. */
export function tellChests(player: Player) {
  const story = storyHere(player);
  if (!story) return;
  const boxes = chestsOf(player, story).map(({ boxType, nowCnt, maxCnt }) => ({ boxType, nowCnt, maxCnt }));
  player.send.GC_CAVE_COPY_INFO({ copyId: story.id, name: story.name, boxes });
}

/** The player has met somebody. While there is something to be seen, nothing else begins. */
export const touch = (player: Player, name: string) =>
  afterScene(player, () => {
    const event = present(player).includes(name) && nextEvent(player, name);
    if (event) begin(player, name, event);
  });

function begin(player: Player, name: string, event: Event) {
  const { send } = player;
  const eventId = idOf(name);
  const mine = adventure(player);
  if ('talk' in event) playScene(player, { say: event.talk }, () => over(player, name));
  else if ('fight' in event) offerFight(player, name, event);
  else if ('riddle' in event) {
    // The right one is the first that was written.
    const answers = event.answers.map((answer, i) => ({ aid: i + 1, answer }));
    const turned = eventId % answers.length;
    send.GC_CAVE_DATI_QUERY({
      eventId,
      question: event.riddle,
      answers: [...answers.slice(turned), ...answers.slice(0, turned)],
    });
  } else if ('wants' in event) {
    const { wants: thing, about: content } = event;
    send.GC_CAVE_FIND_ITEM_QUERY({ eventId, content, items: [thingInfo(thing)], counts: [mine.things[thing.id] ?? 0] });
  } else if ('finds' in event) {
    const { finds: thing, about } = event;
    mine.things[thing.id] = (mine.things[thing.id] ?? 0) + 1;
    send.GC_CAVE_ITEM_GET_LIST({ items: [thingInfo(thing)] });
    over(player, name, { hint: about });
  } else if ('meal' in event) send.GC_CAVE_SURE_TIP({ eventId, content: event.about, type: REST });
  else if ('nectar' in event) send.GC_CAVE_SURE_TIP({ eventId, content: event.about, type: NECTAR });
  else if ('companions' in event) {
    const { companions: entryIds } = event;
    const heros = entryIds.map((id, i) => strangerOf(player, id, i + 1));
    send.GC_CAVE_HELP_HERO_QUERY({ eventId, heros, entryIds });
  } else if ('strategies' in event) {
    if (!mine.offer.length) mine.offer = offerOf(player, event.strategies);
    send.GC_CAVE_BUFFER_SELECT_LIST({ eventId, buffers: mine.offer });
  } else if ('chest' in event) {
    const { goods } = event;
    honours(player).opened.push(chestKey(storyHere(player)!, name));
    give(player, goods);
    over(player, name, { act: name, does: 'open' }, () => {
      send.GC_CAVE_ITEM_GET_LIST({ items: listOf(goods) });
      tellChests(player);
    });
  } else {
    heal(player, -event.trap);
    over(player, name, { effect: SPRINGS, at: name }, { hint: event.about });
  }
}

function offerFight(player: Player, name: string, battle: Battle) {
  const { party, companions } = adventure(player);
  if (![...Object.values(party), ...companions].some(isFit)) {
    playScene(player, { hint: '没有能出战的武将了。去找杨枝甘露，或结束冒险重新再来' });
    return;
  }
  const foes = foesOf(player, name, battle);
  const fit = armyOf(player).heros.filter(isFit).length;
  player.send.GC_CAVE_MONSTER_LIST({
    monsterId: idOf(name),
    heros: foes.heros.map((hero) => ({ ...hero, hp: 100, hpMax: 100 })),
    zhandouli: foes.role?.zhandouli,
    type: battle.fight,
    desc: battle.about,
    isQuick: Number(canSkip(player)),
    lineupTip: Number(fit < FEWEST),
    toLineup: Number(!fit),
  });
}

/** One thing has happened. When the player has seen it, the next one follows, and behind the last one what changes with it. */
export function over(player: Player, name: string, ...seen: readonly (Step | (() => void))[]) {
  const { steps } = adventure(player);
  steps[name] = (steps[name] ?? 0) + 1;
  if (seen.length) playScene(player, ...seen, () => goOn(player, name));
  else goOn(player, name);
}

export function goOn(player: Player, name: string) {
  const next = nextEvent(player, name);
  if (next) {
    playScene(player, () => {
      tellChanges(player);
      begin(player, name, next);
    });
    return;
  }
  const story = storyHere(player)!;
  const isWon = name === story.last;
  const { won } = honours(player);
  if (isWon && !won.includes(story.id)) won.push(story.id);
  playScene(player, ...(story.beings[name].scene ?? []), () => {
    tellChanges(player);
    if (isWon) player.send.GC_CAVE_FINISH();
  });
}

/** The event that the player answers, if it is still that one. */
function asked<K extends string>(player: Player, name: string, kind: K) {
  const event = present(player).includes(name) ? nextEvent(player, name) : undefined;
  return event && kind in event ? (event as Extract<Event, Record<K, unknown>>) : undefined;
}

export function reply(player: Player, name: string, answer: number) {
  const event = asked(player, name, 'riddle');
  if (!event) return;
  if (answer === 1) {
    over(player, name);
    return;
  }
  // Nobody asks twice.
  const { beings } = storyHere(player)!;
  adventure(player).steps[name] = beings[name].events!.length;
  playScene(player, { hint: event.wrong }, () => goOn(player, name));
}

export function hand(player: Player, name: string) {
  const event = asked(player, name, 'wants');
  const { things } = adventure(player);
  if (!event || !things[event.wants.id]) return;
  things[event.wants.id]--;
  over(player, name);
}

export function eat(player: Player, name: string) {
  const meal = asked(player, name, 'meal');
  if (!meal && !asked(player, name, 'nectar')) return;
  heal(player, meal?.meal ?? 1, !meal);
  const hint = meal ? '武将们饱餐一顿，恢复了体力' : '阵亡的武将也醒了过来';
  over(player, name, { effect: HEALS, at: name }, { hint });
}

export function take(player: Player, name: string, place: number) {
  const event = asked(player, name, 'companions');
  const id = event?.companions[place - 1];
  if (!id) return;
  adventure(player).companions.push({ id, hp: 100, hpMax: 100 });
  over(player, name);
}

export function learn(player: Player, name: string, bufferID: number) {
  const mine = adventure(player);
  const strategy = mine.offer.find((one) => one.bufferID === bufferID);
  if (!strategy || !asked(player, name, 'strategies')) return;
  mine.strategies.push(strategy);
  mine.offer = [];
  player.send.GC_CAVE_BUFFER_SELECT({ eventId: idOf(name), buffer: strategy });
  over(player, name);
}
