import { at, drawMark, type Pictures, picture, title } from '../../../../art/draw';

const chest = (isOpen: boolean) =>
  picture(190, 180, () => at(0, isOpen ? 0 : 8, drawMark(isOpen ? 'common/chest_open.png' : 'common/chest.png'), 1.75));

export const pictures: Pictures = {
  'battle/icon_boxClose2.png': chest(false),
  'battle/icon_boxOpen2.png': chest(true),
  'cn/battleEnd/win_icon.png': title(['胜利', 'Victory']),
  'cn/battleEnd/lose_icon.png': title(['失败', 'Defeat']),
};
