import { ScrollPanel } from '../../../engine/controls/ScrollPanel';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { pictureAt } from '../../../engine/pictures';
import { set } from '../../../engine/set';
import { type Daylight, mixColour, type Sky } from './daylight';

const CITY_WIDTH = 1278;
const CITY_HEIGHT = 1678;
/** Of the painted city: the ground, and everything that stands and walks on it, is measured in its pixels. */
const PICTURE_SCALE = 0.77;
const SIGHT_WIDTH = 720;
/** Where the ground ends, however high its picture is: the sky hides what lies far above. */
const GROUND_END = 2180;

const picture = (name: string) => `main/${name}`;
export const cityPictures = ['bg.jpg', 'hills_far.png', 'hills.png', 'town.png', 'front.png'].map(picture);
const skyOf = (sky: Sky) => picture(`sky_${sky}.jpg`);
const LAMPS = picture('lamps.png');
const GLOW = picture('glow.png');
/** What a time of day needs besides. */
export const lightPictures = ({ sky, nextSky, share, lamps }: Daylight) => [
  skyOf(sky),
  ...(share ? [skyOf(nextSky)] : []),
  ...(lamps ? [LAMPS, GLOW] : []),
];

const imageOf = (skin: string) => set(new Image(), { skin });

/** How far a layer lies from where it was painted, for it to pass by at `speed` times the ground's. */
const parallaxShift = (scroll: number, speed: number) => (scroll * (1 - speed)) / PICTURE_SCALE;

/** What passes by, with how fast (the ground has 1) and how high it was painted. */
type Layer = readonly [layer: Node, speed: number, y: number];

/** The city that the player drags sideways: layers that pass at their own speeds, the life between them, and signs. */
export class CityLayer extends ScrollPanel {
  /** Holds figures and whatever else lives on the ground. */
  readonly life = new Node();
  /** What flies and floats far away. */
  readonly air = new Node();
  readonly titleBox = new Node();
  private readonly ground = imageOf(cityPictures[0]);
  private readonly sky = new Image();
  private readonly nextSky = new Image();
  private readonly farHills = imageOf(cityPictures[1]);
  private readonly hills = imageOf(cityPictures[2]);
  private readonly front = imageOf(cityPictures[4]);
  /** What shines by itself, whatever light falls on the city. */
  private readonly lamps = new Image();
  private readonly glow = new Image();
  private readonly layers: readonly Layer[] = [
    [this.sky, 0.05, 0],
    [this.nextSky, 0.05, 0],
    [this.farHills, 0.18, 500],
    [this.air, 0.3, 0],
    [this.hills, 0.42, 590],
    [this.front, 1.22, 1740],
  ];

  constructor() {
    super();
    // Players come back to the city all the time.
    for (const path of cityPictures) pictureAt(path).isKept = true;
    const { content, ground, sky, nextSky, farHills, air, hills, life, lamps, glow, front, titleBox, layers } = this;
    set<CityLayer>(this, {
      name: 'city',
      width: SIGHT_WIDTH,
      height: CITY_HEIGHT,
      direction: 'horizontal',
      elastic: 0,
    });
    // The stage ends where the panel does, and on tall screens the front reaches below it.
    this.clip = false;
    set(content, { name: 'cityBox', width: CITY_WIDTH, height: CITY_HEIGHT });

    const painted = this.add(new Node());
    painted.scale = PICTURE_SCALE;
    for (const layer of [ground, sky, nextSky, farHills, air, hills, life, lamps, glow, front]) painted.add(layer);
    for (const [layer, , y] of layers) layer.y = y;
    const town = life.add(imageOf(cityPictures[3]));
    town.y = 520;
    // What has soft edges is painted smaller than the ground.
    sky.scale = nextSky.scale = 1.5;
    front.scale = lamps.scale = 2;
    glow.scale = 8;
    titleBox.through = true;
    this.add(titleBox);
    this.onScroll();
  }

  /** Puts the whole city into the light of a time of day. */
  showLight({ sky, nextSky, share, land, far, lamps }: Daylight) {
    this.ground.y = GROUND_END - pictureAt(cityPictures[0]).height;
    this.sky.skin = skyOf(sky);
    this.nextSky.skin = share ? skyOf(nextSky) : '';
    this.nextSky.alpha = share;
    this.ground.tint = this.life.tint = this.front.tint = land;
    this.farHills.tint = this.hills.tint = this.air.tint = far;
    // Signs can be read at any time.
    this.titleBox.tint = mixColour(0xffffff, land, 0.3);
    this.lamps.skin = lamps ? LAMPS : '';
    this.glow.skin = lamps ? GLOW : '';
    this.lamps.alpha = this.glow.alpha = lamps;
  }

  protected override onScroll() {
    const { layers, scrollX } = this;
    for (let i = 0; i < layers.length; i++) layers[i][0].x = parallaxShift(scrollX, layers[i][1]);
  }
}
