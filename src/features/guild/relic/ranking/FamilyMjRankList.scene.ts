/*
 * Lays out the weekly ranking: two tabs for the scope, a podium before a picture, four tabs for
 * the kind of deed, and the list below.
 */
import { at, dialog, image, inset, podium, ranking, scene, signButton, tabRow } from '../../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1130;
/**
 * The list and its frame are both measured from here: the frame ends at 1090 and the list at 1080,
 * inside it.
 */
const TOP = 474;

export const FamilyMjRankListScene = scene(
  'family/familyMj/FamilyMjRankList',
  dialog(
    '秘境周榜',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 42, y: 66, width: 540 }, '本公会排行', '跨服排行'),
    signButton('help', { name: 'btnRule', x: 606, y: 64 }),
    image({ skin: 'familyMj/ranks.jpg', ...at(36, 132, WIDTH - 72, 266) }),
    podium('podium', { x: 40, y: 130 }),
    tabRow('kinds', { x: 42, y: 404 }, '探索', '杀怪', '助人', '击杀'),
    inset(32, TOP, WIDTH - 64, HEIGHT - TOP - 40),
    ranking('ranks', 624, { x: 40, y: TOP + 8, height: HEIGHT - TOP - 58 }),
  ),
);
