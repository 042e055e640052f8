/*
 * Lays out the guardian's dialog. His `figure` has no body here because the panel sets it from the
 * first hero, and the parts from `guards` and `spoils` bear the names that `showGuards` fills.
 */
import { at, dialog, figure, image, largeButton, scene } from '../../../../gamekit/kit';
import { guards, spoils, WIDTH } from './parts';

export const FamilyMjMenshenDialogScene = scene(
  'family/familyMj/FamilyMjMenshenDialog',
  dialog(
    '秘境门神',
    WIDTH,
    920,
    image({ skin: 'familyMj/guardian.jpg', ...at(36, 60, 568, 380) }),
    figure({ name: 'guardian', x: WIDTH / 2, y: 404, scale: 0.94 }),
    ...guards(462),
    ...spoils(596),
    largeButton({ name: 'btnFight', label: '战斗', x: (WIDTH - 300) / 2, y: 772 }),
  ),
);
