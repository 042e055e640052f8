import { at, button, dialog, inset, middle, scene, text } from '../../gamekit/kit';
import { candidates, GROUP } from './candidates';

const WIDTH = GROUP.width + 2 * 30;

export const FogFailHeroPanelScene = scene(
  'fog/FogFailHeroPanel',
  dialog(
    '新武将报到',
    WIDTH,
    480,
    text({ text: '本组中选择1名上阵武将', ...at(40, 62, WIDTH - 80, 36), ...middle }),
    inset(24, 104, WIDTH - 48, GROUP.height + 24),
    candidates('list', { x: 30, y: 116 }),
    button({ name: 'btnConfirm', label: '确定', x: (WIDTH - 200) / 2, y: 362 }),
  ),
);
