// Backgrounds: where a screen plays, by the words of its path.
import { drawFigure } from '../figure';
import { edge, goldDown, rect } from '../kit/shapes';
import { heroes } from '../people';
import { citySize, drawCity } from '../scenery/city';
import { drawSunrise } from '../scenery/key';
import { anywhere, drawPlace, type LightName, type PlaceName } from '../scenery/places';
import { at, choose, dice, down, glow, hash, line } from '../svg';
import { type Rule, rule, type Wanted } from './rule';

const where: readonly (readonly [RegExp, PlaceName, LightName])[] = [
  [/smithy|tjp|ronglian|lianbao|dazao/i, 'forge', 'day'],
  [/shop|shangcheng|market|zahuo|sgshop|jishi/i, 'market', 'day'],
  [/bao(?:zang|ku)|treasure|duobao|caishen|moneyTree|zuanshi|jijin|fund|gold/i, 'treasure', 'day'],
  [/cave|dilao|xiuluo|huanjing|mijing|dongku|shenmo|mingjing|moshou/i, 'cave', 'spirit'],
  [/valhalla|shenxiang|tianting|origin|xuyuan|shengong|haoqi|zhaohuan|drawcard|zhaojiang/i, 'heaven', 'dawn'],
  [/ship|sea|fish|chuan|cao?yun|happyFish|dbyl/i, 'river', 'day'],
  [/jingji|jjc|arena|kingWar|wangzhe|zhengba|leitai|kingWorld/i, 'hall', 'day'],
  [/family|gonghui|union|guild|rank|billboard|vip|tequan|yueka|welfare|fuli|center|login|server/i, 'hall', 'day'],
  [/zhengzhan|buzhen|battle|expedition|chuzheng|guoguan|copy|fight|worldwar/i, 'camp', 'dusk'],
  [/fief|lingdi|farm|manor/i, 'city', 'day'],
  [/dragonlair|longmai|dragon|long/i, 'mountain', 'spirit'],
  [/fog|scdj|miwu/i, 'forest', 'night'],
  [/tower|shilian|taizi|map|ditu/i, 'mountain', 'dawn'],
  [/newyear|xinnian|yanhua|lihua|nation/i, 'city', 'night'],
];
const placeOf = (name: string) => {
  const known = where.find(([pattern]) => pattern.test(name));
  return known ? { place: known[1], light: known[2] } : anywhere(name);
};

const view = (wanted: Wanted, width: number, height: number, horizon?: number) => {
  const { place, light } = placeOf(wanted.name);
  return drawPlace(place, { width, height, light, horizon, seed: hash(wanted.name) % 1000 });
};

/** A wide picture at the head of a page: a place, a hero before it, golden edges. */
const banner = (wanted: Wanted, width: number, height: number): string => {
  const next = dice(wanted.name);
  const hero = choose(heroes, next());
  const scale = height / 250;
  return `${view(wanted, width, height, 0.62)}<rect width="${width}" height="${height}" fill="${glow('#ffffff00', '#2a120c66')}"/>${at(width * 0.84, height * 1.1, drawFigure(hero.body, { shadow: false }), scale)}${edge(3, 3, width - 6, height - 6, 12, '#5d3a0c', 6)}${edge(3, 3, width - 6, height - 6, 12, '#f3cb66', 3)}`;
};

const battleLights: readonly LightName[] = ['dusk', 'day', 'autumn', 'dawn', 'night', 'snow', 'fire'];
const battlePlaces: readonly PlaceName[] = ['plain', 'camp', 'forest', 'city', 'mountain', 'plain'];

