import { ActionName } from '../../../data/ActionName';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { qualityColours } from './rules/heroes';
import { type Hero, SWING } from './rules/siege';

const SIZE = 0.4;
const GROWTH = 10160;
/** Where he can be touched, from his feet. */
const TOUCH = { x: -52, y: -116, width: 104, height: 146 };

/** A hero in the pool, on the field or on the player's finger. He stands on his feet. */
export class HeroControl extends SkeletonSprite {
  private blows: number;
  private level = 0;
  private readonly text_level = this.write({ y: 22, fontSize: 18, color: '#ffe07a' });

  constructor(readonly hero: Hero) {
    super(SkeletonSprite.TYPE_ROLE);
    const { name, spineName, quality } = hero.row;
    this.write({ y: 2, fontSize: 19, color: qualityColours[quality] }).text = name;
    this.blows = hero.blows;
    this.hitArea = TOUCH;
    this.setScale(SIZE);
    this.showShadow();
    this.body = spineName;
    this.play(ActionName.IDLE);
  }

  /** As he is by now. */
  follow() {
    const { hero } = this;
    if (hero.curLevel !== this.level) {
      this.level = hero.curLevel;
      this.text_level.rawText = `LV ${hero.curLevel}`;
      playMagicOnce(this, 0, 0, GROWTH, { scale: 0.5 });
    }
    if (hero.blows === this.blows) return;
    this.blows = hero.blows;
    this.inner.scaleX = hero.looksLeft ? -1 : 1;
    // Some take longer to lift their weapon, but all blows land in the same moment.
    const lands = this.skeleton?.template.animation(ActionName.ATTACT1)?.events[0]?.time;
    this.play(ActionName.ATTACT1, false, lands ? lands / ((SWING * 1000) / 60) : 1);
  }

  /** Whatever he did is over. */
  rest(action: ActionName = ActionName.IDLE) {
    this.play(action, true, 1);
  }

  protected override onEndEvent() {
    this.rest();
  }

  private write(look: { y: number; fontSize: number; color: string }) {
    const place = { x: -70, width: 140, height: 24, align: 'center', valign: 'middle' } as const;
    return this.add(set(new Label(), { ...place, stroke: 5, strokeColor: '#2b1d1a', ...look }));
  }
}
