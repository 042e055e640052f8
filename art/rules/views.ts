// Backgrounds: where a screen plays, by the words of its path.
import { banner, view } from '../compose';
import { edge, goldDown, rect } from '../kit/shapes';
import { heroes } from '../people';
import { drawSunrise } from '../scenery/key';
import { anywhere, type LightName, type PlaceName } from '../scenery/places';
import { choose, dice, down, hash, line } from '../svg';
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

export const views: readonly Rule[] = [
  rule(
    /^(?:login\d*|load(?:ing)?(?:\/\w+)?|menu|server\/bg|pelv\w*|Selvane|shareBg|start_?bg)$/i,
    [720, 1575],
    ({ width, height }) => drawSunrise(width, height),
  ),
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
