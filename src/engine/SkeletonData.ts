import {
  Armature,
  type ArmatureData,
  BaseFactory,
  BaseObject,
  type BuildArmaturePackage,
  DragonBones,
  type IArmatureProxy,
  type ImageDisplayData,
  ObjectDataParser,
  Slot,
  type SlotData,
  type TextureAtlasData,
} from 'pixi-dragonbones-runtime';

/** What a `.sk` file holds: a DragonBones skeleton and the sheet that its parts are cut from. */
export interface SkeletonFile {
  skeleton: { frameRate: number; armature: RawArmature[] };
  sheet: Sheet;
}

export interface Sheet {
  /** Size of a part on the skeleton for each pixel of the sheet. */
  scale?: number;
  SubTexture: { name: string; x: number; y: number; width: number; height: number }[];
}

interface RawArmature {
  name: string;
  frameRate?: number;
  animation?: { name: string; frame?: RawFrame[] }[];
}
interface RawFrame {
  duration?: number;
  events?: { name: string }[];
}

/** Something that happens inside an animation, in milliseconds from its start. */
export interface SkeletonEvent {
  name: string;
  time: number;
}

/** A picture that a slot can show: a part of the sheet, and the point of it that stands on the bone. */
export interface Display {
  part: string;
  pivotX: number;
  pivotY: number;
}

export interface SkeletonSlot {
  name: string;
  /** The bone that carries it. */
  bone: string;
  displays: readonly Display[];
  additive: boolean;
}

/** Numbers for each slot and frame: place, rotation, skew, scale, alpha. */
export const POSE_SIZE = 7;

/** All poses of one animation, worked out once for every figure of that body. */
export interface Poses {
  /** At least two; the last one is the end of the animation. */
  count: number;
  values: Float32Array;
  /** The shown display of each slot and frame; -1 for none. */
  displays: Int8Array;
  tints: Uint32Array;
}

/** Poses a second; what lies between is interpolated. */
export const POSE_RATE = 30;

/** Reads skeletons with the DragonBones runtime and works out their poses. Nothing here draws. */
export class SkeletonData {
  readonly slots: SkeletonSlot[];
  readonly durations = new Map<string, number>();
  readonly events = new Map<string, SkeletonEvent[]>();

  private constructor(
    private readonly armature: ArmatureData,
    raw: SkeletonFile['skeleton'],
    readonly sheet: Sheet,
  ) {
    this.slots = armature.sortedSlots.map((slot) => ({
      name: slot.name,
      bone: slot.parent.name,
      displays: (armature.defaultSkin?.getDisplays(slot.name) ?? []).map(toDisplay),
      additive: slot.blendMode === 1,
    }));
    const rate = raw.armature[0].frameRate || raw.frameRate;
    for (const { name, frame = [] } of raw.armature[0].animation ?? []) {
      this.durations.set(name, Math.round(armature.animations[name].duration * 1000));
      this.events.set(name, readEvents(frame, 1000 / rate));
    }
  }

  /** Throws when the file is cut or is no skeleton. */
  static read(bytes: ArrayBuffer | Uint8Array): SkeletonData {
    const { skeleton, sheet }: Partial<SkeletonFile> = JSON.parse(new TextDecoder().decode(bytes));
    if (!skeleton?.armature?.length || !sheet?.SubTexture) throw new Error('Not a skeleton');
    const data = new ObjectDataParser().parseDragonBonesData(skeleton, 1);
    const armature = data?.getArmature(skeleton.armature[0].name);
    if (!armature) throw new Error('Not a skeleton');
    return new SkeletonData(armature, skeleton, sheet);
  }

  /** Where a bone is in every frame of an animation: matrices of six numbers, `POSE_RATE` a second. */
  path(animation: string, bone: string): number[][] {
    const frames: number[][] = [];
    if (!this.armature.bones[bone]) return frames;
    this.walk(animation, Math.floor(((this.durations.get(animation) ?? 0) * POSE_RATE) / 1000), POSE_RATE, (figure) => {
      const { a, b, c, d, tx, ty } = figure.getBone(bone)!.globalTransformMatrix;
      frames.push([a, b, c, d, tx, ty]);
    });
    return frames;
  }

  poses(animation: string): Poses {
    const seconds = this.durations.get(animation)! / 1000;
    const steps = Math.max(1, Math.round(seconds * POSE_RATE));
    const slots = this.slots.length;
    const values = new Float32Array((steps + 1) * slots * POSE_SIZE);
    const displays = new Int8Array((steps + 1) * slots);
    const tints = new Uint32Array((steps + 1) * slots);
    this.walk(animation, steps, steps / seconds, (figure, frame) => {
      for (let i = 0; i < slots; i++) {
        const slot = figure.getSlot(this.slots[i].name) as PoseSlot;
        const at = frame * slots + i;
        displays[at] = slot.displayIndex;
        tints[at] = slot.tint;
        slot.write(values, at * POSE_SIZE, frame ? (at - slots) * POSE_SIZE : -1);
      }
    });
    return { count: steps + 1, values, displays, tints };
  }

