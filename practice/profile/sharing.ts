// Who tells others about the game is rewarded for it, so many times a day.
import { ItemConst } from '../../src/data/ItemConst';
import { answer, Deed, day, deed, type Player, reward } from '../kit';
import { listOf } from '../role';

const MOST = 3;
const goods = { [ItemConst.ITEM_ZUANSHI]: 20, [ItemConst.ITEM_GOLD]: 20_000 };
/** The host has said that it is done; before that the player has only begun. */
const DONE = 2;

const shared = day.state('sharing', () => ({ count: 0 }));
const send = (player: Player) =>
  player.send.GC_DAILYSHARE_QUERY({
    shares: [{ finishCnt: shared(player).count, maxCnt: MOST, itemData: listOf(goods) }],
  });

answer({
  CG_DAILYSHARE_QUERY: send,
  CG_DAILYSHARE_SET(player, _kind, _platform, _appId, step) {
    const mine = shared(player);
    if (step !== DONE || mine.count >= MOST) return;
    mine.count++;
    deed(player, Deed.SHARING);
    reward(player, goods);
    send(player);
  },
});
