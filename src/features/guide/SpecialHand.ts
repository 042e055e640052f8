import { Combat } from '../../data/Combat';
import { System } from '../../data/System';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import { betterGear } from '../../gamekit/bags/betterGear';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import { keepHand } from '../../uikit/figures/keepHand';
import { Panel, PanelManager, RoleData } from '../../uikit/panel';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { BagSalePanel } from '../bag/item/BagSalePanel';
import { ItemInfoPanel } from '../bag/item/ItemInfoPanel';
import { isComplete } from '../bag/item/itemButtons';
import { BagPanel } from '../bag/page/BagPanel';
import { ZhengZhanPanel } from '../campaign/page/ZhengZhanPanel';
import { MainScreen } from '../city/main/MainScreen';
import { MenuPanel } from '../city/main/MenuPanel';
import { HeroBagPanel } from '../heroes/list/HeroBagPanel';
import { HeroTrainPanel } from '../heroes/train/HeroTrainPanel';
import { HeroUpgradePanel } from '../heroes/train/HeroUpgradePanel';
import { canPay } from '../heroes/train/trainingState';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
import { BattleEndPanel } from '../lineup/result/BattleEndPanel';
import { TaskMoshouPanel } from '../tasks/chapter/TaskMoshouPanel';
import { partOf } from './lists';

/** From this level on nobody is shown where to go, and from that one on not even after a defeat. */
const GROWN_UP = 12;
const EXPERIENCED = 40;
/** From one panel of the way to the next, at most. */
const ON_THE_WAY = 3000;
/** What a lost battle says where better heroes help. */
const HEROES_HELP = '1';
/** Nobody goes through the list for one level: whoever trains goes ahead by so many. */
const AHEAD = 5;
const OPEN_TASK = 0;
const DONE_TASK = 1;

/** On the way to stronger heroes, which may begin with a lost battle. */
export const Lost = { NOTHING: 0, RESULT: 1, LIST: 2, TRAINING: 3 } as const;
type Lost = (typeof Lost)[keyof typeof Lost];

