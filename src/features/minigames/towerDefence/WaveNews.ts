/*
 * Turns the state of a siege into the wave counter, a card about the next foes and a pulsing sign
 * where their road begins. Whoever runs the game passes the siege to follow again and again; two
 * remembered wave numbers keep it from touching the ui when nothing has changed. Calling end
 * forgets both, so the next siege is told from the start.
 */
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { tween } from '../../../engine/tweens';
import { Lang, set } from '../../../uikit/panel';
import { foeSkin } from './files';
import { kinds } from './rules/foes';
import { nextWave, roadOf, type Siege } from './rules/siege';
import type { TowerDefencePanel } from './TowerDefencePanel';

export const WAVES = '波数: {1} / {2}';

/** Says who comes next, and where, until the first of them is there. */
export class WaveNews {
  /** The wave that is told of, if any, and the one that is counted. */
  private told = -1;
  private wave = -1;

  constructor(private readonly ui: TowerDefencePanel['ui']) {}

  follow(siege: Siege) {
    const { ui } = this;
    const { level, batchCount, arrived, coming } = siege;
    if (batchCount !== this.wave) {
      this.wave = batchCount;
      ui.text_boci.text = Lang.getLangArg(WAVES, [batchCount + 1, level.dogface.length]);
    }
    const next = nextWave(siege);
    // The next wave is told of once nobody of this one is still to come, or while nobody has
    // arrived yet. When nextWave gives the current wave again, only the second case counts.
    const told = (!coming && next !== batchCount) || !arrived ? next : -1;
    if (told === this.told) return;
    this.told = told;
    if (told < 0) this.hide();
    else this.tell(siege, told);
  }

  end() {
    this.told = this.wave = -1;
    this.hide();
  }

  private tell(siege: Siege, wave: number) {
    const { news, txtNews, warning, imgComing } = this.ui;
    const [kind, count] = siege.level.dogface[wave];
    const { name, about } = kinds[kind - 1];
    txtNews.text = Lang.getLangArg('{1}×{2}，{3}', [Lang.getLang(name), count, Lang.getLang(about)]);
    imgComing.skin = foeSkin(kind, 0);
    // Fits the picture into 84 by 84 without enlarging it: one of 168 by 100 gets 0.5.
    imgComing.scale = Math.min(1, 84 / Math.max(imgComing.width, imgComing.height));
    const { x, y } = roadOf(siege, wave).spots[0];
    set<Node>(warning, { x: x < 0 ? 76 : 644, y: y - 4, visible: true, scale: 1 });
    // Foes are drawn walking to the right, so those from the right edge are mirrored.
    imgComing.scaleX = x < 0 ? imgComing.scaleY : -imgComing.scaleY;
    set<Node>(news, { visible: true, alpha: 0 });
    tween<Node>(this, news, { alpha: 1 }, 250);
    tween<Node>(this, warning, { scale: 1.12 }, 420, {
      times: Number.POSITIVE_INFINITY,
      back: true,
      ease: 'sineInOut',
    });
  }

  private hide() {
    // The pulse repeats without end, so it has to be stopped here.
    end(this);
    this.ui.news.visible = this.ui.warning.visible = false;
  }
}
