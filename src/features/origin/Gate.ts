import { SoundManager } from '../../base/SoundManager';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { after } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';
import type { Poser } from '../../gamekit/heroes/Poser';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { type HeroBriefInfo, Lang } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { showCamp } from '../../uikit/rewards';

/** Light gathers behind the doors, they open, and the player sees who stands there. */
const GATHERING = 500;
const OPENING = 300;
const SEEN = 1100;
const CLOSING = 200;
const GATHERS = 10214;
const UNVEILS = 10190;
/** Stand for any hero, by their stars. */
const ANYBODY = 801000;

interface Parts {
  doorLeft: Node;
  doorRight: Node;
  /** Light that comes through between them. */
  crack: Node;
  light: Node;
  hero: Poser;
  fragments: Image;
  plaque: Node;
  imgName: Image;
  camp: Parameters<typeof showCamp>[0];
}

/** Two doors with somebody behind them. */
export class Gate {
  constructor(private readonly ui: Parts) {}

  close(owner: Owner, ms = CLOSING) {
    const { doorLeft, doorRight, crack, plaque } = this.ui;
    for (const one of [doorLeft, doorRight, crack, plaque]) stopTweens(one);
    for (const leaf of [doorLeft, doorRight]) tween(owner, leaf, { scaleX: 1 }, ms);
    crack.alpha = 0;
    plaque.visible = false;
  }

  /** With nobody behind them there are fragments of so many stars. Says after how long the player has seen it. */
  open(owner: Owner, hero: HeroBriefInfo | undefined, star: number) {
    const { doorLeft, doorRight, crack, light, plaque } = this.ui;
    this.close(owner, 0);
    this.show(hero, star);
    SoundManager.playUISound('drawCard1');
    playMagicOnce(light, 0, 0, GATHERS);
    tween(owner, crack, { alpha: 1 }, GATHERING, { ease: 'quadIn' });
    for (const leaf of [doorLeft, doorRight]) tween(owner, leaf, { scaleX: 0 }, OPENING, { delay: GATHERING });
    after(owner, 'unveiled', GATHERING + OPENING, () => {
      playMagicOnce(light, 0, 0, UNVEILS, { scale: 1.6 });
      SoundManager.playUISound('heroAdd');
      tween(owner, crack, { alpha: 0 }, OPENING);
      plaque.visible = !!hero;
      plaque.alpha = 0;
      tween(owner, plaque, { alpha: 1 }, 200);
    });
    return GATHERING + OPENING + SEEN;
  }

  private show(one: HeroBriefInfo | undefined, star: number) {
    const { hero, fragments, imgName, camp } = this.ui;
    hero.visible = !!one;
    fragments.visible = !one;
    if (!one) {
      fragments.skin = itemPicture(ANYBODY + star);
      return;
    }
    hero.greet(one.body || one.id);
    imgName.skin = Lang.getPath(`nicehero/name3/${one.id}.png`);
    showCamp(camp, one.camp);
  }
}
