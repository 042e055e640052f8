import { GridType } from '../../data/GridPreset';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { CELL_SIZE, type CellLook, cellLooks, isUnbegun, Level, type TextLook } from './cellRules';
import { CellKind, type GridData } from './GridData';
import { GridDataFactory, type Thing } from './GridDataFactory';

const GAIN_MS = 350;

/** What the faces have drawn, by names of their own. */
type Drawn<N extends Node> = Partial<Record<string, N>>;

/** A place for one thing. What is drawn of it, the faces say. */
export abstract class Cell extends Node {
  static readonly WIDTH = CELL_SIZE;
  static readonly HEIGHT = CELL_SIZE;

  /** Holds all that belongs to the thing; marks of the cell lie above it. */
  readonly box = this.add(new Node());
  protected content?: GridData;
  private record?: Thing;
  private flags = 0;
  private readonly images: Drawn<Image> = {};
  private readonly texts: Drawn<Label> = {};
  private greyed: readonly Node[] = [];

  constructor() {
    super();
    this.width = CELL_SIZE;
    this.height = CELL_SIZE;
    this.box.width = CELL_SIZE;
    this.box.height = CELL_SIZE;
  }

  protected get look(): CellLook {
    return cellLooks.whole;
  }

  /** What it shows besides frame, icon and count: a preset, or types added up. */
  get type() {
    return this.flags;
  }
  set type(flags) {
    this.flags = flags;
  }
  setType(flags: number) {
    this.type = flags;
  }
  getType() {
    return this.flags;
  }
  /** The display data, if what it is wanted for shall be shown. */
  protected dataFor(type: number) {
    return this.flags & type ? this.content : undefined;
  }

  /** Shows a thing by its display data, or an empty place. */
  setData(data?: GridData) {
    this.record = undefined;
    this.content = data;
    this.draw(data);
    if (this.flags & GridType.GRID_TYPE10) this.setGray(!!data && isUnbegun(data));
  }

  /** Shows a thing by its record. */
  setItemData(record?: Thing) {
    this.setData(record && GridDataFactory.getGridData(record));
    this.record = record;
  }

  /** What it was given: the record or the display data. */
  getData(): Thing | GridData | undefined {
    return this.record ?? this.content;
  }

  get gridType() {
    return this.content?.gridType ?? CellKind.ITEM;
  }
  protected get isHeroLike() {
    return this.gridType === CellKind.HERO;
  }

  /** Comes a little later, and swells up. */
  PlayGetAni(done?: () => void) {
    this.visible = true;
    this.box.visible = false;
    after(this, 'gain', GAIN_MS, () => {
      this.box.visible = true;
      this.playAni();
      done?.();
    });
  }
  playAni() {
    this.box.swell = 0.7;
    tween(this, this.box, { swell: 1 }, 250, { ease: 'backOut' });
  }

  /** For good, or until it is filled and added again. */
  clear() {
    this.remove();
    this.silence();
    end(this);
    this.box.visible = true;
    this.box.swell = 1;
  }

  /** Each face clears its share of the old thing and draws that of the new one. */
  protected draw(_data?: GridData) {}

  // Grey cells can still be tapped

  setGray(on: boolean) {
    this.turnGrey(on, this.box);
  }
  /** Only the icon. */
  setGray2(on: boolean) {
    this.turnGrey(on, this.imageShown('icon'));
  }
  /** Icon, frame and badge; texts and marks keep their colours. */
  setGray3(on: boolean) {
    this.turnGrey(on, ...['frame', 'icon', 'topLeft'].map((name) => this.imageShown(name)));
  }
  getGray() {
    return this.greyed.length > 0;
  }
  private turnGrey(on: boolean, ...nodes: (Node | undefined)[]) {
    if (!on && !this.getGray()) return;
    for (const node of this.greyed) node.grey = false;
    this.greyed = on ? nodes.filter((node) => node !== undefined) : [];
    for (const node of this.greyed) node.grey = true;
  }

  // Drawings are made when they are first needed

  protected image(name: string, level: number, parent: Node = this.box): Image {
    let image = this.images[name];
    if (!image) {
      image = parent.add(set(new Image(), { zOrder: level }));
      this.images[name] = image;
    }
    image.visible = true;
    return image;
  }
  protected imageShown(name: string) {
    const image = this.images[name];
    return image?.visible ? image : undefined;
  }
  protected hide(...names: string[]) {
    for (const name of names) {
      const image = this.images[name];
      if (image) image.visible = false;
    }
  }

  /** An empty text takes nothing, so nothing is made for it. */
  protected write(name: string, text: string | number, look: TextLook = {}) {
    let label = this.texts[name];
    if (!label) {
      if (text === '') return;
      label = set(new Label(), { zOrder: Level.TEXT, stroke: 4, strokeColor: '#3b2118' });
      this.box.add(label);
      this.texts[name] = label;
    }
    set(label, look);
    label.text = text;
  }
  protected textOf(name: string) {
    return this.texts[name];
  }
}
