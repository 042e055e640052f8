import { at, dialog, duelRows, emptyState, group, image, inset, mark, resultMark, scene } from '../../../../gamekit/kit';

const WIDTH = 700;
const HEIGHT = 1130;

const guild = <const N extends string>(name: N, isOurs: boolean) => {
  const x = isOurs ? 84 : 0;
  const side = { x, width: 140, align: isOurs ? 'left' : 'right', valign: 'middle' } as const;
  return group(
    name,
    { x: isOurs ? 40 : WIDTH - 264, y: 70, width: 224, height: 112 },
    image({ name: 'flag', ...at(isOurs ? 4 : 148, 12, 72, 84) }),
    mark({ name: 'txtName', ...side, y: 22, height: 36, fontSize: 24 }),
    mark({ name: 'txtServer', ...side, y: 58, height: 28, fontSize: 20, color: '#ffe6b8' }),
  );
};

export const MjFightDetailScene = scene(
  'family/familyMj/TreasureDetailPanel',
  dialog(
    '战斗详情',
    WIDTH,
    HEIGHT,
    image({ skin: 'familyMj/guilds.png', ...at(34, 70, WIDTH - 68, 112) }),
    guild('own', true),
    guild('enemy', false),
    resultMark('ownResult', { x: 268, y: 92 }),
    resultMark('enemyResult', { x: WIDTH - 268 - 56, y: 92 }),
    inset(30, 190, WIDTH - 60, HEIGHT - 234),
    emptyState('empty', '还没有战斗记录', { centerX: 0, y: 500 }),
    duelRows('scroll', { x: 40, y: 200, height: HEIGHT - 254 }),
  ),
);
