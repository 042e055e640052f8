/*
 * Prepares four views of the spirit panels to be captured. Three of them first put spirits into
 * the weapon of the hero with the most stars; the book needs no such start.
 */
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { QiLingBagPanel } from './QiLingBagPanel';
import { QiLingPanel } from './QiLingPanel';
import { QiLingSelectPanel } from './QiLingSelectPanel';
import { fitting } from './spirits';
import { ZhuLingPanel } from './ZhuLingPanel';

const WEAPON = 1;
/** The one in red equipment. */
const greatest = () => HeroBag.getActiveHeros().toSorted((a, b) => b.star - a.star)[0];
/**
 * A function rather than a constant, because the heroes are looked up when a view runs and not
 * when the module loads.
 */
const place = () => ({ heroId: greatest().id, heroIndex: greatest().index, subType: WEAPON, slot: 1 });

async function withSpirits() {
  const { id, index } = greatest();
  // One spirit of each of two kinds, as a piece does not take the same kind twice. A missing
  // second one is sent as id 0, but the first must exist, since its source is returned.
  const [dragon, tiger] = [1, 2].map((kind) =>
    fitting(WeaponSpiritBag.list, WEAPON).find(({ qilingType }) => qilingType === kind),
  );
  Msg.CG_HERO_EQUIP_QUERY(id, index);
  Msg.CG_QILING_PUT(id, index, WEAPON, 1, dragon?.id ?? 0);
  Msg.CG_QILING_PUT(id, index, WEAPON, 2, tiger?.id ?? 0);
  await passed(500);
  return dragon!.source;
}

shots({
  async spirits() {
    await withSpirits();
    await opened(QiLingPanel.instance, (one) => one.show(greatest().index, WEAPON), 800);
  },
  async spiritChoice() {
    await withSpirits();
    await opened(QiLingSelectPanel.instance, (one) => one.show(place()), 500);
  },
  async spiritFeeding() {
    const spirit = await withSpirits();
    await opened(ZhuLingPanel.instance, (one) => one.show(place(), spirit), 500);
  },
  spiritBook: () => opened(QiLingBagPanel.instance, (one) => one.open(), 500),
});