  private walk(animation: string, steps: number, rate: number, visit: (figure: Armature, frame: number) => void) {
    const figure = factory.build(this.armature);
    figure.animation.play(animation, 1);
    for (let frame = 0; frame <= steps; frame++) {
      figure.advanceTime(frame ? 1 / rate : 0);
      visit(figure, frame);
    }
    figure.returnToPool();
  }
}

const toDisplay = (display: unknown): Display => {
  const { path, pivot } = display as ImageDisplayData;
  return { part: path, pivotX: pivot?.x ?? 0.5, pivotY: pivot?.y ?? 0.5 };
};

function readEvents(frames: RawFrame[], frameTime: number): SkeletonEvent[] {
  const events: SkeletonEvent[] = [];
  let at = 0;
  for (const { duration = 1, events: names = [] } of frames) {
    for (const { name } of names) events.push({ name, time: Math.round(at * frameTime) });
    at += duration;
  }
  return events;
}

/** Takes the pose that the runtime works out for a slot, in the place where its own slots draw. */
class PoseSlot extends Slot {
  tint = 0xffffff;

  /** The runtime pools its objects by this name. */
  static override toString() {
    return 'PoseSlot';
  }

  write(to: Float32Array, at: number, before: number) {
    const { a, b, c, d, tx, ty } = this.globalTransformMatrix;
    const rotation = Math.atan2(b, a);
    const turn = near(rotation, before < 0 ? 0 : to[before + 2]);
    to[at] = tx;
    to[at + 1] = ty;
    to[at + 2] = turn;
    to[at + 3] = near(rotation - Math.atan2(-c, d), before < 0 ? 0 : to[before + 3]);
    to[at + 4] = Math.hypot(a, b);
    to[at + 5] = Math.hypot(c, d);
    to[at + 6] = this._colorTransform.alphaMultiplier * this._globalAlpha;
  }

  protected override _updateColor() {
    const { redMultiplier, greenMultiplier, blueMultiplier } = this._colorTransform;
    this.tint = (byte(redMultiplier) << 16) | (byte(greenMultiplier) << 8) | byte(blueMultiplier);
  }
  override _updateVisible() {}
  protected override _initDisplay() {}
  protected override _disposeDisplay() {}
  protected override _onUpdateDisplay() {}
  protected override _addDisplay() {}
  protected override _replaceDisplay() {}
  protected override _removeDisplay() {}
  protected override _updateZOrder() {}
  protected override _updateBlendMode() {}
  protected override _updateFrame() {}
  protected override _updateMesh() {}
  protected override _updateTransform() {}
  protected override _identityTransform() {}
}

const byte = (share: number) => Math.max(0, Math.min(255, Math.round(share * 255)));

/** The same angle, less than half a turn away from the one before, so that what lies between is right. */
const near = (angle: number, before: number) => angle - Math.round((angle - before) / (2 * Math.PI)) * 2 * Math.PI;

class PoseFactory extends BaseFactory {
  constructor() {
    super();
    this._dragonBones = new DragonBones(nobody);
  }

  build(data: ArmatureData): Armature {
    const parts: BuildArmaturePackage = {
      dataName: '',
      textureAtlasName: '',
      data: data.parent,
      armature: data,
      skin: data.defaultSkin,
    };
    const figure = this._buildArmature(parts);
    this._buildBones(parts, figure);
    this._buildSlots(parts, figure);
    this._buildConstraints(parts, figure);
    figure.invalidUpdate(null, true);
    return figure;
  }

  protected override _buildArmature({ armature }: BuildArmaturePackage): Armature {
    const figure = BaseObject.borrowObject(Armature);
    figure.init(armature, nobody, {}, this._dragonBones);
    return figure;
  }

  protected override _buildSlot(_parts: BuildArmaturePackage, data: SlotData, armature: Armature): Slot {
    const slot = BaseObject.borrowObject(PoseSlot);
    slot.init(data, armature, slot, slot);
    return slot;
  }

  protected override _buildTextureAtlasData(): TextureAtlasData {
    throw new Error('Sheets are cut by the player');
  }
}

/** Events are told by the player, from the clock. */
const nobody = {
  dbInit() {},
  dbClear() {},
  dbUpdate() {},
  dispose() {},
  hasDBEventListener: () => false,
  dispatchDBEvent() {},
  addDBEventListener() {},
  removeDBEventListener() {},
} as unknown as IArmatureProxy;

DragonBones.yDown = true;
const factory = new PoseFactory();
