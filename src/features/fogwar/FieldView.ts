import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { tween } from '../../engine/tweens';
import { Formation } from '../../gamekit/fighters/Formation';
import type { HeroBriefInfo } from '../../net/records';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { showCamp } from '../../uikit/rewards';
import { beastPlace, places } from './field';

const JOINS = 10181;
const CHEER = 600;

type Sign = Node & { camp: Parameters<typeof showCamp>[0]; job: Image };

/** Who stands on the battlefield, with the signs of their camps and jobs. */
export class FieldView {
  private readonly formation: Formation;
  private bodies: (string | undefined)[] = [];
  private beast = 0;

  constructor(
    private readonly field: Node,
    private readonly signs: readonly Sign[],
  ) {
    this.formation = field.add(new Formation(1, places, beastPlace), 0);
  }

  /** By place. Whoever stands there already stays. */
  show(heroes: readonly (HeroBriefInfo | undefined)[], beast: number) {
    this.signs.forEach((sign, i) => {
      const hero = heroes[i];
      sign.visible = !!hero;
      if (hero) {
        showCamp(sign.camp, hero.camp);
        sign.job.skin = `grid/icon_zhiye${hero.job}.png`;
      }
      if (this.bodies[i] === hero?.body) return;
      this.bodies[i] = hero?.body;
      this.formation.put(i, hero?.body);
    });
    if (beast === this.beast) return;
    this.beast = beast;
    this.formation.showPet(beast ? String(beast) : undefined);
  }

  /** Light falls on somebody who has come to stay. */
  welcome(place: number) {
    const { x, y } = places[place];
    playMagicOnce(this.field, x, y, JOINS, { scale: 0.4 });
  }

  /** Their sign draws the eye. */
  cheer(place: number) {
    const { camp } = this.signs[place];
    camp.swell = 1.8;
    tween(camp, camp, { swell: 1 }, CHEER, { ease: 'backOut' });
  }

  clear() {
    this.bodies = [];
    this.beast = 0;
    this.formation.clear();
  }
}
