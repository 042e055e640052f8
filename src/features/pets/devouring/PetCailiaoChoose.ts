/*
 * Lets the player put together a meal of several materials whose counts add up to `cnt`. `show`
 * keeps the request and the answer to `query` brings the materials. Touching a cell makes it
 * current, and the slider then changes its count. Every change replaces `chosen` with a new map
 * and draws again through `onShow`; the confirm button hands that map to `done`.
 */
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { ink } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { type Meal, NOTHING, roomFor, sizeOf, withCount, without } from './mealChoice';
import { PetCailiaoChooseScene } from './PetCailiaoChoose.scene';

/** Beside the slider. */
const BESIDE = 2;

/** The player chooses what a beast shall devour, exactly as much as it needs. */
export class PetCailiaoChoose extends BasePanel<typeof PetCailiaoChooseScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetCailiaoChooseScene;
  private cnt = 0;
  private petID = 0;
  private done?: (meal: Meal) => void;
  private petData: readonly ItemInfo[] = [];
  /** Stays when the dialog closes. */
  private chosen: Meal = NOTHING;
  /** The material whose count the slider changes, 0 for none. */
  private current = 0;

  /**
   * An earlier choice is kept here; `cleanSelect` is what empties it.
   */
  show(cnt: number, petID: number, done: (meal: Meal) => void) {
    this.cnt = cnt;
    this.petID = petID;
    this.done = done;
    this.present();
  }

  /** Nothing is chosen any more. */
  cleanSelect() {
    this.chosen = NOTHING;
    this.current = 0;
    this.refresh();
  }

  protected override query() {
    return Msg.CG_PET_SWALLOW_ITEM_SELECT(this.petID);
  }

  GC_PET_SWALLOW_ITEM_SELECT({ petId, materials }: ReceivedFields['GC_PET_SWALLOW_ITEM_SELECT']) {
    // Answers for another pet are dropped, since `petID` may have changed after the question was
    // sent.
    if (petId !== this.petID) return;
    this.petData = materials;
    this.answered();
  }

  protected override onFirst() {
    const { numStep } = this.ui;
    numStep.updateCntPos(BESIDE);
    this.press('btnBack', () => this.close());
    this.press('btnSure', () => {
      this.done?.(this.chosen);
      this.close();
    });
  }

  override onShow() {
    const { heroPanel, empty, txtNote, numStep, txtSelectCnt, btnSure } = this.ui;
    const { chosen, current, cnt } = this;
    empty.visible = !this.petData.length;
    numStep.visible = current !== 0;
    txtNote.visible = !current && this.petData.length > 0;
    txtSelectCnt.rawText = Lang.fill('已选择：{1}', [`${sizeOf(chosen)}/${cnt}`]);
    // Neither too few nor too many will do: with `cnt` 10, a total of 9 keeps the button disabled.
    btnSure.disabled = sizeOf(chosen) !== cnt;
    heroPanel.show(this.petData, ({ bg, info, label, anim }, { id, name, cnt: held }) => {
      const count = chosen.get(id) ?? 0;
      label.setCount(0);
      info.showCountBg(false);
      label.setName(name, ink);
      label.setBottomText(`${count}/${numberFix(held)}`);
      info.setChoose(count > 0);
      anim.setSelect(id === current);
      bg.setClickCallFun(() => this.touch(id));
    });
  }

  private touch(id: number) {
    const { chosen, cnt } = this;
    // Touching the current material again takes it out of the meal. Another one becomes current if
    // there is room or if it is already chosen, and starts again at 1. When the meal is full,
    // touching a new material changes nothing.
    if (id === this.current) {
      this.chosen = without(chosen, id);
      this.current = 0;
    } else if (sizeOf(chosen) < cnt || chosen.has(id)) {
      this.current = id;
      this.chosen = withCount(chosen, id, 1);
      this.showStepper(id);
    }
    this.onShow();
  }

  private showStepper(id: number) {
    const { numStep } = this.ui;
    // The old handler still holds the id of the previous material. Were it left in place, a change
    // reported by the setters below would be written to that one.
    numStep.change = undefined;
    // The others keep their share: with 10 needed, 4 of another material chosen and 8 held, the
    // slider goes up to min(10 - 4, 8) = 6.
    numStep.setMaxCount(roomFor(this.chosen, id, ItemBag.getCountByID(id), this.cnt));
    numStep.setCount(1);
    numStep.change = (count) => {
      this.chosen = withCount(this.chosen, id, count);
      this.onShow();
    };
  }

  protected override onLeft() {
    // The slider is hidden at the next opening, though the chosen counts are still shown.
    this.current = 0;
  }
}
