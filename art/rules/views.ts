// Backgrounds: where a screen plays, by the words of its path.
import { banner, view } from '../compose';
import { edge, goldDown, rect } from '../kit/shapes';
import { heroes } from '../people';
import { drawSunrise } from '../scenery/key';
import { bamboo, flag, house, pine, rock, tent, torch, tree } from '../scenery/parts';
import { anywhere, type LightName, type PlaceName } from '../scenery/places';
import { drawWorldMap, worldMapSize } from '../scenery/worldMap';
import { at, choose, dice, down, hash, line, tint } from '../svg';
import { drawn, type Rule, rule, type Wanted } from './rule';

const where: readonly (readonly [RegExp, PlaceName, LightName])[] = [
  [/smithy|tjp|ronglian|lianbao|dazao/i, 'forge', 'day'],
  [/shop|shangcheng|market|zahuo|sgshop|jishi/i, 'market', 'day'],
  [/bao(?:zang|ku)|treasure|duobao|caishen|moneyTree|zuanshi|jijin|fund|gold/i, 'treasure', 'day'],
  [/dilao|laofang|prison/i, 'dungeon', 'day'],
  [/cave|xiuluo|huanjing|mijing|dongku|shenmo|mingjing|moshou/i, 'cave', 'spirit'],
  [/valhalla|shenxiang|tianting|origin|shengong|haoqi/i, 'heaven', 'dawn'],
  [/xuyuan|zhaohuan|drawcard|zhaojiang/i, 'altar', 'dawn'],
  [/ship|sea|fish|chuan|cao?yun|happyFish|dbyl/i, 'river', 'day'],
  [/jingji|jjc|arena|kingWar|wangzhe|zhengba|leitai|kingWorld/i, 'arena', 'day'],
  [/family|gonghui|union|guild|rank|billboard|vip|tequan|yueka|welfare|fuli|center|login|server/i, 'hall', 'day'],
  [/zhengzhan|buzhen|battle|expedition|chuzheng|guoguan|copy|fight|worldwar/i, 'camp', 'dusk'],
  [/fief|lingdi|farm|manor/i, 'farm', 'day'],
  [/dragonlair|longmai|dragon|long/i, 'mountain', 'spirit'],
  [/fog|scdj|miwu/i, 'forest', 'night'],
  [/tower|shilian|taizi|map|ditu/i, 'mountain', 'dawn'],
  [/newyear|xinnian|yanhua|lihua|nation/i, 'city', 'night'],
];
const placeOf = (name: string) => {
  const known = where.find(([pattern]) => pattern.test(name));
  return known ? { place: known[1], light: known[2] } : anywhere(name);
};

function screen({ name, language }: Wanted) {
  const { place, light } = placeOf(name);
  return drawn(view(place, { light, seed: hash(name) % 1000, height: 1280 }), language);
}

function wide({ name, language }: Wanted, width: number, height: number) {
  const { place, light } = placeOf(name);
  const hero = choose(heroes, dice(name)()).name;
  return drawn(banner(place, { light, seed: hash(name) % 1000, hero, width, height }), language);
}

const grounds = [
  ['#a9cf74', '#7fa34c'],
  ['#d6cdbb', '#a59a86'],
  ['#e8d09a', '#bf9f62'],
  ['#c78f5f', '#8f5f3a'],
  ['#f4f9fd', '#b3c9dc'],
  ['#8f7fae', '#5d4f7c'],
  ['#7fc4b4', '#4a8f82'],
  ['#d07a5a', '#8a3f2c'],
] as const;

/** A diamond of ground, 126 by 63 and some earth beneath, 5 pixels from the corner. */
function groundTile(id: number): string {
  const next = dice(`tile ${id}`);
  const [top, side] = grounds[id % grounds.length]!;
  const marks = Array.from({ length: 5 }, () => {
    const [x, y] = [38 + next() * 60, 24 + next() * 24];
    return id % 2
      ? `<path d="M${x} ${y} l9 4 l-9 4 l-9 -4z" fill="${side}" opacity=".5"/>`
      : `<path d="M${x - 4} ${y} l2 -7 M${x} ${y} v-9 M${x + 4} ${y} l-1 -6" ${line(2, side)}/>`;
  });
  return `<path d="M5 36.5 L68 68 V92 L5 60z" fill="${side}" ${line(3)}/><path d="M131 36.5 L68 68 V92 L131 60z" fill="${tint(side, -0.25)}" ${line(3)}/><path d="M68 5 L131 36.5 L68 68 L5 36.5z" fill="${down(tint(top, 0.2), top)}" ${line(3)}/><path d="M68 9 L122 36.5" ${line(2, '#ffffff')} opacity=".6"/>${marks.join('')}`;
}

const standing = [
  tree(1, '#7fae54', 2),
  pine(1.1),
  rock(1.3),
  torch(0.95),
  tree(1, '#f29ab0', 4),
  bamboo(0.72),
  rock(1.5, '#8f7fae'),
  house({ width: 70, floors: 1, storey: 36 }),
  flag('#c8402f', '', 110),
  tent('#3f7fb5', 0.72),
];

export const views: readonly Rule[] = [
  rule(
    /^(?:login\d*|load(?:ing)?(?:\/\w+)?|menu|server\/bg|pelv\w*|Selvane|shareBg|start_?bg)$/i,
    [720, 1575],
    ({ width, height }) => drawSunrise(width, height),
  ),
  rule(/^map\/(\w+)\/(\d+)_(\d+)$/, [500, 500], ({ width, height }, [, , row, column]) =>
    drawWorldMap(width, height, Number(column) * 500, Number(row) * 500),
  ),
  rule(/^map\/(\w+)\/\1$/, [worldMapSize / 10, worldMapSize / 10], ({ width, height }) =>
    drawWorldMap(width, height, 0, 0, 0.1),
  ),
  // The parts of cave maps: ground up to 99, what stands on it from 100, its foot in the middle of the lower edge.
  rule(/^cave\/img\/(\d{1,2})$/, [136, 95], (_, [, id]) => groundTile(Number(id))),
  rule(/^cave\/img\/(\d+)$/, [160, 170], (_, [, id]) => at(76, 158, standing[Number(id) % standing.length]!)),
  (wanted) => (/banner/i.test(wanted.name) ? wide(wanted, 680, 220) : undefined),
  // Cut-outs that lie before a background.
  rule(
    /(?:^|\/)(?:bg_men|menkuang)/,
    [360, 1280],
    ({ width, height }) =>
      `${rect(0, 0, width, height, 0, down('#a8392a', '#6e1a10'), line(8))}${edge(22, 30, width - 44, height - 60, 12, '#f3cb66', 8)}${Array.from({ length: 40 }, (_, i) => `<circle cx="${60 + (i % 5) * 60}" cy="${130 + Math.floor(i / 5) * 140}" r="15" fill="${goldDown}" stroke="#2b1d1a" stroke-width="4"/>`).join('')}`,
  ),
  // Other photographs are banners when their names speak of edges, and the rest fills the screen.
  (wanted) => {
    if (!wanted.photo) return undefined;
    return /frame|tip|di$|kuang/i.test(wanted.name) ? wide(wanted, 640, 400) : screen(wanted);
  },
];
