import { type Channel, sounds } from '../../../engine/sound';
import { stage } from '../../../engine/stage';
import { every, stop } from '../../../engine/timers';

/** YY is music, YX are effects, ZD is shaking, which nothing does yet. */
type Kind = 'YY' | 'YX' | 'ZD';

/** In milliseconds. */
const lengths = {
  bgm1: 45_818,
  bgm2: 35_000,
  upgrade: 2038,
  err: 2038,
  win: 2038,
  attack1: 627,
  attack2: 705,
  attack3: 628,
  attack4: 705,
  attack5: 705,
  attack6: 705,
  attack7: 705,
  attack8: 1080,
  attack9: 1080,
  attack10: 1080,
};
type SoundName = keyof typeof lengths;

const kindOf = (name: SoundName): Kind => (name.startsWith('bgm') ? 'YY' : 'YX');
const urlOf = (name: SoundName) => `res/sound/miniGame/${name.replace('bgm', 'bg')}.mp3`;

/** The next time begins a little before the last one ends. */
const OVERLAP = 100;

/** Plays the sounds of the game several times over, and lets the player switch them off by kind. */
export class TowerDefenceSound {
  readonly TypeState: Record<Kind, boolean> = { YY: true, YX: true, ZD: true };
  private readonly now = new Map<SoundName, { left: number; channel?: Channel }>();

  constructor() {
    stage.told.on('visibility', this, () => {
      if (!stage.isShown) return;
      for (const name of this.now.keys()) {
        this.pause(name);
        this.continue(name);
      }
    });
  }

  /** One of a kind that is off is silent, but its time passes. */
  play(name: SoundName, loops = 1) {
    this.pause(name);
    const sound: { left: number; channel?: Channel } = { left: loops };
    const isOn = this.TypeState[kindOf(name)];
    const once = () => {
      if (isOn) sound.channel = sounds.playSound(urlOf(name));
    };
    this.now.set(name, sound);
    once();
    every(this, name, lengths[name] - OVERLAP, () => {
      sound.left--;
      if (sound.left > 0) once();
      else this.end(name);
    });
  }

  continue(name: SoundName) {
    const sound = this.now.get(name);
    if (sound && !sound.channel) this.play(name, sound.left);
  }

  /** It can go on, from its beginning. */
  pause(name: SoundName) {
    const sound = this.now.get(name);
    stop(this, name);
    sound?.channel?.stop();
    if (sound) sound.channel = undefined;
  }

  stop(name: SoundName) {
    this.pause(name);
    this.now.delete(name);
  }

  /** Switches a kind on or off, and answers which. */
  Setting(kind: Kind) {
    const isOn = !this.TypeState[kind];
    this.TypeState[kind] = isOn;
    for (const name of this.now.keys()) {
      if (kindOf(name) === kind) isOn ? this.continue(name) : this.pause(name);
    }
    return isOn;
  }

  /** The last one may ring out. */
  private end(name: SoundName) {
    stop(this, name);
    this.now.delete(name);
  }
}
