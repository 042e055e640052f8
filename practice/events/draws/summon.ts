// Heroes who can be drawn for some days only.
import { heroes } from '../../../art/people';
import { DAY } from '../../../src/base/durations';
import { Combat } from '../../../src/data/Combat';
import { Panel } from '../../../src/data/Panel';
import { type Chances, chosen, recruit } from '../../draws/recruits';
import { fight } from '../../fight';
import { play } from '../../fight/play';
import { rivals } from '../../fight/rivals';
import { beginner, briefOf, hasRoomFor, personOf } from '../../heroes';
import { starOf } from '../../items/fragments';
import { filled } from '../../items/template';
import { answer, itemInfo, now, type Player, playersHere, switches, take } from '../../kit';
import { events, type PracticeEvent, showAgain, withEventOn } from '../frame';
import { cityIcons } from '../icons';
import { summonGifts } from './summonGifts';
import { drawGoals, starGoals } from './summonGoals';
import { mine, round, type Summon, summons, TOKEN } from './summons';

/**
 * Runs the draws of each limited summon and registers its pages for summoning, goals, upgrades and
 * gifts. A draw request checks for room, uses the free draw or takes tokens, and lets drawn put
 * the hero of the event in place of ordinary results before recruit gets them. Progress is kept by
 * the panel id of the summon, so the events do not mix. A player's wish replaces the featured
 * hero.
 */
const SURE = 60;
const chances: Chances = [
  [4, 88],
  [5, 12],
];
/** Of the hero whom all this is about, with each draw. */
const LUCK = 0.02;

/**
 * Each result raises since by one. The hero takes its place on a roll below 0.02 or when the count
 * reaches 60, and the count then starts again from 0. After 59 misses the next draw makes 60,
 * which is not below SURE, so the hero comes without a roll.
 */
function drawn(player: Player, { summon, heroes }: Summon, count: number) {
  const { since, drawn, wished } = mine(player);
  drawn[summon] = (drawn[summon] ?? 0) + count;
  return chosen(player, count, chances).map((body) => {
    since[summon] = (since[summon] ?? 0) + 1;
    if (since[summon] < SURE && player.random() >= LUCK) return body;
    since[summon] = 0;
    // A wish of 0 and a missing wish both fall back to the featured hero.
    return wished[summon] || heroes[0];
  });
}

const known = (player: Player, id: number) => briefOf(player, beginner(id));
/**
 * A missing moment counts as 0, which is long past, so whoever has not used the free draw has it
 * at once. Rounding up keeps the result above 0 until the moment has come.
 */
const secondsTo = (moment = 0) => Math.max(0, Math.ceil((moment - now()) / 1000));

const summonPage = ({ summon, heroes }: Summon): PracticeEvent => ({
  round,
  name: '招募神将',
  show(player, { leftTime }) {
    const { freeAt, since, wished } = mine(player);
    player.send.GC_ABS_ACT_SUMMON_ELITE_QUERY({
      leftTime,
      freeTime: secondsTo(freeAt[summon]),
      leftCnt: SURE - (since[summon] ?? 0),
      heros: [...new Set([wished[summon] || heroes[0], ...heroes])].map((id) => known(player, id)),
      costs: [itemInfo(TOKEN, 1), itemInfo(TOKEN, 10)],
    });
    // Asks once, and only where there are several heroes. Storing 0 creates the key, so the next
    // look does not ask again, while drawn still reads it as no wish.
    if (heroes.length === 1 || summon in wished) return;
    wished[summon] = 0;
    askWish(player);
  },
  isRed: (player) => !secondsTo(mine(player).freeAt[summon]),
});

cityIcons({
  [Panel.EVENTS]: { name: '限时武将', order: 3, hasTime: true },
  [Panel.EVENTS_3080]: { name: '神魔降临', order: 11, hasTime: true },
});
for (const about of summons) {
  events({
    [about.summon]: summonPage(about),
    [about.goals]: drawGoals(about),
    [about.upgrades]: starGoals(about),
    [about.gifts]: summonGifts(about),
  });
}

