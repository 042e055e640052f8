import { box, button, image, mark, piece, progress, scene, signButton } from '../../gamekit/kit';

export const BattleRtScene = scene(
  'battle/BattleRt',
  box(
    { width: 720, height: 130, bottom: 0, through: true },
    button({ name: 'btnSpeed', tone: 'blue', x: 20, y: 36, width: 120 }),
    button({ name: 'btnExit', tone: 'gold', label: '跳过', x: 560, y: 36, width: 140 }),
    signButton('help', { name: 'btnRule', x: 640, y: -40 }),
    box(
      { name: 'boxSkill', x: 156, y: 20, width: 390, height: 100 },
      mark({ name: 'txt1', text: '能量满后神仙将释放绝技', x: 84, y: 66, width: 300, fontSize: 18, align: 'center' }),
      progress({ name: 'jindu', x: 76, y: 32, width: 310, height: 30, tone: 'blue' }),
      box({ name: 'lengMagic', y: 47 }),
      box({ name: 'fullMagic', x: 231, y: 47 }),
      piece('common/head.png', { width: 84, height: 84, y: 4 }),
      image({ name: 'headIcon', x: 6, y: 10, width: 72, height: 72 }),
      piece('common/lock.png', { name: 'lock', x: 24, y: 20, width: 36, height: 42 }),
    ),
  ),
);
