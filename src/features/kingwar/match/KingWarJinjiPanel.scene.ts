/*
 * Lays out the outcome of the fights for promotion: the rank's picture, its name and a line about
 * closing. The picture is anchored at its middle, so the panel can scale it without moving it.
 */
import { at, box, image, mark, middle, scene, storyTitle } from '../../../gamekit/kit';

export const KingWarJinjiPanelScene = scene(
  'jingji/kingWar/KingWarJinjiPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { name: 'box', width: 720, height: 640, centerX: 0, centerY: 0, through: true },
      image({ name: 'rank', ...at(360, 300, 260, 260), anchorX: 0.5, anchorY: 0.5 }),
      storyTitle({ name: 'txtRank', ...at(160, 440, 400, 70), ...middle, fontSize: 50 }),
      mark({ name: 'txtClose', text: '点击任意位置关闭', ...at(160, 560, 400, 40), ...middle, solid: true }),
    ),
  ),
);
