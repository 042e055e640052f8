/** Milliseconds in which a moving content loses most of its speed: by itself, and beyond its end. */
const COASTING = 400;
const BRAKING = 30;
/** Pixels in a millisecond that nobody sees. */
const STILL = 0.02;

/** One direction of a scroll panel: which place of the content stands at the panel's edge, and how it moves on. */
export class Axis {
  /** Below 0 or beyond `end` while it is pulled too far. */
  at = 0;
  /** The last place that it can rest at. */
  end = 0;
  /** In pixels a millisecond. */
  speed = 0;
  /** Where it was sent. Kept, for the content may grow to that length only later. */
  private wanted = 0;

  get over() {
    return this.at < 0 ? this.at : Math.max(0, this.at - this.end);
  }

  put(place: number) {
    this.speed = 0;
    this.wanted = place;
    this.at = this.inside(place);
  }

  /** Stays where it is, or at the end that it was pulled beyond. */
  rest() {
    this.speed = 0;
    this.at = this.inside(this.at);
  }

  fit(end: number) {
    const resting = !this.speed && !this.over;
    this.end = end;
    if (resting) this.at = this.inside(this.wanted);
  }

  /** Follows a finger, which it leaves behind when pulled beyond its ends: never further than `elastic`. */
  pull(place: number, elastic: number) {
    const edge = this.inside(place);
    this.at = edge + stretch(place - edge, elastic);
    this.wanted = edge;
  }

  /** The place to give to `pull` for what is shown now. */
  pulled(elastic: number) {
    const over = this.over;
    return this.at - over + unstretch(over, elastic);
  }

  /** Moves on by itself. Says whether there is more to come. */
  coast(ms: number, elastic: number, backTime: number): boolean {
    if (Math.abs(this.speed) < STILL) this.speed = 0;
    const over = this.over;
    if (over && this.speed * over <= 0) {
      this.speed = 0;
      const left = over * Math.exp((-5 * ms) / Math.max(backTime, 1));
      this.at += Math.abs(left) < 0.5 ? -over : left - over;
      return this.over !== 0;
    }
    if (!this.speed) return false;
    const slowing = over ? BRAKING : COASTING;
    const kept = Math.exp(-ms / slowing);
    this.at += this.speed * slowing * (1 - kept);
    this.speed *= kept;
    if (Math.abs(this.over) > elastic) {
      this.at = this.at < 0 ? -elastic : this.end + elastic;
      this.speed = 0;
    }
    this.wanted = this.inside(this.at);
    return this.speed !== 0 || this.over !== 0;
  }

  private inside(place: number) {
    return Math.min(Math.max(place, 0), this.end);
  }
}

const stretch = (far: number, elastic: number) => far && (elastic * far) / (Math.abs(far) + 2 * elastic);
const unstretch = (over: number, elastic: number) =>
  over && (2 * elastic * over) / Math.max(elastic - Math.abs(over), 1);
