interface Pattern {
  title: string;
  /** As the line about its bonus calls the camp. */
  camp: string;
  skin: string;
}
const pattern = (title: string, camp: string, name: string): Pattern => ({
  title,
  camp,
  skin: `valhalla/img_${name}.png`,
});

/** By camps, from 1. */
export const patterns: readonly Pattern[] = [
  pattern('吴国灵纹', '吴国', 'wu'),
  pattern('蜀国灵纹', '蜀国', 'shu'),
  pattern('魏国灵纹', '魏国', 'wei'),
  pattern('群雄灵纹', '群雄', 'qun'),
  pattern('魔之灵纹', '魔之', 'mo'),
  pattern('仙之灵纹', '仙之', 'xian'),
];
export const patternOf = (camp: number) => patterns[camp - 1] ?? patterns[0];
