import { heroes } from '../../art/people';
import { ActionName } from '../data/ActionName';
import { Label } from '../engine/text/Label';
import { SkeletonSprite } from '../uikit/figures/SkeletonSprite';
import { cream, strokeDark } from '../uikit/kit/colours';
import { BasePanel, only, set } from '../uikit/panel';
import { GalleryFiguresScene } from './GalleryFigures.scene';

const COUNT = 40;
const IN_ROW = 5;
const { STAND, RUN, ATTACT1, ATTACT2, SKILL, SKILL1, JUMP1, JUMP2, STUN, HIT, HIT2, HIT3, SHOW, TALK, SUCCEED, DEAD } =
  ActionName;
const ACTIONS: readonly string[] = [
  ...[STAND, ATTACT1, RUN, SKILL, HIT, JUMP1, SHOW, SKILL1, STUN, ATTACT2],
  ...[HIT2, TALK, JUMP2, SUCCEED, HIT3, DEAD],
];

/** Plays all animations one after another, each figure from another one on. */
class Performer extends SkeletonSprite {
  constructor(
    private readonly caption: Label,
    private turn: number,
  ) {
    super();
    this.perform();
  }

  protected override onEndEvent() {
    this.turn++;
    this.perform();
  }

  private perform() {
    const action = ACTIONS[this.turn % ACTIONS.length];
    this.caption.rawText = action;
    this.play(action, false);
  }
}

export class GalleryFigures extends BasePanel<typeof GalleryFiguresScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryFiguresScene;

  protected override onFirst() {
    for (let i = 0; i < COUNT; i++) {
      const x = 104 + (i % IN_ROW) * 128;
      const y = 218 + Math.floor(i / IN_ROW) * 126;
      const caption = this.ui.captions.add(new Label());
      set(caption, { x: x - 60, y: y + 2, width: 120, align: 'center', color: cream });
      set(caption, { fontSize: 18, stroke: 4, strokeColor: strokeDark });
      const figure = this.ui.field.add(set(new Performer(caption, i), { x, y }));
      figure.setScale(0.25);
      figure.body = heroes[(i * 7) % heroes.length].body;
    }
  }
}
