import { expect, test } from 'vitest';
import { iconOf } from '../../art/items';
import { Combat } from '../../src/data/Combat';
import { type Server, startServer } from '../../test/server';
import { touch } from '../caves/events';
import { gather } from '../caves/party';
import { adventure, present, stories } from '../caves/progress';
import { crowdOf } from '../people/crowd';
import { firstRune, wornRunes } from '../runes/worn';
import { heroBag } from './heroes';

interface Shown {
  id: number;
  lv: number;
  star?: number;
  quality?: number;
  zhandouli: number;
}

/** A hero as a list shows him, and as his card does that opens from there. */
const cards: Record<string, (server: Server) => readonly [list: Shown, card: Shown][]> = {
  'those who defend for others'(server) {
    return crowdOf(0)
      .slice(0, 3)
      .flatMap((uuid) =>
        server
          .ask('CG_CHAT_PLAYER_INFO', uuid)
          .GC_CHAT_PLAYER_INFO!.player.defenceList.map((hero): [Shown, Shown] => [
            hero,
            server.ask('CG_HERO_SHARE_DATA', Combat.DEFENCE, uuid, hero.index).GC_HERO_SHARE_DATA!.hero.heroSimple,
          ]),
      );
  },
  'the best of the server'(server) {
    const { ranks } = server.ask('CG_BILLBOARD_HERO_QUERY', 0).GC_BILLBOARD_HERO_QUERY!;
    return ranks.map((hero) => {
      const { hero: card } = server.ask('CG_JJC_CROSS_HERO_INFO', hero.uuid, hero.index, hero.id, 3, 0)
        .GC_JJC_CROSS_HERO_INFO!;
      return [hero, card.heroSimple];
    });
  },
  'those who would come along on a campaign of old'(server) {
    const { player } = server;
    const [story] = stories;
    Object.assign(adventure(player), { copy: story.id, isInside: true });
    gather(player);
    const [name, at] = Object.entries(story.beings).flatMap(([name, { events = [] }]) => {
      const at = events.findIndex((event) => 'companions' in event);
      return at < 0 || !present(player).includes(name) ? [] : [[name, at] as const];
    })[0];
    adventure(player).steps[name] = at;
    const { heros, entryIds } = server.hear(() => touch(player, name)).GC_CAVE_HELP_HERO_QUERY!;
    return heros.map((hero, i) => [
      hero,
      server.ask('CG_CAVE_HELP_HERO_CHECK', entryIds[i]).GC_CAVE_HELP_HERO_CHECK!.dynamic,
    ]);
  },
};

test('others see all that a hero has and wears', () => {
  const { player, ask } = startServer();
  const [hero] = heroBag(player).owned;
  Object.assign(hero, { lv: 100, star: 12, strengthened: { 1: 5 }, worn: { 1: iconOf('weapon', 24) } });
  Object.assign(wornRunes(hero), firstRune());
  const worn = ask('CG_HERO_EQUIP_QUERY', hero.id, hero.index).GC_HERO_EQUIP_QUERY!;
  const shared = ask('CG_HERO_SHARE_DATA', 0, player.account, hero.index).GC_HERO_SHARE_DATA!.hero;
  expect(worn.strengthenLvs[0]).toBe(5);
  expect(worn.fuwens).toHaveLength(1);
  expect(shared).toMatchObject({ equips: worn.equips, strengthenLvs: worn.strengthenLvs, fuWens: worn.fuwens });
  expect(shared.skill).toHaveLength(2);
});

test.each(Object.entries(cards))('a list and the card of a hero say the same: %s', (_, all) => {
  const pairs = all(startServer());
  expect(pairs.length).toBeGreaterThan(2);
  for (const [{ id, lv, quality, zhandouli }, card] of pairs)
    expect(card).toMatchObject({ id, lv, quality, zhandouli });
});
