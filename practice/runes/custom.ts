// Boxes whose runes the player completes.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, FuwenSkillInfo } from '../../src/net/records';
import { answer, countOf, type Given, give, itemInfo, type Player, state } from '../kit';
import { ordinary, putRune } from './bag';
import { skills } from './skills';

const attributes: readonly AttrInfo[] = [
  { key: AttrId.DEF, value: 480 },
  { key: AttrId.HP, value: 9200 },
  { key: AttrId.SPEED, value: 66 },
  { key: AttrId.BAOJI, value: 1500 },
  { key: AttrId.POJIA, value: 1200 },
  { key: AttrId.GEDANG, value: 1000 },
];

/** What has been chosen for the rune in a box; a place without a choice is open. Each of them strengthens the attack. */
const begin = () => ({
  attrs: [{ key: AttrId.ATK, value: 1600 }] as (AttrInfo | undefined)[],
  skills: [] as (Given<FuwenSkillInfo> | undefined)[],
});
const custom = state('customRune', begin);
const ATTRIBUTES = 3;
const SKILLS = 2;

function sendCustom(player: Player, item: number) {
  const { attrs, skills: chosen } = custom(player);
  player.send.GC_FUWEN_SELECT_QUERY({
    item: itemInfo(item, countOf(player, item)),
    attrs: Array.from({ length: ATTRIBUTES }, (_, i) => attrs[i] ?? { key: 0, value: 0 }),
    skills: Array.from({ length: SKILLS }, (_, i) => chosen[i] ?? {}),
  });
}

/** Fills an open place for good. */
function choose<T>(player: Player, item: number, places: (T | undefined)[], place: number, choice?: T) {
  if (!choice || places[place - 1]) player.refuse('此处不能选择');
  else {
    places[place - 1] = choice;
    sendCustom(player, item);
  }
}

answer({
  CG_FUWEN_SELECT_QUERY: sendCustom,
  CG_FUWEN_SELECT_ATTR_QUERY(player, itemId, slot) {
    const { attrs } = custom(player);
    const left = attributes.filter(({ key }) => !attrs.some((one) => one?.key === key));
    player.send.GC_FUWEN_SELECT_ATTR_QUERY({ itemId, slot, attrs: left });
  },
  CG_FUWEN_SELECT_SKILL_QUERY(player, itemId, slot) {
    const { skills: chosen } = custom(player);
    const left = skills.filter(({ skillID }) => !chosen.some((one) => one?.skillID === skillID));
    player.send.GC_FUWEN_SELECT_SKILL_QUERY({ itemId, slot, skills: left });
  },
  CG_FUWEN_SELECT_ATTR_SELECT(player, item, slot, wanted) {
    const choice = attributes.find(({ key }) => key === wanted);
    choose(player, item, custom(player).attrs, slot, choice);
  },
  CG_FUWEN_SELECT_SKILL_SELECT(player, item, slot, wanted) {
    const choice = skills.find(({ skillID }) => skillID === wanted);
    choose(player, item, custom(player).skills, slot, choice);
  },
  CG_FUWEN_SELECT_SURE(player, item) {
    const chosen = custom(player);
    const attrs = chosen.attrs.filter((one) => one !== undefined);
    const abilities = chosen.skills.filter((one) => one !== undefined);
    if (attrs.length < ATTRIBUTES || abilities.length < SKILLS) player.refuse('请先选好所有属性与技能');
    else if (countOf(player, item) < 1) player.refuse('道具不足');
    else {
      Object.assign(chosen, begin());
      give(player, { [item]: -1 });
      player.send.GC_FUWEN_SELECT_SURE({ unused: 0 });
      const rune = putRune(player, { id: ordinary.at(-1)!.id, attrs, skills: abilities });
      player.send.GC_ITEM_GET_LIST({ items: [rune] });
    }
  },
});
