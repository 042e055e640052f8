import { Combat } from '../../data/Combat';
import { System } from '../../data/System';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';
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
import { canPay } from '../heroes/train/trainingState';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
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
const DONE_TASK = 1;

/** On the way to stronger heroes, which may begin with a lost battle. */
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
    /** He has been led to a hero, and is still among them. */
    private isThrough = false;
    /** Tasks to which he was sent since the last fight. Whoever did not do one is not sent there again and again. */
    private readonly seenTasks = new Set<number>();
    private task?: number;
    private spot?: Spot;
    private hand?: MagicEffect;

    get isHand() {
      return !!this.spot;
    }

    /** A hero has grown: that was what the way led to. */
    GC_HERO_LEVEL_UP() {
      this.isThrough = true;
    }
    GC_HERO_UPGRADE_DO() {
      this.isThrough = true;
    }

    look(isGuided: boolean) {
      if (!isAmongHeroes()) this.isThrough = false;
      const loss = this.isThrough ? Lost.NOTHING : lossNow(this.isFail, clock.time - this.seenAt < ON_THE_WAY);
      if (this.isFail === Lost.TRAINING && !loss) this.isThrough = true;
      if (loss !== this.isFail || spotAfter(loss)) this.seenAt = clock.time;
      this.isFail = loss;
      this.followTasks();
      const isBeginner = RoleData.roleBase.lv < this.LV;
      this.point(isBeginner && !isGuided ? spotFor(this.isFail, this.seenTasks) : undefined);
    }

    private followTasks() {
      if (BattleEndPanel.instance.inStage()) this.seenTasks.clear();
      if (TaskMoshouPanel.instance.inStage()) this.task = taskFor(this.seenTasks)?.taskId;
      else if (this.task !== undefined) {
        this.seenTasks.add(this.task);
        this.task = undefined;
      }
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
  // Without material for it there is nothing to show.
  if (HeroTrainPanel.instance.inStage()) {
    return before && (!HeroWatch.now || nextStep()) ? Lost.TRAINING : Lost.NOTHING;
  }
  if (HeroBagPanel.instance.inStage()) return before !== Lost.TRAINING && growing() ? Lost.LIST : Lost.NOTHING;
  return isRecent ? before : Lost.NOTHING;
}

const isAmongHeroes = () => HeroBagPanel.instance.inStage() || HeroMainPanel.instance.inStage();
/** Of those who fight and could be better, the one who is furthest behind. */
const growing = () =>
  HeroBag.getActiveHerosInHeroBag()
    .filter(({ index }) => HeroBag.fightList.get(index)?.isDot === 1)
    .sort((a, b) => a.lv - b.lv)[0];

/** Nothing while the next panel is still to come. */
function spotAfter(loss: Lost): Spot | undefined {
  const [result, list, training] = [BattleEndPanel.instance, HeroBagPanel.instance, HeroTrainPanel.instance];
  if (loss === Lost.RESULT && result.inStage()) return { on: result.ui.boxHero };
  if (loss === Lost.LIST && list.inStage()) return toFighter();
  return loss === Lost.TRAINING && training.inStage() ? nextStep() : undefined;
}

function toFighter(): Spot | undefined {
  const { box } = HeroBagPanel.instance.ui;
  const hero = growing();
  const row = hero && box.rowOf(box.items.indexOf(hero));
  return row && { on: row };
}

/** The level or the grade that the player can pay for. */
function nextStep(): Spot | undefined {
  const { hero, now } = HeroWatch;
  const { btnJie, btnUp } = HeroTrainPanel.instance.ui;
  return hero && now && canPay(now, hero.maxQuality) ? { on: btnJie.visible ? btnJie : btnUp } : undefined;
}

function spotFor(loss: Lost, seenTasks: ReadonlySet<number>): Spot | undefined {
  if (loss) return spotAfter(loss);
  if (!MenuPanel.instance.inStage()) return undefined;
  return SystemOpen.isRed(System.BAG) ? inBag() : atTasks(seenTasks);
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
function atTasks(seen: ReadonlySet<number>): Spot | undefined {
  const tasks = TaskMoshouPanel.instance;
  const task = taskFor(seen);
  if (tasks.inStage()) {
    const { ui, datas } = tasks;
    if (task) return { on: ui.tasks[datas.tasks.indexOf(task)].btnGo };
    return { on: ui.btnGet.disabled ? ui.btnClose : ui.btnGet };
  }
  const { btnCity, btnZhengZhan } = MenuPanel.instance.ui;
  if (MainScreen.instance.inStage()) {
    const { imgHang } = MainScreen.instance.ui;
    const isWorthIt = task || !tasks.datas || tasks.datas.finishCnt >= tasks.datas.maxCnt;
    return { on: imgHang.visible && isWorthIt ? imgHang : btnZhengZhan };
  }
  return ZhengZhanPanel.instance.inStage() ? undefined : { on: btnCity };
}

/** What is still to be done, and then what that has brought. */
function taskFor(seen: ReadonlySet<number>) {
  const { tasks = [] } = TaskMoshouPanel.instance.datas ?? {};
  return (
    tasks.find(({ state, taskId }) => state === OPEN_TASK && !seen.has(taskId)) ??
    tasks.find(({ state }) => state === DONE_TASK)
  );
}
