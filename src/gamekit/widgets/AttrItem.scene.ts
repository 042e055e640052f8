import { box, image, note, scene, text } from '../../uikit/kit';

export const AttrItemScene = scene(
  'component/AttrItem',
  box(
    { width: 260, height: 40 },
    image({ name: 'iconAttr', width: 40, height: 40 }),
    note({ name: 'txtKey', x: 46, height: 40, valign: 'middle', fontSize: 22 }),
    text({ name: 'txtValue', x: 128, height: 40, valign: 'middle' }),
  ),
);
