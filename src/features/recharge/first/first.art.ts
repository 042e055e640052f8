import { banner, each, heroes, type Pictures, title } from '../../../../art/draw';

const size = { width: 618, height: 340 };
const names = new Map(heroes.map(({ body, name, english }) => [String(body), [name, english] as const]));

export const pictures: Pictures = {
  'superfirstcharge/ground1.jpg': banner('hall', { light: 'dusk', ...size }),
  'superfirstcharge/ground2.jpg': banner('heaven', { light: 'night', ...size }),
  ...each('cn/superfirstcharge/img_minzi*.png', [...names.keys()], (body) => title(names.get(body)!)),
};
