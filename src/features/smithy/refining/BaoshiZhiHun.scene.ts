import {
  at,
  button,
  costs,
  dialog,
  heading,
  inset,
  note,
  plainButton,
  press,
  scene,
  several,
} from '../../../gamekit/kit';
import { soulLines } from './soulLines';

const lock = (i: number) =>
  plainButton({ skin: 'heroSystem/btn_unlock.png', x: 604, y: 114 + 76 * i, width: 60, height: 60 }, press());

export const BaoshiZhiHunScene = scene(
  'smithy/BaoshiZhiHun',
  dialog(
    '宝石之魂',
    700,
    700,
    heading({ label: '组合加成(重铸前)', x: 110, y: 62 }),
    inset(36, 108, 628, 152),
    soulLines('before', { x: 50, y: 118 }),
    several('locks', 2, lock),
    heading({ label: '组合加成(重铸后)', x: 110, y: 276 }),
    inset(36, 322, 628, 152),
    soulLines('after', { x: 50, y: 332 }),
    note({ text: '重铸材料', ...at(150, 490, 130, 96), valign: 'middle', align: 'right' }),
    costs('costs', { x: 300, y: 488 }),
    button({ name: 'btnRemake', label: '重铸', tone: 'gold', x: 120, y: 594 }),
    button({ name: 'btnSave', label: '保存', x: 380, y: 594 }),
  ),
);
