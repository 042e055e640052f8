/*
 * Lays out the start page. The figures, title and start button sit in a centred box of 720 by
 * 1280, so they keep their places to each other on any screen size.
 */
import { box, figure, image, largeButton, scene, several } from '../../../gamekit/kit';
import { cover, ground, sparks, wayOut } from './parts';
import { FOLDER } from './tables';

export const LoginScene = scene(
  `${FOLDER}/pages/Login`,
  box(
    { ...cover, solid: true },
    ground('start/bg.jpg'),
    sparks(),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      several('troupe', 3, () => figure({ ghost: true })),
      image({ name: 'title', skin: `cn/${FOLDER}/start/title.png`, x: 50, y: 130, ghost: true }),
      largeButton({ name: 'startBtn', label: '开始游戏', x: 210, y: 1050 }),
    ),
    wayOut(),
  ),
);
