/*
 * Lays out the triumph with one dark growth list in it.
 */
import { growth, scene, triumph } from '../../../gamekit/kit';

export const ValhallaLingwenLvupDialogScene = scene(
  'valhalla/ValhallaLingwenLvupDialog',
  triumph('灵纹大师', 250, growth('growth', 520, { x: 70, y: 84, isDark: true })),
);
