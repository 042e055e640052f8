import { SoundManager } from '../../../base/SoundManager';

/** YY is music, YX are effects, ZD is shaking, which nothing does yet. */
type Kind = 'YY' | 'YX' | 'ZD';

const music = { bgm1: 'miniGame/bg1', bgm2: 'miniGame/bg2' } as const;
type Music = keyof typeof music;

/** How loud they are: blows come by the dozen. */
const effects = { upgrade: 0.5, attack2: 0.25, thud: 0.7, err: 0.7, win: 0.7 } as const;
type Effect = keyof typeof effects;

const isMusic = (name: Music | Effect): name is Music => name in music;

/** What the game sounds like. Its music plays in place of all other, again and again; what is short rings out. */
export class TowerDefenceSound {
  readonly TypeState: Record<Kind, boolean> = { YY: true, YX: true, ZD: true };
  private now?: Music;

  play(name: Music | Effect) {
    if (!isMusic(name)) {
      if (this.TypeState.YX) SoundManager.playSound(`miniGame/${name}`, effects[name]);
      return;
    }
    this.now = name;
    if (this.TypeState.YY) SoundManager.playMusic(music[name]);
  }

  stop(name: Music) {
    if (this.now !== name) return;
    this.now = undefined;
    SoundManager.playMusic();
  }

  /** Switches a kind on or off, and answers which. Music that was begun meanwhile is heard then. */
  Setting(kind: Kind) {
    const isOn = !this.TypeState[kind];
    this.TypeState[kind] = isOn;
    if (kind === 'YY' && this.now) SoundManager.playMusic(isOn ? music[this.now] : '');
    return isOn;
  }
}
