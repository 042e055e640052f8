import { scene, tabbedPlace } from '../../gamekit/kit';

export const SmithyPanelScene = scene(
  'smithy/SmithyPanel',
  tabbedPlace({
    title: '铁匠铺',
    skin: 'smithy/image_bg.jpg',
    tabs: ['合成', '强化', '炼宝', '佩饰'],
  }),
);
