import { at, buffSign, down, each, line, type Pictures, picture, rect, text, things } from '../../../../art/draw';

const better = '#48a05a';
const worse = '#8a5cd0';
const fierce = '#e0522c';

/** By the order in which they are explained. */
const effects: readonly (readonly [sign: string, colour: string])[] = [
  ['armor-upgrade', better],
  ['breaking-chain', '#e0a02a'],
  ['sunbeams', '#e0a02a'],
  ['bullseye', fierce],
  ['sword-clash', fierce],
  ['mighty-force', fierce],
  ['shield-reflect', '#3f8fd8'],
  ['checked-shield', '#3f8fd8'],
  ['broadsword', fierce],
  ['sight-disabled', worse],
  ['broken-arrow', worse],
  ['archery-target', worse],
  ['cracked-shield', worse],
  ['snail', worse],
  ['broken-heart', worse],
  ['drop', '#c0303c'],
  ['small-fire', fierce],
  ['poison-bottle', '#6f9a3a'],
  ['shouting', '#e0a02a'],
  ['wingfoot', better],
];

/** What players look for: a picture, and its name below. */
const resources = {
  yinliang: [things.coins('#dfe6ee', '#ffffff'), '银两', 'Silver'],
  yuanbao: [things.ingot('#ffc53a'), '元宝', 'Ingots'],
  yinghun: [things.soul('#7ac8ff', '#ffffff'), '英魂', 'Souls'],
  wujiang: [things.helmet('#c8402f', '#ffc53a'), '武将', 'Heroes'],
  zhuangbei: [things.sword('#3f9c7f', '#ffc53a'), '装备', 'Equipment'],
  fuwen: [things.rune('#8a5cd0', '#ffe9a0'), '兵符', 'Runes'],
} as const;

export const pictures: Pictures = {
  ...each(
    'roleInfo/buff_*.png',
    effects.map((_, i) => i + 1),
    (number) => picture(52, 52, () => at(0, 0, buffSign(...effects[number - 1]!), 52 / 34)),
  ),
  ...each('cn/roleInfo/resicon/*.png', Object.keys(resources) as (keyof typeof resources)[], (name) =>
    picture(186, 150, (width, height, language) => {
      const [thing, chinese, english] = resources[name];
      const isChinese = language === 'cn' || language === 'tw';
      return [
        rect(3, 3, width - 6, height - 6, 16, down('#fff8e6', '#f0d9a8'), line(4, '#8a5a2c')),
        at(46, 8, thing, 0.94),
        rect(12, height - 42, width - 24, 32, 10, down('#8b4a2c', '#5b2f1c')),
        text(width / 2, height - 18, isChinese ? chinese : english, {
          size: 22,
          fill: '#fff0c8',
          stroke: '#3b1a0c',
          width: 4,
        }),
      ].join('');
    }),
  ),
};
