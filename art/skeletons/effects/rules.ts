// Which effect a name stands for. What no rule knows gets a fitting burst of light, always the same one.
import { languages } from '../../rules/rule';
import { hash } from '../../svg';
import type { Rig } from '../rig';
import { banner } from './banner';
import { cityLife, cityNames } from './city';
import { closeUpBack, closeUpFront } from './closeUp';
import { dizzy, energy, frozen, hand, plusStars, sign, signs, swords, verdict } from './hints';
import { blast, pierce, slash, smash } from './impact';
import { type Element, type Palette, palettes } from './kit';
import { birds } from './landscape';
import {
  aura,
  blessing,
  burst,
  fire,
  fireworks,
  frameLight,
  missile,
  pillar,
  prizeLight,
  radiance,
  shield,
  storm,
  streak,
  touchSpark,
  vortex,
} from './light';
import { cloudGate, coins, dust, egg, hammerBlow, moneyTree, palisade, rod } from './objects';
import { hoveringWeapon, weaponNumbers } from './weapon';

const { gold, heal, ice, water, dark } = palettes;
const silver: Palette = { core: '#ffffff', body: '#d8ecff', edge: '#8ab4e0' };
const rose: Palette = { core: '#fffaff', body: '#f0b8ff', edge: '#c06af0' };

/** The shapes that battle effects come in: "slash_fire", "storm_ice", "ball_dark" ... in any element. */
const shapes: Record<string, (p: Palette, element: Element) => Rig> = {
  slash: (p) => slash(p),
  slash2: (p) => slash(p, 2),
  slash3: (p) => slash(p, 3),
  pierce,
  smash,
  burst: blast,
  storm: (p, element) =>
    storm(p, element === 'fire' || element === 'blood' ? 'flame' : element === 'thunder' ? 'bolt' : 'shard'),
  ball: (p) => missile(p),
  arrow: (p) => missile(p, 'arrow'),
  pillar,
  blessing,
  shield,
  aura: (p) => aura(p),
  flame: (p) => fire(p, 66),
  vortex: (p) => vortex(p),
};
export const effectShapes = Object.keys(shapes);
export const effectElements = Object.keys(palettes) as Element[];

/** Words in the names of effects that tell what they are made of. */
const words: readonly (readonly [RegExp, Element])[] = [
  [/huo|fire|ran|shao/i, 'fire'],
  [/bing|ice|xue|dong/i, 'ice'],
  [/lei|dian|thunder/i, 'thunder'],
  [/feng|wind|yun/i, 'wind'],
  [/liao|heal|hui|zhiyu|fuhuo|revive/i, 'heal'],
  [/du|an|hei|gui|dark|huanying/i, 'dark'],
  [/shui|water|hai/i, 'water'],
  [/xue|blood|baoji/i, 'blood'],
  [/tu|shi|shan|earth/i, 'earth'],
];

const numbered = (ids: readonly number[], make: () => Rig) => ids.map((id) => [String(id), make] as const);

const known = new Map<string, () => Rig>([
  // Touches and hints
  ...numbered([10000], () => touchSpark(gold)),
  ...numbered([10200, 10202, 10203], hand),
  ...numbered([10051], swords),
  ...numbered([10492, 10523], () => burst(gold, 0.7)),
  // Round buttons, cells and chosen things
  ...numbered([10030], () => frameLight(gold, 130, 54, undefined, 0.72)),
  ...numbered([10440, 10488], () => frameLight(gold, 100, 100)),
  ...numbered([10194], () => frameLight(palettes.fire, 100, 100)),
  ...numbered([10441], () => frameLight(dark, 100, 100)),
  ...numbered([10443], () => frameLight(rose, 100, 100)),
  ...numbered([10476], () => prizeLight(gold, 220)),
  // Titles: the first, second and third of three rankings
  ...numbered([91001, 7000029, 8101], () => radiance(gold, 80)),
  ...numbered([91002, 7000030, 8102], () => radiance(ice, 70)),
  ...numbered([91003, 7000031, 8103], () => radiance(palettes.fire, 60)),
  // Light behind something worth having
  ...numbered([10040, 10191, 10195, 10400, 10420, 10504, 10508], () => radiance(gold)),
  ...numbered([10215, 10462, 10487, 10497, 10499, 10507], () =>
    radiance(gold, 300, ['animation', 'animation1', 'animation2']),
  ),
  ['guajibaoxiang', () => radiance(gold, 130)],
  // Gains and unveilings
  ...numbered([10160, 10181, 10410, 10468], () => pillar(gold)),
  ...numbered([10161, 10182], () => streak(gold)),
  ...numbered([10162], () => burst(gold, 2.2, { animation_lan: ice, animation_huang: gold })),
  ['yingxiongzhuangbei_uitx', () => burst(ice, 1.4, { animation_lan: ice, animation_huang: gold })],
  ...numbered([10484], () =>
    burst(gold, 1, { animation1: gold, animation2: { core: '#eef2f6', body: '#a9b6c4', edge: '#5a6676' } }),
  ),
  ...numbered([10152, 10171, 10172, 10183, 10216, 10350], () => burst(gold, 1.8)),
  ...numbered([10192, 10210, 10213, 10214], () => burst(gold, 2.4, { animation2: gold, begin: gold })),
  ...numbered([10190, 10193, 10211], () => burst(gold, 0.8)),
  ...numbered([10510], () => fireworks([gold, rose, ice])),
  ...numbered([20000], cloudGate),
  ['jihuolingshou', () => pillar(heal)],
  ['whjihuo', () => burst(rose, 0.8)],
  // Energy: cold while it gathers, hot when it is full
  ...numbered([10080], () => fire(ice, 44)),
  ...numbered([10081], () => fire(palettes.fire, 56)),
  ['nengliang_mang', () => energy(ice)],
  // States of a fighter
  ['xuanyun', dizzy],
  ['bingdong', frozen],
  ['jinmo', () => sign(signs.silence, dark, 44, 78)],
  ['kongju', () => sign(signs.fear, dark, -38, -190)],
  ['baojiYinji', () => sign(signs.target, palettes.blood, 25, -46, 0.9)],
  ['buff_tuteng', () => sign(signs.totem, palettes.earth)],
  ['tongyongshifa', () => blessing(gold)],
  ['Skill_F', closeUpFront],
  ['Skill_B', closeUpBack],
  // Fighters who vanish, appear and strike again, or rush through their targets
  ['HuanYing_skill_a', () => vortex(dark)],
  ['HuanYing_skill_b', () => burst(dark, 0.9)],
  ['HuanYing_skill', () => slash(dark, 2)],
  ['HuanYing_skill2', () => slash(dark, 3)],
  ['XueRen_skill1', () => slash(ice)],
  ['XueRen_skill2', () => slash(ice, 2)],
  ['XueRen_skill3', () => slash(ice, 3)],
  // Places and things
  ...numbered([10082], egg),
  ...numbered([10221, 10491], () => vortex(dark)),
  ...numbered([10332], hammerBlow),
  ...numbered([10459, 10483, 10485], () => fire(palettes.fire, 60)),
  ...numbered([10150], plusStars),
  ...numbered([10461], verdict),
  ...numbered([10478], moneyTree),
  ...numbered([10519], coins),
  ...numbered([10513], dust),
  ...numbered([10801], () => rod(false)),
  ...numbered([10802], () => rod(true)),
  ...numbered([810801], () => slash(palettes.fire, 2)),
  ...numbered([810802], () => burst(palettes.fire, 1.6)),
  ...numbered([2018], () => birds(5)),
  ['effect_20056', () => birds(2)],
  ['fx_yun', cloudGate],
  ['DiLao_ShiTou', palisade],
  ['mj_menguan', () => aura(palettes.blood)],
  ['mj_menkai', () => vortex(gold)],
]);