/** Leads beginners to where something waits for them, while the guide has nothing to show. */
export const SpecialHand = store(
  class {
    LV = GROWN_UP;
    isFail: Lost = Lost.NOTHING;
    /** When the player was last seen on that way. */
    private seenAt = 0;
    /** The hero in training, and up to which level. */
    private pupil = { index: -1, goal: 0 };
    /** Tasks to which he was sent since the last fight. Whoever did not do one is not sent there again and again. */
    private readonly seenTasks = new Set<number>();
    private task?: number;
    /** When he was last seen before them. */
    private sentAt = Number.NEGATIVE_INFINITY;

    /** Whoever has come so far finds his way alone. */
    get isOver() {
      return RoleData.roleBase.lv >= EXPERIENCED;
    }

    look(isGuided: boolean) {
      const loss = lossNow(this.isFail || this.sentTo, clock.time - this.seenAt < ON_THE_WAY);
      if (loss !== this.isFail || loss === Lost.TRAINING || (loss && spotAfter(loss))) this.seenAt = clock.time;
      this.isFail = loss;
      this.followTasks();
      const isShown = !isGuided && RoleData.roleBase.lv < (this.isFail ? EXPERIENCED : this.LV);
      keepHand(this, isShown ? this.spot : undefined);
    }

    /** A task may lead to the heroes as well. */
    private get sentTo(): Lost {
      const isSent = RoleData.roleBase.lv < this.LV && clock.time - this.sentAt < ON_THE_WAY;
      return isSent && HeroBagPanel.instance.inStage() ? Lost.LIST : Lost.NOTHING;
    }

    private get spot(): Node | undefined {
      if (this.isFail === Lost.TRAINING) return this.inTraining();
      return this.isFail ? spotAfter(this.isFail) : spotFor(this.seenTasks);
    }

    /** The same hero until he is level with the best or well ahead, or can't be paid for any more; then back to the others. */
    private inTraining(): Node | undefined {
      const { hero, now } = HeroWatch;
      if (!hero || !now) return undefined;
      if (HeroUpgradePanel.instance.inStage()) return HeroUpgradePanel.instance.ui.btnUp;
      if (this.pupil.index !== hero.index) {
        const best = Math.max(...fighters().map(({ lv }) => lv));
        this.pupil = { index: hero.index, goal: Math.max(best, now.lv + AHEAD) };
      }
      if (betterGear(hero).size) return HeroMainPanel.instance.ui.btnPut;
      const { btnJie, btnUp } = HeroTrainPanel.instance.ui;
      if (now.lv < this.pupil.goal && canPay(now, hero.maxQuality)) return btnJie.visible ? btnJie : btnUp;
      return HeroMainPanel.instance.ui.btnBack;
    }

    private followTasks() {
      if (BattleEndPanel.instance.inStage()) this.seenTasks.clear();
      if (PanelManager.getPanel(Panel.TASKS)?.inStage()) this.sentAt = clock.time;
      if (TaskMoshouPanel.instance.inStage()) {
        this.sentAt = clock.time;
        this.task = taskFor(this.seenTasks)?.taskId;
      } else if (this.task !== undefined) {
        this.seenTasks.add(this.task);
        this.task = undefined;
      }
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
  if (HeroTrainPanel.instance.inStage()) return before && Lost.TRAINING;
  // Without material for it there is nothing to show.
  if (HeroBagPanel.instance.inStage()) return before && growing() ? Lost.LIST : Lost.NOTHING;
  // Whoever has tapped the result away finds the same way from the menu.
  const isOnTheWay = before === Lost.RESULT ? !!growing() : isRecent;
  return isOnTheWay ? before : Lost.NOTHING;
}

const fighters = () => HeroBag.getActiveHerosInHeroBag().filter(({ index }) => HeroBag.fightList.has(index));
/** Of those who fight and could be better, the one who is furthest behind. */
const growing = () =>
  fighters()
    .filter(({ index }) => HeroBag.fightList.get(index)?.isDot === 1)
    .sort((a, b) => a.lv - b.lv)[0];

/** Nothing while the next panel is still to come. */
function spotAfter(loss: Lost): Node | undefined {
  if (loss === Lost.LIST) return HeroBagPanel.instance.inStage() ? toFighter() : undefined;
  if (BattleEndPanel.instance.inStage()) return BattleEndPanel.instance.ui.boxHero;
  return MenuPanel.instance.inStage() ? MenuPanel.instance.ui.btnHero : undefined;
}

function toFighter(): Node | undefined {
  const { box } = HeroBagPanel.instance.ui;
  const hero = growing();
  return hero && box.rowOf(box.items.indexOf(hero));
}

function spotFor(seenTasks: ReadonlySet<number>): Node | undefined {
  if (!MenuPanel.instance.inStage()) return undefined;
  if (SystemOpen.isRed(System.BAG)) return inBag();
  return inSmithy() ?? atTasks(seenTasks);
}

/** Whoever has come so far does not leave before he has made something stronger. */
function inSmithy(): Node | undefined {
  const smithy = PanelManager.getPanel(Panel.STRENGTHENING);
  if (!smithy?.inStage() || !partOf(smithy.ui, 'redBtnStrength')?.visible) return undefined;
  return partOf(smithy.ui, 'btnAutoStrength');
}

/** To fragments that have become a whole hero. */
function inBag(): Node | undefined {
  const bag = BagPanel.instance;
  if (!bag.inStage()) return MenuPanel.instance.ui.btnBag;
  if (BagSalePanel.instance.inStage()) return BagSalePanel.instance.ui.btnSale;
  if (ItemInfoPanel.instance.inStage()) return ItemInfoPanel.instance.ui.buttons[1];
  const { btnMainType, spScroll } = bag.ui;
  if (btnMainType.selected !== BagPanel.MAIN_TYPE_3) return btnMainType.item(BagPanel.MAIN_TYPE_3)!;
  const index = bag.datas.findIndex((item) => item && isComplete(item, item.cnt));
  return index < 0 ? undefined : spScroll.rowOf(index);
}

/** To the main tasks, and from elsewhere to the city, where they begin. */
function atTasks(seen: ReadonlySet<number>): Node | undefined {
  const tasks = TaskMoshouPanel.instance;
  const task = taskFor(seen);
  if (tasks.inStage()) {
    const { ui, datas } = tasks;
    if (task) return ui.tasks[datas.tasks.indexOf(task)].btnGo;
    return ui.btnGet.disabled ? ui.btnClose : ui.btnGet;
  }
  const { btnCity, btnZhengZhan } = MenuPanel.instance.ui;
  if (MainScreen.instance.inStage()) {
    const { imgHang } = MainScreen.instance.ui;
    const isWorthIt = task || !tasks.datas || tasks.datas.finishCnt >= tasks.datas.maxCnt;
    return imgHang.visible && isWorthIt ? imgHang : btnZhengZhan;
  }
  return ZhengZhanPanel.instance.inStage() ? ZhengZhanPanel.instance.nextForBeginners : btnCity;
}

/** What is still to be done, and then what that has brought. */
function taskFor(seen: ReadonlySet<number>) {
  const { tasks = [] } = TaskMoshouPanel.instance.datas ?? {};
  return (
    tasks.find(({ state, taskId }) => state === OPEN_TASK && !seen.has(taskId)) ??
    tasks.find(({ state }) => state === DONE_TASK)
  );
}
