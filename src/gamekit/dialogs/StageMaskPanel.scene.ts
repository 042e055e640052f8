import { box } from '../../engine/parts';
import { scene } from '../../engine/scene';

export const StageMaskPanelScene = scene(
  'commonpanel/StageMaskPanel',
  box({ name: 'overbg', left: 0, right: 0, top: 0, bottom: 0, solid: true }),
);
