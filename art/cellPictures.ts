// What item cells are made of. Code names these pictures, no scene does.
const numbered = (name: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => `${name}${from + i}`);

const pictures = [
  ...numbered('image_gridBg', 0, 7),
  ...numbered('image_heroBg', 1, 7),
  ...numbered('camp', 1, 7),
  ...numbered('icon_zhiye', 1, 5),
  ...['image_xingxing', 'image_xingxing0', 'image_xingxingV', ...numbered('image_xingxing', 2, 8)],
  ...['S2', 'SS2', 'SSS2', 'A2', 'B2', 'C2', 'D2'],
  ...['image_gridBgKong', 'image_suipian', 'frame_shuliang', 'frame_jindutiaodi1', 'frame_jindutiao1'],
  ...['frame_select', 'frame_tishi', 'cm_icon_jia', 'bg_bannerzi'],
  ...[...numbered('image_lock', 1, 3), ...numbered('image_mask', 1, 2)],
];

export const cellPictures = [...pictures.map((name) => `grid/${name}.png`), 'common/cm_frame_cz.png'];
