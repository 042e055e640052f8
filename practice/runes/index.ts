// Runes: those in the bag, and what can be done with them.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { greet, helps, inPieces, playersHere, switches } from '../kit';
import { keepApart } from '../role';
import { ordinary, putRune, runesIn } from './bag';
import { runeInfo } from './rune';

greet((player) =>
  inPieces(runesIn(player), (piece) =>
    player.send.GC_FUWEN_BAG_LIST({ items: piece.map(({ index, rune }) => runeInfo(rune, index)) }),
  ),
);

keepApart(ItemConst.MAINTYPE_FUWEN, (player, id, count) => {
  for (let i = 0; i < count; i++) putRune(player, { id });
});

const CROWD = 800;
switches('runes', {
  crowd: {
    about: 'Everybody has 800 runes',
    run() {
      for (const player of playersHere())
        for (let i = runesIn(player).length; i < CROWD; i++) putRune(player, { id: ordinary[i % ordinary.length].id });
    },
  },
});

helps({
  [Help.RUNE_MELTING]: [
    '兵符合成',
    '放入两到五枚同阶兵符，可以熔炼出更高一阶的兵符。',
    '放入的兵符越多，成功率越高；无论成败，材料都会消耗。',
    '每次熔炼都会增加熔炼值，达到1000点可以领取奖励。',
  ],
  [Help.RUNE_RESET]: [
    '兵符重铸',
    '重铸会随机产生新的属性与技能，满意后点击保存，原有的属性与技能便被替换。',
    '重铸若干次后，会触发一次幸运重铸，必定出现高级技能。',
  ],
  [Help.RUNES]: [
    '兵符',
    '武将达到100级可以携带第一枚兵符，达到7星可以携带第二枚。',
    '兵符可以升级、重铸；天龙符还可以精炼。',
    '不用的兵符可以合成或分解。',
  ],
  [Help.RUNE_REFINING]: [
    '兵符精炼',
    '天龙符共有三次精炼，每次消耗一枚未精炼的天龙符。',
    '精炼后属性大幅提升，并不会失去等级。',
  ],
});
