import { box, scene } from '../../uikit/kit';

export const StageMaskPanelScene = scene(
  'commonpanel/StageMaskPanel',
  box({ name: 'overbg', left: 0, right: 0, top: 0, bottom: 0, solid: true }),
);
