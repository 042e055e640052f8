/*
 * Lays out the dialog of a bandit boat: the picture with the clock across it, the row of foes, the
 * rewards and the raid buttons. hull and fire are empty here; FiefEnemyPanel hands them to
 * showHull.
 */
import { at, box, clockLine, dialog, heading, image, inset, scene } from '../../../gamekit/kit';
import { foeRow } from '../foeRow';
import { drops, raids } from './raidParts';

const WIDTH = 716;

export const FiefEnemyPanelScene = scene(
  'fief/FiefEnemyPanel',
  dialog(
    '流寇',
    WIDTH,
    860,
    image({ skin: 'fief/deck.jpg', ...at(36, 58, 644, 210) }),
    box({ name: 'hull', x: 358, y: 226, ghost: true }),
    box({ name: 'fire', x: 358, y: 212, ghost: true }),
    clockLine({ name: 'txtRefresh', ...at(56, 232, 600, 30), color: '#fff6dc', align: 'center' }),
    heading({ label: '敌人阵容', x: 118, y: 280 }),
    inset(28, 324, 660, 142),
    foeRow('foes', { x: 40, y: 334 }),
    ...drops('奖励', WIDTH, 478),
    ...raids(WIDTH, 664),
  ),
);
