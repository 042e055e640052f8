import { box, button, image, middle, rect, scene, storyTitle } from '../../gamekit/kit';

export const ManhuaPanelScene = scene(
  'manhua/ManhuaPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    rect({ left: 0, right: 0, top: 0, bottom: 0, fill: '#1b1110' }),
    image({ name: 'imgBg', centerX: 0, centerY: 0 }),
    storyTitle({
      name: 'txtStory',
      text: '天下大势，分久必合，合久必分',
      width: 640,
      height: 120,
      centerX: 0,
      centerY: -60,
      ...middle,
      wrap: true,
      fontSize: 40,
    }),
    button({ name: 'btn', label: '跳过', tone: 'blue', right: 24, bottom: 40 }),
  ),
);
