import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import type { Point } from '../../../engine/Place';
import { tween } from '../../../engine/tweens';
import { keepHand } from '../../../uikit/figures/keepHand';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { set } from '../../../uikit/panel';
import { TowerDefenceStore } from './rules/progress';
import { POOL, type Siege } from './rules/siege';
import type { TowerDefencePanel } from './TowerDefencePanel';

const HAND = 10200;
const words = ['', '花15铜币，请一位武将来帮忙', '把武将拖到路边的石台上'];

/** Shows beginners how to recruit a hero, and then how to bring him to the road. */
export class Lessons {
  private lesson = 0;
  /** Nobody needs them any more. */
  private isKnown = false;

  constructor(private readonly ui: TowerDefencePanel['ui']) {}

  follow({ places, field, held }: Siege) {
    const { Guide_1, Guide_2 } = TowerDefenceStore;
    if (this.isKnown) return;
    if (places.some((hero, i) => hero && i >= POOL)) Guide_2.value = 1;
    this.isKnown = !!Guide_1.value && !!Guide_2.value;
    if (this.isKnown) {
      this.end();
      return;
    }
    let lesson = Guide_1.value ? 2 : 1;
    // He knows by now, or has lost his heroes with the page.
    if (held) lesson = 0;
    else if (lesson === 2 && !places.some((hero) => hero)) lesson = 1;
    const { btn_recruit, item, box_map } = this.ui;
    keepHand(this, lesson === 1 ? btn_recruit : undefined);
    if (lesson === this.lesson) return;
    const { x, y } = field.points[0];
    this.show(lesson, lesson === 2 ? [item[0].toStage(54, 10), box_map.toStage(x, y)] : undefined);
  }

  end() {
    keepHand(this, undefined);
    if (this.lesson) this.show(0);
  }

  /** For a way, a hand leads along it. */
  private show(lesson: number, way?: readonly [from: Point, to: Point]) {
    const { guide, txtGuide, hand } = this.ui;
    this.lesson = lesson;
    end(this);
    guide.visible = !!lesson;
    txtGuide.text = words[lesson];
    keepMagic(hand, 0, 0, way ? HAND : 0);
    if (!way) return;
    const [from, to] = way;
    set<Node>(hand, from);
    tween<Node>(this, hand, to, 1400, { times: Number.POSITIVE_INFINITY, ease: 'sineInOut' });
  }
}