/** Whom players may wish for. */
const wishable = heroes.filter((hero) => starOf(hero) === 5 && hero.camp < 7).map(({ body }) => body);

const summonAt = (panelId: Panel) => summons.find(({ summon }) => summon === panelId);

const withSummon = withEventOn(...summons.map(({ summon }) => summon));
answer({
  CG_ABS_ACT_SUMMON_ELITE_DRAW(player, activityId, kind) {
    withSummon(player, activityId, (event) => {
      const about = summonAt(event.panelId);
      if (!about) return;
      const { freeAt } = mine(player);
      const count = kind === 1 ? 1 : 10;
      // Room is checked before payment, so a lack of it costs neither tokens nor the free draw.
      if (!hasRoomFor(player, count)) return;
      // A single draw uses the free one first, and ten at once leave it untouched. The factor 1000
      // turns the day into the milliseconds of now().
      if (count === 1 && !secondsTo(freeAt[about.summon])) freeAt[about.summon] = now() + DAY * 1000;
      else if (!take(player, { [TOKEN]: count })) return;
      const result = recruit(player, drawn(player, about, count));
      player.send.GC_DRAWCARD_OP({ result: { id: 4, op: kind, ...result } });
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY(player, activityId) {
    withSummon(player, activityId, ({ panelId }) => {
      const rules = [
        '活动期间，招募神将必得4星及以上武将。',
        filled('每招募{1}次，必得一名活动神将。', SURE),
        '每24小时可以免费招募一次。',
        '活动结束后，剩余的神将令会保留到下次活动。',
      ];
      player.send.GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY({
        heros: summonAt(panelId)?.heroes.map((id) => known(player, id)),
        rules: rules.map((str) => ({ str })),
      });
    });
  },
  CG_ABS_ACT_SUMMON_ELITE_XINYI(player, activityId) {
    withSummon(player, activityId, ({ panelId }) => askWish(player, summonAt(panelId)));
  },
  CG_ABS_ACT_SUMMON_ELITE_CHOOSE(player, activityId, heroId) {
    withSummon(player, activityId, (event) => {
      const about = summonAt(event.panelId);
      if (!about || !wishable.includes(heroId)) return;
      // The count in since stays as it is, so draws made before the choice still bring the sure
      // hero nearer.
      mine(player).wished[about.summon] = heroId;
      showAgain(player, event);
    });
  },
  /** The hero fights for whoever wants to try him, grown up. */
  CG_FIRST_CHARGE_REPEAT_VIDEO(player, _activityId, heroId) {
    if (!personOf(heroId)) return;
    const { heros, role } = rivals('神将', 9, { lv: 60, star: 6, quality: 4 });
    // The first of the team is dropped, and the hero to be tried takes that place at index 1.
    const [, ...others] = heros;
    const attackers = { heros: [{ id: heroId, index: 1, lv: 80, star: 12, quality: 6 }, ...others], role };
    const defenders = rivals('虎牢关守将', 21, { lv: 62, star: 6, quality: 4 });
    play(player, fight({ attackers, defenders, seed: heroId, type: Combat.HERO_SHOWN_53, mapId: 2 }));
  },
});

/**
 * The default also applies when a lookup by panel finds no summon. It is the second event, the one
 * with several heroes to choose from.
 */
const askWish = (player: Player, about = summons[1]) =>
  player.send.GC_ABS_ACT_SUMMON_ELITE_XINYI({
    heros: wishable.map((id) => known(player, id)),
    newHeroIds: about.heroes,
  });

export const limitedHeroes = switches('limitedHeroes', {
  announce: {
    about: 'Announces the heroes of all events to everybody',
    run() {
      for (const player of playersHere()) {
        const leftTime = round(player).left;
        const popouts = summons.map(({ heroes: [hero], summon }) => ({
          leftTime,
          body: String(hero),
          panelID: summon,
        }));
        player.send.GC_SUMMON_ELITE_POPOUT({ popouts });
      }
    },
  },
  wish: {
    about: 'Asks everybody for the hero whom they would like most',
    run() {
      for (const player of playersHere()) askWish(player);
    },
  },
});
