/*
 * Shows where the fights for promotion have left the player. `show` stores the rank and opens the
 * panel; `onAppear` chooses word, colour and sound by `Match.JinjiSuccess` and brings in the rank
 * a moment after the word. `onHide` disposes of the word and takes back `Match.jinji_flag`.
 */
import { SoundManager } from '../../../base/SoundManager';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { Match } from '../../../gamekit/fights/Match';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { BasePanel, only } from '../../../uikit/panel';
import { rankPicture } from '../rankPicture';
import { KingWarJinjiPanelScene } from './KingWarJinjiPanel.scene';

const looks = {
  promoted: { word: 10219, colour: '#ffe07a', sound: 'levelUp' },
  stayed: { word: 10218, colour: '#c9c0e8', sound: 'fail' },
} as const;
const BEFORE_RANK = 300;
const GROWS = 260;

/** The three fights for the next rank are over: where the player stands now. */
export class KingWarJinjiPanel extends BasePanel<typeof KingWarJinjiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarJinjiPanelScene;
  private icon = 0;
  private rankName = '';
  private word?: MagicEffect;

  show(icon: number, name: string) {
    // The compiler doesn't check these names against the fields, so renaming `icon` or `rankName`
    // means changing them here too.
    Object.assign(this, { icon, rankName: name });
    this.open();
  }

  protected override onFirst() {
    this.setDialog(true, 0.85);
    this.setMaskEffect(false);
    this.closeOnTap();
  }

  protected override onAppear() {
    const { box, rank, txtRank } = this.ui;
    // Read when the panel appears and not in `show`, so `Match.JinjiSuccess` must still hold by
    // then.
    const { word, colour, sound } = looks[Match.JinjiSuccess ? 'promoted' : 'stayed'];
    rank.skin = rankPicture(this.icon);
    txtRank.text = this.rankName;
    txtRank.color = colour;
    // The instance is used again and may still show the last rank, so both are hidden until their
    // turn.
    rank.visible = txtRank.visible = false;
    SoundManager.playUISound(sound);
    this.word = playMagic(box, 360, 90, word, { type: SkeletonSprite.TYPE_LANG, autoDispose: false });
    after(this.shown, 'rank', BEFORE_RANK, () => {
      rank.visible = txtRank.visible = true;
      // The picture shrinks from double size; 'backOut' carries it slightly below 1 before it
      // settles. It rests 300 + 260 = 560 ms after the start.
      rank.scale = 2;
      tween(this.shown, rank, { scale: 1 }, GROWS, { ease: 'backOut' });
    });
  }

  protected override onHide() {
    this.word?.dispose();
    // Done at every hiding, whatever the reason for it.
    Match.jinji_flag = false;
  }
}
