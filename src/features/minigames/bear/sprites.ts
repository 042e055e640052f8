import { Lang } from '../../../base/Lang';
import { FrameClip } from '../../../engine/controls/FrameClip';
import { Image } from '../../../engine/Image';
import { set } from '../../../engine/set';
import { skinPath } from '../../../engine/skinPath';

const FOLDER = 'MiniGame/BearGame';

const pictures = [
  'start_bg.jpg',
  'game_bg.jpg',
  'start_di.png',
  'end_di.png',
  'start_tree.png',
  'game_bin.png',
  'game_bin2.png',
  'game_bin3.png',
  'star.png',
  'over_shui.png',
  'phone.png',
  'wave.png',
] as const;
const words = ['start_title.png', 'start_menu.png'] as const;
type PictureName = (typeof pictures)[number] | (typeof words)[number];

const skinOf = (name: PictureName) =>
  `${words.some((word) => word === name) ? `${Lang.getAssetsLang()}/` : ''}${FOLDER}/${name}`;

/** As high as the pictures that lie behind everything. */
export const GROUND = 1760;

/** Of two sprites the one with the higher order is in front. */
export const Order = { ISLAND: 2, TREE: 3, BEAR: 4, WATER: 9, TEXT: 99 } as const;

export const clipFile = (name: Clip | 'yanhua') => `res/image/com/config/${FOLDER}/${name}.ani`;
/** What the bear does. */
export const clips = ['Tips_bear', 'bear_jump', 'bear_jump3', 'Start_bear', 'winner_bear'] as const;
export type Clip = (typeof clips)[number];

export const sprite = (name: PictureName, look: Partial<Image> = {}) =>
  set(new Image(), { skin: skinOf(name), ...look } as Partial<Image>);

/** He stands on his point. */
export const bear = (clip: Clip, x: number, y: number) =>
  set(new FrameClip(), {
    file: clipFile(clip),
    anchorX: 0.5,
    anchorY: 162 / 170,
    x,
    y,
    zOrder: Order.BEAR,
  } as Partial<FrameClip>);

/** All that the screens show. */
export const files = () => [
  FOLDER,
  `cn/${FOLDER}`,
  ...[...pictures, ...words].map((name) => skinPath(skinOf(name))),
  ...[...clips, 'yanhua' as const].map(clipFile),
];