const mapWidth = 3000;
/** The great map in one piece; tiles show their part of it. */
function worldMap(width: number, height: number, x: number, y: number, scale: number): string {
  const next = dice('world');
  const blobs = Array.from(
    { length: 90 },
    () =>
      `<ellipse cx="${(next() * mapWidth).toFixed(0)}" cy="${(next() * mapWidth).toFixed(0)}" rx="${(120 + next() * 260).toFixed(0)}" ry="${(70 + next() * 120).toFixed(0)}" fill="${choose(['#c9bd7c', '#a8b86f', '#d8c48a', '#b5a566'], next())}" opacity=".5"/>`,
  ).join('');
  const peaks = Array.from({ length: 70 }, () => {
    const [a, b, s] = [next() * mapWidth, next() * mapWidth, 0.7 + next() * 0.8] as const;
    return [
      b,
      at(
        a,
        b,
        `<path d="M-60 30 Q-20 -50 0 -56 Q20 -46 62 30z" fill="${down('#8fae8c', '#6f9478')}" ${line(4.4)}/><path d="M0 -56 Q20 -46 62 30 H14 Q10 -10 0 -56z" fill="#3f5f4c" opacity=".35"/>`,
        s,
      ),
    ] as const;
  })
    .sort((a, b) => a[0] - b[0])
    .map(([, body]) => body)
    .join('');
  const river = `<path d="M-50 700 Q700 560 1100 900 T2000 1250 T${mapWidth + 60} 1100" fill="none" ${line(94, '#3f7f9a')}/><path d="M-50 700 Q700 560 1100 900 T2000 1250 T${mapWidth + 60} 1100" fill="none" ${line(80, '#7fc0d6')}/><path d="M300 ${mapWidth + 50} Q560 2300 1300 2260 T${mapWidth + 60} 2000" fill="none" ${line(94, '#3f7f9a')}/><path d="M300 ${mapWidth + 50} Q560 2300 1300 2260 T${mapWidth + 60} 2000" fill="none" ${line(80, '#7fc0d6')}/>`;
  return `<rect width="${width}" height="${height}" fill="#cfc083"/><g transform="scale(${scale}) translate(${-x} ${-y})">${blobs}${river}${peaks}</g>`;
}

export const views: readonly Rule[] = [
  rule(/^main\/bg$/, citySize, () => drawCity()),
  rule(
    /^(?:login\d*|load(?:ing)?(?:\/\w+)?|menu|server\/bg|pelv\w*|Selvane|shareBg|start_?bg)$/i,
    [720, 1575],
    ({ width, height }) => drawSunrise(width, height),
  ),
  // Mirrored copies join it on both sides while the camera pans.
  rule(/^map\/(\w+)\/bg$/, [1080, 1660], ({ width, height }, [, id]) => {
    const n = Number(id) || hash(id!);
    return drawPlace(battlePlaces[n % battlePlaces.length]!, {
      width,
      height,
      light: battleLights[n % battleLights.length]!,
      horizon: 0.4,
      seed: n % 997,
    });
  }),
  rule(/^map\/(\w+)\/(\d+)_(\d+)$/, [500, 500], ({ width, height }, [, , row, column]) =>
    worldMap(width, height, Number(column) * 500, Number(row) * 500, 1),
  ),
  rule(/^map\/(\w+)\/\1$/, [mapWidth / 10, mapWidth / 10], ({ width, height }) => worldMap(width, height, 0, 0, 0.1)),
  rule(/banner/i, [680, 220], ({ width, height }, _, wanted) => banner(wanted, width, height)),
  // Cut-outs that lie before a background.
  rule(
    /(?:^|\/)(?:bg_men|menkuang)/,
    [360, 1280],
    ({ width, height }) =>
      `${rect(0, 0, width, height, 0, down('#a8392a', '#6e1a10'), line(8))}${edge(22, 30, width - 44, height - 60, 12, '#f3cb66', 8)}${Array.from({ length: 40 }, (_, i) => `<circle cx="${60 + (i % 5) * 60}" cy="${130 + Math.floor(i / 5) * 140}" r="15" fill="${goldDown}" stroke="#2b1d1a" stroke-width="4"/>`).join('')}`,
  ),
  (wanted) => (wanted.photo ? photo(wanted) : undefined),
];

/** Any other photograph: wide ones are banners, the rest fills the screen. */
const photo: Rule = rule(
  /./,
  (_, { name }) => (/frame|tip|di$|kuang/i.test(name) ? [640, 400] : [720, 1280]),
  ({ width, height }, _, wanted) => (height > width ? view(wanted, width, height) : banner(wanted, width, height)),
);
