import { at, box, image, mark, middle, scene, signButton } from '../../../gamekit/kit';

const cover = { left: 0, right: 0, top: 0, bottom: 0 } as const;

export const ShenmoBattlePanelScene = scene(
  'shenmo/ShenmoBattlePanel',
  box(
    { ...cover, solid: true },
    image({ name: 'bg', centerX: 0, centerY: 0 }),
    box({ name: 'birds', ...cover, ghost: true }),
    box({ name: 'floors', ...cover, ghost: true }),
    box({ name: 'heroes', ...cover, through: true }),
    mark({ name: 'txtStage', ...at(210, 16, 300, 44), fontSize: 30, ...middle }),
    mark({
      name: 'hint',
      text: '拖动武将，挑战比他弱的敌人',
      left: 110,
      right: 110,
      bottom: 6,
      height: 34,
      fontSize: 22,
      ...middle,
      ghost: true,
    }),
    signButton('back', { name: 'btnBack', x: 14, top: 14 }),
  ),
);
