import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { only } from '../../engine/only';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { tween } from '../../engine/tweens';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { closeUpPicture } from '../../gamekit/fighters/files';
import type { Script } from '../../gamekit/fighters/Timeline';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';

const TIME = 1000;
/** The picture comes, moves on a little, and is gone when the band around it closes. */
const COME = 133;
const GO = 110;
const SLANT = -7;
const FIRST = 73;
const NEXT = 52;

/** A hero casts his great skill: his picture comes in, and the skill's name is stamped over it. As long at every speed. */
export class SkillCloseUp extends Node {
  static get instance() {
    return only(this);
  }

  /** Chinese names are short enough to be stamped. */
  static getShowFont() {
    return Lang.checkChinese() || Lang.checkTWCN();
  }

  private readonly spEffB = this.add(new Node());
  private readonly portrait = this.add(new Image());
  private readonly textList: Label[] = [];
  private magics: MagicEffect[] = [];

  private get dy() {
    return Global.getStageOffHeight();
  }

  *show(body: string, name: string): Script {
    this.dispose();
    Global.uiLayer.add(this, 0);
    const look = { loop: true, type: SkeletonSprite.TYPE_SKILL } as const;
    this.magics = [
      playMagic(this.spEffB, 355, 640 + this.dy, 'Skill_B', look),
      playMagic(this, 355, 640 + this.dy, 'Skill_F', look),
    ];
    const { portrait, dy } = this;
    portrait.skin = closeUpPicture(body);
    portrait.anchorY = 1;
    set(portrait, { x: 755, y: 562 + dy, alpha: 1 });
    const done = () => {
      if (SkillCloseUp.getShowFont()) this.stamp(name);
      tween(this, portrait, { x: 46, y: 716 + dy }, TIME - COME - GO, { ease: 'linear', done: leave });
    };
    const leave = () => {
      tween(this, portrait, { x: -160, y: 741 + dy, alpha: 0 }, GO, { ease: 'quadIn' });
      for (const letter of this.textList) tween(this, letter, { alpha: 0 }, GO);
    };
    tween(this, portrait, { x: 70, y: 713 + dy }, COME, { ease: 'quadOut', done });
    yield TIME * BattleTime.speed;
    this.dispose();
  }

  dispose() {
    end(this);
    for (const effect of this.magics) effect.dispose();
    this.magics = [];
    for (const letter of this.textList) letter.visible = false;
    this.remove();
  }

  private stamp(name: string) {
    let x = 286;
    let y = 614 + this.dy;
    for (const [i, sign] of [...name].entries()) {
      this.textList[i] ??= this.add(
        set(new Label(), {
          font: 'title',
          fontSize: i ? 52 : 68,
          color: '#ffffff',
          stroke: 8,
          strokeColor: '#555093',
          rotation: SLANT,
          zOrder: 100,
        }),
      );
      const letter = this.textList[i];
      set(letter, { text: sign, visible: true, alpha: 1, x: 720, y: 780 + this.dy, scale: 2.5 });
      this.fall(letter, x, y, i * 100);
      x += i ? NEXT : FIRST;
      y += i ? -6 : 6;
    }
  }

  /** Falls a little too far, and comes to rest. */
  private fall(letter: Label, x: number, y: number, delay: number) {
    const ease = 'quartOut';
    const settle = () => tween(this, letter, { y, scale: 1 }, 66, { ease });
    const bounce = () => tween(this, letter, { y: y - 15 }, 33, { ease, done: settle });
    tween(this, letter, { x, y: y + 15, scale: 0.98 }, 100, { ease, delay, done: bounce });
  }
}
