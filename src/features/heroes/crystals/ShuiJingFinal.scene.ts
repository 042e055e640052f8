import { button, dialog, inset, scene } from '../../../gamekit/kit';
import { crystalCard } from './crystalCard';

export const ShuiJingFinalScene = scene(
  'heroSystem/ShuiJingFinal',
  dialog(
    '终极形态预览',
    480,
    580,
    inset(60, 74, 360, 370),
    crystalCard('crystal', { x: 110, y: 98 }),
    button({ name: 'btnPreview', label: '转换预览', tone: 'blue', x: 140, y: 466 }),
  ),
);
