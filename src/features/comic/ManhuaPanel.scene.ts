import { box, button, image, middle, rect, scene, several, storyTitle } from '../../gamekit/kit';

/** Over the roofs, from the middle of the picture. */
const fires = [
  [-268, -70],
  [-210, -50],
  [262, -20],
  [322, -40],
] as const;

export const ManhuaPanelScene = scene(
  'manhua/ManhuaPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    rect({ left: 0, right: 0, top: 0, bottom: 0, fill: '#1b1110' }),
    box(
      { name: 'boxPicture', centerX: 0, centerY: 0, width: 720, height: 1575, anchorX: 0.5, anchorY: 0.5 },
      image({ name: 'imgBg', skin: 'manhua/story.jpg' }),
      several('fires', fires.length, (i) => box({ x: 360 + fires[i][0], y: 787 + fires[i][1], ghost: true })),
    ),
    several('lines', 3, (i) =>
      storyTitle({ width: 660, height: 64, centerX: 0, top: 130 + i * 78, ...middle, fontSize: 36 }),
    ),
    button({ name: 'btn', label: '跳过', tone: 'blue', right: 24, bottom: 40 }),
  ),
);
