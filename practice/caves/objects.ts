// Who stands on the map, as the client has been told.
import { Plan } from '../../art/isoMap/plan';
import type { CaveObjInfo } from '../../src/net/records';
import type { Given, Player } from '../kit';
import { present, storyHere } from './progress';
import type { Story } from './story';

const places = new Map<Story, Plan['places']>();
/** The places that a map's text marks. */
export function placesIn(story: Story) {
  let known = places.get(story);
  if (!known) {
    known = new Plan(story.plan).places;
    places.set(story, known);
  }
  return known;
}

export function placeOf(player: Player, name: string) {
  const story = storyHere(player);
  const place = story && placesIn(story).get(name);
  if (!place) throw new Error(`${story?.name} has no place ${name}`);
  return place;
}

/** Letters are places and names; the client wants numbers. */
export const idOf = (name: string) => name.charCodeAt(0);
export const nameOf = (id: number) => String.fromCharCode(id);

const BLOCKS = 0;
const OPEN = 1;

function objectOf(player: Player, name: string): Given<CaveObjInfo> {
  const { body = 0, way = 1, badge = 0, isFlat } = storyHere(player)!.beings[name];
  const isPerson = body >= 90_000;
  return {
    id: idOf(name),
    body,
    action: body ? (isPerson ? 'idle' : 'animation') : '',
    ...placeOf(player, name),
    way,
    objType: body && !isFlat ? BLOCKS : OPEN,
    jiaoBiao: badge,
  };
}

const told = new WeakMap<Player, readonly string[]>();

/** Everybody who is there. */
export function tellAll(player: Player) {
  const there = present(player);
  told.set(player, there);
  return there.map((name) => objectOf(player, name));
}

/** Who has gone or come since the client was told last. */
export function tellChanges(player: Player) {
  const before = told.get(player) ?? [];
  const there = present(player);
  told.set(player, there);
  for (const name of before) if (!there.includes(name)) player.send.GC_CAVE_OBJ_DEL({ objId: idOf(name) });
  for (const name of there) if (!before.includes(name)) player.send.GC_CAVE_OBJ_ADD({ obj: objectOf(player, name) });
}
