import { SoundManager } from '../../../base/SoundManager';
import type { Node } from '../../../engine/Node';
import type { Owner } from '../../../engine/owner';
import type { ViewOf } from '../../../engine/scene';
import { after, isRunning } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { burst } from '../../../gamekit/growth/celebrate';
import { set } from '../../../uikit/panel';
import { showDot } from '../../../uikit/panels/newsDots';
import { ActivityIcons, showIconNews } from './ActivityIcons';
import { type ActivityIcon, RIGHT } from './activityList';
import type { MainScreenScene } from './MainScreen.scene';
import { YunyingIcon } from './YunyingIcon';

const FOLD = 200;
/** An event that is new comes when the others are in their places. */
const BEFORE_NEW = 500;
const GROWTH = 350;
/** Icons in a row of the left grid, and the steps from one to the next. */
const LINE_CNT = 5;
const STEP_X = 105;
const STEP_Y = 115;
/** Where the left grid begins, beside the button that folds it away. */
const GRID_X = 62;
/** More rows would hide the city, so whatever comes after these waits behind "more". */
const ROWS = 2;
const FEW = ROWS * LINE_CNT;
/** Above and below the whole grid: the player's own bar, and what is said in the world. */
const BESIDE = 306;
/** So many rows come down to what stands at the left below. */
const ROWS_ABOVE_LEFT = 6;
/** In the column at the right: more would come down to the tasks. */
const COLUMN = 4;

type Fold = ViewOf<typeof MainScreenScene>['btnGrid'];

/** The icons of events: a grid at the left and a column at the right, and both can be folded away to see the city. */
export class EventIcons {
  private isGridShown = true;
  private isColumnShown = true;
  private isAllShown = false;
  /** The guide has unfolded it, not the player. */
  private isLent = false;
  private grid: readonly YunyingIcon[] = [];
  private icons: readonly YunyingIcon[] = [];
  /** What the icons stand for. */
  private events?: readonly ActivityIcon[];
  /** Events that were here when the player was. */
  private readonly known = new Set<number>();

  constructor(private readonly ui: ViewOf<typeof MainScreenScene>) {}

  show(datas: readonly ActivityIcon[]) {
    if (datas === this.events) return;
    this.events = datas;
    for (const icon of this.icons) icon.destroy();
    const { boxYyIcons, boxYunying1, boxSubyy1 } = this.ui;
    const column = datas.filter(({ pos }) => pos === RIGHT).slice(0, COLUMN);
    const grid = datas.filter((data) => !column.includes(data));
    const right = column.map((data, i) =>
      set((i ? boxSubyy1 : boxYunying1).add(new YunyingIcon(data)), { y: i && (i - 1) * STEP_Y }),
    );
    this.grid = grid.map((data, i) => set(boxYyIcons.add(new YunyingIcon(data)), cellAt(i)));
    this.icons = [...right, ...this.grid];
    this.arrange(0);
  }

  /** What has come since the player was last here bursts into its place as soon as he stands in the city. */
  greetNew(shown: Owner) {
    const { known } = this;
    const unknown = () => (known.size ? this.icons.filter(({ icon, active }) => active && !known.has(icon.id)) : []);
    for (const icon of unknown()) icon.alpha = 0;
    // What is said in the world meanwhile does not keep them waiting.
    if (isRunning(shown, 'new events')) return;
    after(shown, 'new events', BEFORE_NEW, () => {
      const news = unknown();
      // Also those behind "more": whoever looks there has not waited for them.
      for (const { icon } of this.icons) known.add(icon.id);
      if (!news.length) return;
      for (const icon of news) {
        set(icon, { alpha: 1, swell: 0.2 });
        tween(icon, icon, { swell: 1 }, GROWTH, { ease: 'backOut' });
        burst(icon);
      }
      SoundManager.playUISound('tip');
    });
  }

  /** For the guide. What stands behind "more" is shown until `putBack`. */
  of(id: number) {
    const found = this.icons.find(({ icon }) => icon.id === id);
    if (found && !found.active) {
      this.showAll();
      this.isLent = true;
    }
    return found;
  }
  putBack() {
    if (this.isLent) this.showAll();
  }

