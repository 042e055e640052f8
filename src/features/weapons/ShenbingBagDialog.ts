import { rarityInk } from '../../uikit/kit/colours';
import { BasePanel, Msg, only, type ReceivedFields, type ShenbingInfo } from '../../uikit/panel';
import { lookAgain } from './bearers';
import { ShenbingBagDialogScene } from './ShenbingBagDialog.scene';
import { ShenbingDetail } from './ShenbingDetail';
import { ShenbingPanel } from './ShenbingPanel';
import { canWake, forHero, isAwake } from './weapons';

/** By the tabs; the first one has all. */
const RARITIES = [0, 7, 6, 5];
const ASLEEP = rarityInk[0];

/** All divine weapons, for the hero who is looked at. */
export class ShenbingBagDialog extends BasePanel<typeof ShenbingBagDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenbingBagDialogScene;
  private weapons: readonly ShenbingInfo[] = [];

  protected override query() {
    return Msg.CG_SHENBING_HERO_SELECT_QUERY();
  }
  GC_SHENBING_HERO_SELECT_QUERY({ shenbings }: ReceivedFields['GC_SHENBING_HERO_SELECT_QUERY']) {
    this.weapons = shenbings.toSorted(forHero);
    this.answered();
  }
  /** One has woken meanwhile. */
  askAgain() {
    this.renew();
  }

  protected override onFirst() {
    this.ui.tabs.selected = 0;
    this.press('tabs', () => this.refresh());
  }
  protected override onHide() {
    lookAgain();
  }

  override onShow() {
    const { tabs, list } = this.ui;
    const wanted = RARITIES[tabs.selected];
    const shown = this.weapons.filter(({ rare }) => !wanted || rare === wanted);
    list.about = wanted;
    list.show(shown, (row, weapon) => {
      const awake = isAwake(weapon);
      const [bearer] = weapon.putOnHero;
      row.weapon.setItemData(weapon);
      row.weapon.setTopText(awake ? weapon.lv : '');
      row.weapon.setGray(!awake);
      row.txtName.text = weapon.name;
      row.txtName.color = awake ? (RARITY_INK[weapon.rare] ?? ASLEEP) : ASLEEP;
      row.weapon.setLock(!awake);
      row.txtZdl.rawText = Math.round(weapon.zhandouli);
      row.hero.visible = row.txtHero.visible = !!bearer;
      row.hero.setItemData(bearer);
      row.txtHero.text = bearer?.name ?? '';
      row.canWake.visible = !awake && canWake(weapon);
      this.press(row, () => {
        if (awake) ShenbingDetail.instance.show(weapon);
        else ShenbingPanel.instance.show(weapon.shenBingID);
      });
    });
  }
}

const RARITY_INK: Readonly<Record<number, string>> = { 5: rarityInk[4], 6: rarityInk[5], 7: rarityInk[6] };