const isSkill = (name: string) => /skill|^8108/i.test(name);

/** All that somebody has drawn, by its path under the folder of skeletons. */
export const effectNames = () => [
  ...[...known.keys()].map((name) => (isSkill(name) ? `skill/${name}` : name)),
  ...effectShapes.flatMap((shape) =>
    effectElements.flatMap((element) => [`skill/${shape}_${element}`, `${shape}_${element}`]),
  ),
  ...cityNames.map((name) => `city/${name}`),
  ...Object.keys(results).flatMap((name) => [name, ...languages.map((language) => `${language}/${name}`)]),
  ...weaponNumbers.map(String),
];

const results: Record<string, 'win' | 'lose' | 'up' | 'down'> = {
  10100: 'win',
  Win: 'win',
  10101: 'lose',
  Lose: 'lose',
  10219: 'up',
  10218: 'down',
};

/** `folder` is the one under the folder of skeletons, empty for effects that lie in it directly. */
export function effectOf(folder: string, name: string): Rig {
  if (folder === 'city') return cityLife(name);
  // Guilds live in a place of their own: only sky and wind are the same.
  if (folder === 'family') return cityLife(name.startsWith('far') ? name : 'screen');
  if (results[name]) return banner(results[name], folder || 'cn');
  const made = known.get(name);
  if (made) return made();
  const [, shape, element] = /^([a-z]+\d?)_([a-z]+)$/.exec(name) ?? [];
  if (shapes[shape] && element in palettes) {
    const rig = shapes[shape](palettes[element as Element], element as Element);
    // Skills are shown at half their size; what figures carry is not.
    return folder === 'skill' ? rig : { ...rig, size: rig.size * 0.55 };
  }
  if (/^21\d{3}$/.test(name)) return hoveringWeapon(Number(name));
  if (/^(kuangchang|toukuang)/.test(name)) return radiance(silver, 120);
  return byChance(folder, name);
}

/** Names that nobody has drawn anything for: their words choose the element, their use the shape. */
function byChance(folder: string, name: string): Rig {
  const chance = hash(name);
  const element = words.find(([word]) => word.test(name))?.[1] ?? effectElements[chance % effectElements.length];
  const p: Palette = palettes[element];
  if (/(^|_)(fly|feixing|dan)/i.test(name)) return missile(p);
  if (/hit|shouji/i.test(name)) return burst(p);
  if (/dun|hu|shield/i.test(name)) return shield(p);
  if (/buff/i.test(name)) return aura(p);
  if (folder === 'skill' || /skill|attack/i.test(name)) {
    const used = ['slash2', 'storm', 'slash3', 'burst'];
    return shapes[used[chance % used.length]](p, element);
  }
  if (folder === 'panel' || folder === 'map' || folder === 'ui')
    return radiance(chance % 2 ? gold : water, 100, ['animation', 'animation1', 'animation2', 'idle']);
  return [
    () => burst(p, 1.2, { animation1: p, animation2: p }),
    () => radiance(p, 100, ['animation', 'animation1', 'animation2', 'idle']),
  ][chance % 2]();
}
