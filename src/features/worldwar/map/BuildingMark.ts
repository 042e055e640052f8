/*
 * Draws one building of the land from the record given to `show`, and draws it anew with every
 * later record. Effects are split off into `shine`, because a record can arrive while the mark is
 * not live; `onEnable` then calls `shine` again with the record that was kept. `hasFallen` carries
 * a fall across that gap, so its burst and sound are played once.
 */
import { SoundManager } from '../../../base/SoundManager';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import type { WorldWarMapBuildInfo } from '../../../net/records';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { cream, ink, strokeDark } from '../../../uikit/kit/colours';
import { ScaleButton } from '../../../uikit/scripts/ScaleButton';
import { BuildState, lookOf } from './states';

const SCALE = 0.8;
const SWORDS = 10051;
const BURST = 10210;
/** Around the names of buildings. */
const EDGE = 18;
const AWAY = 0xa8aab8;

/** A building on the land: its picture, its name, and what can be done or taken there. */
export class BuildingMark extends Node {
  private readonly picture = this.add(set(new Image(), { anchorX: 0.5, anchorY: 0.5, scale: SCALE }));
  private readonly swords = this.add(set(new Node(), { width: 0, height: 0 }));
  private readonly light = this.add(set(new Node(), { width: 0, height: 0, scale: SCALE }));
  private readonly plate = this.add(
    set(new Image(), { skin: 'worldwar/wenzidi.png', slice: '0,10,0,10', y: 37, height: 32 }),
  );
  private readonly title = this.add(
    set(new Label(), { y: 38, height: 30, valign: 'middle', fontSize: 22, color: ink }),
  );
  private readonly icon = this.add(set(new Image(), { x: 35, y: -55, scale: SCALE }));
  private readonly sign = this.add(
    set(new Label(), {
      x: 35,
      y: -53,
      width: 42,
      height: 38,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
      color: cream,
      stroke: 4,
      strokeColor: strokeDark,
    }),
  );
  private build?: WorldWarMapBuildInfo;
  /** It has fallen since the player has last seen it. */
  private hasFallen = false;

  constructor() {
    super();
    for (const part of this.children) part.ghost = true;
    this.width = this.height = 0;
    // The node itself has no width or height, so touches need an area of their own: from -90 to 90
    // across and from -84 to 72 down.
    this.hitArea = { x: -90, y: -84, width: 180, height: 156 };
    this.attach(new ScaleButton());
  }

  show(build: WorldWarMapBuildInfo) {
    const { picture, plate, title, icon, sign } = this;
    const look = lookOf(build);
    // This has to be read before `build` is replaced. On the first `show` there is nothing to
    // compare with, so a building that is already down gets no burst.
    const stoodBefore = !!this.build && !lookOf(this.build).light;
    // A fall not yet played outlasts further records, but is dropped if the building stands again
    // before that.
    this.hasFallen = !!look.light && (this.hasFallen || stoodBefore);
    this.build = build;
    // With `y` as the order, a building further down the land covers the ones behind it.
    set<Node>(this, { x: build.x, y: build.y, zOrder: build.y, name: `building${build.id}` });
    set(picture, { skin: `worldwar/${build.source}.png`, tint: build.state === BuildState.SHUT ? AWAY : 0xffffff });
    title.text = build.name;
    // The text must be set before its width is read. A name 100 wide starts at -50, and its plate
    // then runs from -68 to 68.
    title.x = -title.textWidth / 2;
    set(plate, { x: title.x - EDGE, width: title.textWidth + 2 * EDGE });
    icon.skin = look.icon ?? '';
    sign.text = look.sign ?? '';
    this.shine();
  }

  /** Its effects end whenever it is out of sight. */
  protected override onEnable() {
    this.shine();
  }

  private shine() {
    const { build, picture, light, swords } = this;
    // Leaving here keeps `hasFallen` as it is, for `onEnable` to play later.
    if (!build || !this.live) return;
    const look = lookOf(build);
    keepMagic(light, 0, look.light?.y ?? 0, look.light?.body ?? 0);
    if (this.hasFallen) {
      playMagicOnce(light, 0, 0, BURST);
      SoundManager.playUISound('breakout');
    }
    this.hasFallen = false;
    // The taller the picture, the higher the swords: a height of 160 puts them at -60.
    keepMagic(swords, 0, 20 - picture.height / 2, look.isFought ? SWORDS : 0, { scale: SCALE });
  }
}
