import { ItemConst } from '../../../data/ItemConst';
import { store } from '../../../engine/store';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { DataHero } from '../../../gamekit/cells/GridData';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { type DrillBuffInfo, type HeroBriefInfo, type ItemInfo, Msg, type ReceivedFields } from '../../../uikit/panel';

/** What the goddesses do for tokens. */
export const Aid = { REVIVE: 1, HEAL: 2, BLESS: 3 } as const;
export type Aid = (typeof Aid)[keyof typeof Aid];

/** What is left of the heroes in the drill, and how the goddesses help them. */
export const DrillData = store(
  class {
    buffs: readonly DrillBuffInfo[] = [];
    heros: readonly HeroBriefInfo[] = [];
    private readonly prices = new Map<number, number>();
    /** The token, and what one costs in ingots. */
    private useItem?: ItemInfo;
    private price = 0;

    GC_DRILL_ATTR_INFO({ buffs, prices, ticket, price }: ReceivedFields['GC_DRILL_ATTR_INFO']) {
      this.buffs = buffs;
      for (const { type, consume } of prices) this.prices.set(type, consume);
      this.useItem = ticket;
      this.price = price;
    }

    GC_DRILL_HERO({ heros, isFirst }: ReceivedFields['GC_DRILL_HERO']) {
      this.heros = isFirst ? heros : [...this.heros, ...heros];
    }

    /** Those whom a goddess can help: the fallen, or the wounded. */
    getHeros(help: Aid) {
      return this.heros.filter(({ hp, hpMax }) => (help === Aid.REVIVE ? hp <= 0 : hp > 0 && hp < hpMax));
    }

    /** Those who can still fight. */
    getFightHeros() {
      return this.heros.filter(({ hp }) => hp > 0).map((hero) => new DataHero(hero));
    }

    getPrice(help: Aid) {
      return this.prices.get(help) ?? 0;
    }

    getBuff(type: number) {
      return this.buffs.find((buff) => buff.type === type);
    }

    get tickets() {
      return ItemBag.getCountByID(ItemConst.ITEM_GUOGUAN_ID);
    }

    /** More tokens, once the server has told what they cost. */
    buy() {
      if (this.useItem)
        buyItem(this.useItem, { price: this.price, owned: () => this.tickets }, (count) =>
          Msg.CG_DRILL_BUY_TICKET(count),
        );
    }
  },
);
