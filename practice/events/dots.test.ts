/*
 * Checks that the red dots of the events agree with what can really be taken. Requests are found
 * in the schema rather than listed by hand, and play sends them with many ids to one event. The
 * test first plays with an empty purse to see whether anything is given, then with plenty of
 * everything until the dot goes out. One server and one player serve the whole run, so the order
 * of the steps matters.
 */
import { expect, test } from 'vitest';
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { schema } from '../../src/net/generated/schema';
import type { Senders } from '../../src/net/generated/senders';
import { type Server, startServer } from '../../test/server';
import { answerTo } from '../frame/answer';
import { Deed, deed } from '../frame/deeds';
import { heroBag } from '../heroes';
import { catalogue } from '../items/catalogue';
import { role } from '../role';

const ask = (server: Server, name: keyof Senders, ...fields: readonly unknown[]) =>
  server.ask(name, ...(fields as never));

/** What can be asked about an event, with how much more it tells. */
const questions = Object.entries(schema).flatMap(([name, { kind, fields }]) => {
  // Only messages that a client sends, that begin with activityId and that have an answer are
  // kept; more counts the fields after it.
  const [first, ...more] = Object.keys(fields);
  return kind === 'sent' && first === 'activityId' && answerTo(name)
    ? [{ name: name as keyof Senders, more: more.length }]
    : [];
});
const isLook = ({ name }: { name: string }) => /QUERY|LIST|VIEW/.test(name);

/** Whatever has a number there. */
function idsIn(value: unknown, key = ''): number[] {
  // Takes id, index and names ending in ID, so dhID counts but activityId doesn't.
  if (typeof value === 'number') return /^(id|index)$|ID$/.test(key) && value > 0 ? [value] : [];
  if (!value || typeof value !== 'object') return [];
  // Array elements keep the name of their array, since their own keys are mere positions.
  return Object.entries(value).flatMap(([name, one]) => idsIn(one, Array.isArray(value) ? key : name));
}
const NUMBERS = Array.from({ length: 10 }, (_, i) => i + 1);
const KINDS = [0, 1, 2, 3];
/**
 * One further field gets each id. With two or more, each id is paired with the kinds 0 to 3 in
 * both orders, as some requests put the type or group first: 10 ids make 80 tries.
 */
const fieldsFor = (ids: readonly number[], more: number): number[][] => {
  if (more < 2) return more ? ids.map((one) => [one]) : [[]];
  return ids.flatMap((one) =>
    KINDS.flatMap((kind) => [
      [one, kind, 1],
      [kind, one, 1],
    ]),
  );
};

/** Does all that can be done in an event. */
function play(server: Server, id: number, then: () => void) {
  const looks = questions.filter(isLook).map(({ name }) => ask(server, name, id, 1, 1));
  // The ids shown by the event join 1 to 10, which reach things that no answer numbers.
  const ids = [...new Set([...NUMBERS, ...idsIn(looks)])];
  for (const { name, more } of questions.filter((one) => !isLook(one))) {
    for (const fields of fieldsFor(ids, more)) {
      const { GC_BROADCAST } = ask(server, name, id, ...fields);
      then();
      // It belongs to others.
      if (GC_BROADCAST?.content === '活动已结束') break;
    }
  }
}

/** Whoever has nothing can only take what is there for him. */
function hasSomething(server: Server, id: number) {
  const mine = role(server.player);
  const empty = () => Object.assign(mine, { gold: 0, diamonds: 0, items: {} });
  const heroes = heroBag(server.player).owned.length;
  let isFound = false;
  empty();
  play(server, id, () => {
    isFound ||= mine.gold + mine.diamonds > 0 || Object.values(mine.items).some((count) => count > 0);
    // Emptied after each request, so that a gain can't pay for the next one and pass for a gift.
    empty();
  });
  // Heroes aren't emptied, so they are compared by number.
  return isFound || heroBag(server.player).owned.length > heroes;
}
function doAll(server: Server, id: number) {
  const items = Object.fromEntries([...catalogue.keys()].map((item) => [item, 1e6]));
  Object.assign(role(server.player), { gold: 1e9, diamonds: 1e9, items });
  play(server, id, () => {});
}

test('an event has a dot as long as something can be taken there, and none when all was done', () => {
  const server = startServer();
  for (const what of Object.values(Deed)) deed(server.player, what, 12);
  deed(server.player, Deed.FIGHT, 12, Combat.CAMPAIGN);
  const seen = new Set<number>();
  const wrong: string[] = [];
  for (const group of Object.values(Panel)) {
    const tabs = () => server.ask('CG_YUNYING_GROUP_LIST', group).GC_YUNYING_GROUP_LIST!.tabs;
    for (const { id, panelID, name } of tabs()) {
      // A panel can turn up in more than one group and is tried only once.
      if (seen.has(panelID)) continue;
      seen.add(panelID);
      const isRed = () => tabs().some((tab) => tab.panelID === panelID && tab.red);
      // Read before hasSomething, which takes things and may put out the dot.
      const wasRed = isRed();
      if (hasSomething(server, id) && !wasRed) wrong.push(`${name} (${panelID}) has something, and no dot`);
      // Up to three passes, as one may open something for the next.
      for (let times = 0; times < 3 && isRed(); times++) doAll(server, id);
      if (isRed()) wrong.push(`${name} (${panelID}) keeps its dot`);
    }
  }
  // The size check keeps the test from passing when hardly any panels were found, and a failure
  // lists all the wrong ones together.
  expect([seen.size > 100, ...wrong]).toEqual([true]);
});