  /** The whole grid, over the city, or its first rows alone. */
  showAll() {
    this.isLent = false;
    this.isAllShown = !this.isAllShown;
    this.arrange(FOLD);
  }

  foldGrid(isShown = !this.isGridShown) {
    if (isShown === this.isGridShown) return;
    this.isGridShown = isShown;
    this.arrange(FOLD);
  }
  /** The first one of the column stays. */
  foldColumn(isShown = !this.isColumnShown) {
    if (isShown === this.isColumnShown) return;
    this.isColumnShown = isShown;
    this.arrange(FOLD);
  }

  private arrange(ms: number) {
    const { boxYyIcons, boxSubyy1, btnGrid, btnColumn, imgBg } = this.ui;
    const { isGridShown, isColumnShown } = this;
    const more = boxSubyy1.children.length;
    boxYyIcons.ghost = !isGridShown;
    move(boxYyIcons, { x: isGridShown ? GRID_X : -GRID_X - LINE_CNT * STEP_X }, ms);
    btnGrid.visible = this.grid.length > 0;
    this.arrangeFurther(ms);
    turn(btnGrid, isGridShown ? 180 : 0, isGridShown, boxYyIcons);

    boxSubyy1.ghost = !isColumnShown;
    move(boxSubyy1, { y: isColumnShown ? STEP_Y : 0, alpha: Number(isColumnShown) }, ms);
    const end = isColumnShown ? STEP_Y * (more + 1) : STEP_Y;
    btnColumn.visible = imgBg.visible = more > 0;
    move(btnColumn, { y: end }, ms);
    move(imgBg, { height: end + btnColumn.height + 16 }, ms);
    turn(btnColumn, isColumnShown ? -90 : 90, isColumnShown, boxSubyy1);
  }

  private arrangeFurther(ms: number) {
    const { btnMore, board, boxLeft, boxYyIcons, height } = this.ui;
    const { grid } = this;
    const isLong = grid.length > FEW;
    const isAllShown = isLong && this.isAllShown;
    const further = isLong ? grid.slice(FEW - 1) : [];
    for (const icon of further) {
      const isNew = isAllShown && !icon.active;
      icon.active = isAllShown;
      if (isNew && ms) tween(icon, set(icon, { alpha: 0 }), { alpha: 1 }, ms);
    }
    btnMore.visible = isLong;
    btnMore.label.text = isAllShown ? '收起' : '更多';
    // What stands so far back can wait, whatever it is.
    showDot(btnMore.dot, !isAllShown && further.some(({ icon }) => ActivityIcons.isNews(icon)), true);
    const { x, y } = cellAt(isAllShown ? grid.length : FEW - 1);
    set(btnMore, { x: x + 3, y });
    const rows = Math.ceil((grid.length + 1) / LINE_CNT);
    set(board, { visible: isAllShown, width: LINE_CNT * STEP_X + 8, height: rows * STEP_Y + 14 });
    boxYyIcons.scale = isAllShown ? Math.min(1, (height - BESIDE) / board.height) : 1;
    boxLeft.visible = !(isAllShown && this.isGridShown && rows > ROWS_ABOVE_LEFT);
  }
}

const cellAt = (i: number) => ({ x: (i % LINE_CNT) * STEP_X, y: Math.floor(i / LINE_CNT) * STEP_Y });

function move<N extends Node>(node: N, to: Partial<Pick<Node, 'x' | 'y' | 'alpha' | 'height'>>, ms: number) {
  if (ms) tween(node, node as Node, to, ms);
  else set(node as Node, to);
}

/** Points to where the icons go, and tells of what is new among those that it hides. */
function turn(fold: Fold, angle: number, isShown: boolean, icons: Node) {
  fold.arrow.rotation = angle;
  const hidden = icons.children.flatMap((icon) => (icon instanceof YunyingIcon ? [icon.icon] : []));
  showIconNews(fold.dot, hidden, !isShown);
}
