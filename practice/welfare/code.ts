// Gift codes. Each works once for each player.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events } from '../events/frame';
import { answer, type Goods, state } from '../kit';
import { sendGift } from '../mail';

/**
 * Keys must be in capitals, because what a player types is trimmed and put in capitals before the
 * lookup: ' vip666 ' finds VIP666.
 */
const codes: Readonly<Record<string, Goods>> = {
  SANGUO: { [ItemConst.ITEM_ZUANSHI]: 188, [ItemConst.ITEM_GOLD]: 88_000 },
  VIP666: { [ItemConst.ITEM_ZHAOJINLIN]: 6, [ItemConst.ITEM_YINGHUN]: 6666 },
};
const used = state('codes', () => ({ codes: [] as string[] }));

events({ [Panel.GIFT_CODE]: { name: '兑换码', show() {} } });

answer({
  CG_CDK(player, typed) {
    const code = typed.trim().toUpperCase();
    const mine = used(player).codes;
    if (!Object.hasOwn(codes, code)) return player.refuse('兑换码不正确，试试 SANGUO');
    if (mine.includes(code)) return player.refuse('兑换码已使用');
    // Noted before the mail goes out, so the same code typed again meets the refusal above. A
    // wrong code is refused earlier and leaves no trace in the list.
    mine.push(code);
    sendGift(player, '兑换码', '您的礼物已经送到，请查收！', codes[code]);
    player.send.GC_CDK();
    player.send.GC_BROADCAST({ content: '兑换成功' });
  },
});
