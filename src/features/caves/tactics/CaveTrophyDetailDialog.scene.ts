import { at, box, dialog, scene, story } from '../../../gamekit/kit';
import { trophyCard } from './trophyCard';

export const CaveTrophyDetailDialogScene = scene(
  'cave/CaveTrophyDetailDialog',
  dialog(
    '属性详情',
    480,
    620,
    box({ x: 110, y: 84, scale: 1.3 }, trophyCard('card', {})),
    story({ name: 'txtAll', ...at(50, 524, 380, 70), align: 'center', valign: 'middle', fontSize: 22 }),
  ),
);
