import { Combat } from '../../data/Combat';
import { System } from '../../data/System';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { RoleData } from '../../uikit/panel';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { BagPanel } from '../bag/BagPanel';
import { BagSalePanel } from '../bag/BagSalePanel';
import { ItemInfoPanel } from '../bag/ItemInfoPanel';
import { isComplete } from '../bag/itemButtons';
import { ZhengZhanPanel } from '../campaign/page/ZhengZhanPanel';
import { MainScreen } from '../city/main/MainScreen';
import { MenuPanel } from '../city/main/MenuPanel';
import { HeroBagPanel } from '../heroes/list/HeroBagPanel';
import { HeroTrainPanel } from '../heroes/train/HeroTrainPanel';
import { BattleEndPanel } from '../lineup/result/BattleEndPanel';
import { TaskMoshouPanel } from '../tasks/chapter/TaskMoshouPanel';

/** From this level on nobody is shown where to go. */
const GROWN_UP = 12;
const HAND = 10202;
const SIZE = 0.8;
/** From one panel of the way to the next, at most. */
const ON_THE_WAY = 3000;
/** What a lost battle says where better heroes help. */
const HEROES_HELP = '1';
const OPEN_TASK = 0;

/** On the way from a lost battle to stronger heroes. */
export const Lost = { NOTHING: 0, RESULT: 1, LIST: 2, TRAINING: 3 } as const;
type Lost = (typeof Lost)[keyof typeof Lost];

/** Where the hand points: by default at the middle of a control. */
interface Spot {
  on: Node;
  x?: number;
  y?: number;
}

/** Leads beginners to where something waits for them, while the guide has nothing to show. */
export const SpecialHand = store(
  class {
    LV = GROWN_UP;
    isFail: Lost = Lost.NOTHING;
    /** When the player was last seen on that way. */
    private seenAt = 0;
    private spot?: Spot;
    private hand?: MagicEffect;

    get isHand() {
      return !!this.spot;
    }

    look(isGuided: boolean) {
      const loss = lossNow(this.isFail, clock.time - this.seenAt < ON_THE_WAY);
      if (loss !== this.isFail || spotAfter(loss)) this.seenAt = clock.time;
      this.isFail = loss;
      const isBeginner = RoleData.roleBase.lv < this.LV;
      this.point(isBeginner && !isGuided ? spotFor(this.isFail) : undefined);
    }

    private point(spot: Spot | undefined) {
      if (spot?.on === this.spot?.on && (!spot || this.hand?.parent === spot.on)) return;
      this.hand?.dispose();
      this.spot = spot;
      this.hand = undefined;
      if (!spot) return;
      const { on, x = on.width / 2, y = on.height / 2 + 20 } = spot;
      this.hand = playMagic(on, x, y, HAND, { loop: true, scale: SIZE });
      this.hand.ghost = true;
    }
  },
);

/** How far the player has followed the way, as what is on the stage tells. */
function lossNow(before: Lost, isRecent: boolean): Lost {
  const { data: result } = BattleEndPanel.instance;
  if (BattleEndPanel.instance.inStage()) {
    const isHelped = result?.type === Combat.CAMPAIGN && !result.ret && result.param === HEROES_HELP;
    return isHelped ? Lost.RESULT : Lost.NOTHING;
  }
  if (!before) return before;
  if (HeroTrainPanel.instance.inStage()) return Lost.TRAINING;
  if (HeroBagPanel.instance.inStage()) return before === Lost.TRAINING ? Lost.NOTHING : Lost.LIST;
  return isRecent ? before : Lost.NOTHING;
}

/** Nothing while the next panel is still to come. */
function spotAfter(loss: Lost): Spot | undefined {
  const [result, list, training] = [BattleEndPanel.instance, HeroBagPanel.instance, HeroTrainPanel.instance];
  if (loss === Lost.RESULT && result.inStage()) return { on: result.ui.boxHero };
  if (loss === Lost.LIST && list.inStage()) return { on: list.ui.box, x: 70, y: 80 };
  if (loss !== Lost.TRAINING || !training.inStage()) return undefined;
  const { btnJie, btnUp } = training.ui;
  return { on: btnJie.visible ? btnJie : btnUp };
}

function spotFor(loss: Lost): Spot | undefined {
  if (loss) return spotAfter(loss);
  if (!MenuPanel.instance.inStage()) return undefined;
  return SystemOpen.isRed(System.BAG) ? inBag() : atTasks();
}

/** To fragments that have become a whole hero. */
function inBag(): Spot | undefined {
  const bag = BagPanel.instance;
  if (!bag.inStage()) return { on: MenuPanel.instance.ui.btnBag };
  if (BagSalePanel.instance.inStage()) return { on: BagSalePanel.instance.ui.btnSale };
  if (ItemInfoPanel.instance.inStage()) return { on: ItemInfoPanel.instance.ui.buttons[1] };
  const { btnMainType, spScroll } = bag.ui;
  if (btnMainType.selected !== BagPanel.MAIN_TYPE_3) return { on: btnMainType.item(BagPanel.MAIN_TYPE_3)! };
  const index = bag.datas.findIndex((item) => item && isComplete(item, item.cnt));
  const cell = index < 0 ? undefined : spScroll.rowOf(index);
  return cell && { on: cell };
}

/** To the main tasks, and from elsewhere to the city, where they begin. */
function atTasks(): Spot | undefined {
  const tasks = TaskMoshouPanel.instance;
  if (tasks.inStage()) {
    const open = tasks.datas.tasks.findIndex(({ state }) => state === OPEN_TASK);
    return { on: tasks.ui.tasks[open]?.btnGo ?? tasks.ui.btnGet };
  }
  if (MainScreen.instance.inStage()) {
    const { imgHang } = MainScreen.instance.ui;
    return imgHang.visible ? { on: imgHang } : undefined;
  }
  return ZhengZhanPanel.instance.inStage() ? undefined : { on: MenuPanel.instance.ui.btnCity };
}
