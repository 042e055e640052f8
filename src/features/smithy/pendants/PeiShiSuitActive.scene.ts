import { at, cream, scene, story, triumph } from '../../../gamekit/kit';

export const PeiShiSuitActiveScene = scene(
  'smithy/peishi/PeiShiSuitActive',
  triumph(
    '套装激活',
    250,
    story({ name: 'txtDesc', ...at(40, 90, 580, 130), align: 'center', fontSize: 24, color: cream, leading: 16 }),
  ),
);
