/*
 * Lets the player pick the pet that fights along in one kind of battle. `showType` keeps the kind
 * and the callback; the answer to `query` brings the pets and the current fighter, from which
 * `onShow` draws the rows. A choice is sent as a request, and its confirmation calls the callback.
 * For `CITY_WAR` the callback runs at once and no request is sent.
 */
import { Combat } from '../../../data/Combat';
import { BasePanel, Lang, Msg, only, type PetInfo, type ReceivedFields, Toast } from '../../../uikit/panel';
import { PetMaxSelectDailog } from '../fullGrown/PetMaxSelectDailog';
import { fightersFirst, isAwake } from '../roster';
import { PetSelectPanelScene } from './PetSelectPanel.scene';

/** Who is told which beast fights: its body and its id. */
type Chosen = (body: number, petID: number) => void;

const SLOT = 1;
/** A description goes on beyond that, but there is no room for it. Words of other languages wrap. */
const LONGEST = 24;
/**
 * A text of 24 characters stays whole; one of 25 becomes its first 24 and three dots.
 */
const shortened = (text: string) =>
  text.length > LONGEST && !Lang.isWordLang() ? `${text.slice(0, LONGEST)}...` : text;

/** The player chooses who fights along, for each kind of battle: `PetSelectPanel.instance.showType(Combat.LEAGUE, ...)` */
export class PetSelectPanel extends BasePanel<typeof PetSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetSelectPanelScene;
  private curType = 0;
  private petList: readonly PetInfo[] = [];
  private curFightPetID = 0;
  private chosen?: Chosen;

  showType(combatType: number, chosen: Chosen) {
    this.curType = combatType;
    this.chosen = chosen;
    this.present();
  }

  protected override query() {
    return Msg.CG_PET_COMBAT_QUERY(this.curType, SLOT);
  }

  override onShow() {
    this.ui.list.show(fightersFirst(this.petList, this.curFightPetID), (row, pet) => {
      const awake = isAwake(pet);
      // Both the order of the rows and their stamps rest on `curFightPetID`, so it has to be set
      // before drawing.
      const isFighting = pet.petID === this.curFightPetID;
      row.cell.setItemData(pet);
      row.cell.setGray(!awake);
      row.txtName.text = pet.name;
      row.txtSkill.rawText = `${Lang.getLang(pet.skill.name)}   Lv.${pet.lv}`;
      row.txtDesc.rawText = shortened(Lang.getLang(pet.skill.desc));
      row.txtNoActive.visible = !awake;
      row.btnFight.visible = awake && !isFighting;
      row.btnFightYet.visible = awake && isFighting;
      this.press(row.cell, () => PetMaxSelectDailog.instance.show(pet));
      this.press(row.imgSearch, () => PetMaxSelectDailog.instance.show(pet));
      this.press(row.btnFightYet, () => Toast.show('该仙灵已上阵'));
      this.ask(row.btnFight, () => this.fight(pet));
    });
  }

  private fight({ petID, body }: PetInfo) {
    // That line-up sends its beast by itself.
    if (this.curType !== Combat.CITY_WAR) return Msg.CG_PET_COMBAT_SET(this.curType, SLOT, petID);
    // No confirmation will come for this kind, so the panel closes and tells the callback itself.
    this.close();
    this.chosen?.(body, petID);
    return false;
  }

  GC_PET_COMBAT_QUERY({ combatType, petId, pets }: ReceivedFields['GC_PET_COMBAT_QUERY']) {
    // An answer for a kind that was asked about earlier must not replace the list of the present
    // one.
    if (combatType !== this.curType) return;
    this.curFightPetID = petId;
    this.petList = pets;
    this.answered();
  }

  GC_PET_COMBAT_SET({ combatType, petId }: ReceivedFields['GC_PET_COMBAT_SET']) {
    if (!this.inStage() || combatType !== this.curType) return;
    this.curFightPetID = petId;
    this.refresh();
    // The callback needs the body, which is looked up in the list by id. An id that isn't in the
    // list calls nobody.
    const pet = this.petList.find(({ petID }) => petID === petId);
    if (pet) this.chosen?.(pet.body, petId);
  }
}
