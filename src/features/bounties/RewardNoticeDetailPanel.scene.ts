import { GridPreset } from '../../data/GridPreset';
import {
  allButton,
  at,
  box,
  button,
  buttonRow,
  campFilter,
  cells,
  dialog,
  grid,
  group,
  heading,
  image,
  inset,
  mark,
  middle,
  piece,
  scene,
  several,
} from '../../gamekit/kit';
import { DETAIL } from './sizes';

const X = 38;
const WIDTH = 624;

/** A condition as an icon, with a tick once it is met. */
const condition = <const N extends string>(name: N) =>
  group(
    name,
    { width: 76, height: 88 },
    piece('common/cell_empty.png', { width: 76, height: 76 }),
    image({ name: 'icon', ...at(12, 10, 52, 52) }),
    mark({ name: 'value', ...at(12, 14, 52, 46), ...middle, fontSize: 24 }),
    mark({ name: 'txt', ...at(4, 50, 68, 28), ...middle, fontSize: 20 }),
    piece('common/tick.png', { name: 'imgGou', ...at(38, -8, 46, 40) }),
  );

/** Somebody to send, or a free place. */
const place = () =>
  box(
    { width: 110, height: 110 },
    piece('common/cell_add.png', { width: 110, height: 110 }),
    grid({ name: 'hero', type: GridPreset.HERO2 }),
  );

export const RewardNoticeDetailPanelScene = scene(
  'rewardNotices/RewardNoticeDetailPanel',
  dialog(
    '任务详情',
    700,
    DETAIL.whole,
    image({ skin: 'rewardNotices/road.jpg', ...at(X, 60, WIDTH, 150) }),
    piece('common/inset_dark.png', at(110, 78, 400, 114)),
    grid({ name: 'reward', x: 58, y: 80, type: GridPreset.ITEM1 }),
    mark({ name: 'txtName', ...at(186, 82, 440, 46), valign: 'middle', fontSize: 30 }),
    piece('common/icon_clock.png', at(184, 138, 40, 40)),
    mark({ name: 'txtTime', ...at(230, 138, 380, 40), valign: 'middle', fontSize: 24 }),
    heading({ label: '达成条件', x: 110, y: 220 }),
    group(
      'conditions',
      at(X, 270, WIDTH, 88),
      condition('stars'),
      several('heroes', 3, (_, name) => condition(name)),
    ),
    group('row', at(X, 374, WIDTH, 110), several('places', 3, place)),
    group(
      'choice',
      { width: 700, height: DETAIL.whole },
      allButton('btnAll', { x: 76, y: 498 }),
      campFilter('camps', { x: 146, y: 498 }, 1, 2, 3, 4, 5, 6, 7),
      inset(X, 566, WIDTH, 440),
      cells(
        'list',
        {
          ...at(X + 8, 572, WIDTH - 16, 428),
          cellWidth: 110,
          cellHeight: 110,
          columns: 5,
          spacingX: 12,
          spacingY: 12,
          paddingLeft: 5,
          paddingTop: 6,
        },
        grid({ name: 'hero', type: GridPreset.HERO2 }),
      ),
      ...buttonRow(
        1018,
        700,
        button({ name: 'btnQuick', label: '一键调遣', tone: 'blue', width: 220 }),
        button({ name: 'btnStart', label: '派出', width: 220 }),
      ),
    ),
  ),
);
