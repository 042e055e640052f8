import { ImageSource, type Rectangle, Texture } from 'pixi.js';
import { clock } from './clock';
import { skinPath } from './skinPath';
import type { PictureData } from './source';
import { onReset } from './store';

/**
 * A picture by its path. It is there from the first time that anybody names it; its texture comes and goes. A released
 * texture loads itself again as soon as the picture is on the stage.
 */
export class Picture {
  texture: Texture | null = null;
  width = 0;
  height = 0;
  /** There is no such file, so nobody asks for it for some time. */
  missing = false;
  /** The margins that keep their shape when it is stretched, if it has any: "top,right,bottom,left". */
  slice = '';
  /** It stays in memory although nobody shows it. */
  isKept = false;
  private lastUse = 0;
  /** When it has come, or was last on the stage. */
  private lastTime = 0;
  /** Those who show it: told whenever the texture comes or goes. */
  private readonly users = new Set<() => void>();
  /** The sheet that this picture is a part of. */
  private sheet?: { picture: Picture; frame: Rectangle };

  constructor(readonly path: string) {}

  get ready() {
    return this.texture !== null;
  }

  /** On the stage, by itself or through what lies on it. */
  get isShown() {
    return this.users.size > 0;
  }

  /** Where it is loaded from: its own path, or that of its sheet. */
  get file() {
    return this.sheet?.picture.path ?? this.path;
  }

  /** The frame in which it was last on the stage. */
  get lastUseFrame() {
    return this.users.size ? clock.frame : this.lastUse;
  }

  /** Milliseconds since somebody last had any use for it. */
  get unseenTime() {
    return this.isShown ? 0 : clock.time - this.lastTime;
  }

  get memory() {
    return this.texture && !this.sheet ? this.width * this.height * 4 : 0;
  }

  /** On the stage from now on: `changed` is told whenever the texture comes or goes. */
  show(changed: () => void) {
    this.users.add(changed);
    this.sheet?.picture.show(this.cut);
    this.want();
  }

  hide(changed: () => void) {
    if (!this.users.delete(changed) || this.users.size) return;
    this.lastUse = clock.frame;
    this.lastTime = clock.time;
    this.sheet?.picture.hide(this.cut);
  }

  want() {
    if (this.sheet) {
      this.sheet.picture.want();
      // The sheet may have come or gone while nobody showed this part.
      this.cut();
    } else if (!this.texture && !this.missing) {
      requestPicture(this.path);
    }
  }

  fill(data: PictureData) {
    this.drop();
    this.texture = new Texture({
      source: new ImageSource({
        resource: data.resource,
        width: data.width,
        height: data.height,
        alphaMode: 'premultiply-alpha-on-upload',
      }),
    });
    this.width = data.width;
    this.height = data.height;
    this.lastTime = clock.time;
    this.missing = false;
    this.tell();
  }

  /** Becomes a part of a sheet, found by its own path all the same. */
  cutFrom(picture: Picture, frame: Rectangle) {
    if (this.sheet || this.texture) return;
    this.sheet = { picture, frame };
    this.width = frame.width;
    this.height = frame.height;
    this.missing = false;
    if (this.users.size) picture.show(this.cut);
    this.cut();
  }

  /** Frees the texture and keeps all else. */
  release() {
    if (!this.texture) return;
    releases.count++;
    this.drop();
    this.tell();
    if (this.users.size) this.want();
  }

  private readonly cut = () => {
    const sheet = this.sheet;
    if (!sheet) return;
    const source = sheet.picture.texture?.source;
    if (source === this.texture?.source) return;
    this.texture?.destroy(false);
    this.texture = source ? new Texture({ source, frame: sheet.frame }) : null;
    this.tell();
  };

  private drop() {
    this.texture?.destroy(!this.sheet);
    this.texture = null;
  }

  private tell() {
    for (const changed of this.users) changed();
  }
}

/** How often memory was freed. As long as nothing was, everything is there that has ever come. */
export const releases = { count: 0 };

const pictures = new Map<string, Picture>();
let requestPicture: (path: string) => void = () => {};

/** The loader says how a picture is fetched. */
export const onPictureWanted = (request: (path: string) => void) => {
  requestPicture = request;
};

/** `pictureAt('main/bg.jpg')`, or by the whole path. */
export function pictureAt(skin: string): Picture {
  const known = pictures.get(skin);
  if (known) return known;
  const path = skinPath(skin);
  let picture = pictures.get(path);
  if (!picture) {
    picture = new Picture(path);
    pictures.set(path, picture);
  }
  return picture;
}

/** Graphics memory that loaded pictures take, in bytes. Parts of a sheet take none of their own. */
export function textureMemory() {
  let bytes = 0;
  for (const picture of pictures.values()) bytes += picture.memory;
  return bytes;
}

/** Frees what nobody has seen for some time, the longest first, until no more memory is taken than `limit`. */
export function releaseUnseen(time: number, limit: number) {
  let taken = textureMemory();
  if (taken <= limit) return;
  const unseen = [...pictures.values()].filter((one) => one.memory && !one.isKept && one.unseenTime > time);
  for (const picture of unseen.sort((a, b) => b.unseenTime - a.unseenTime)) {
    if (taken <= limit) return;
    taken -= picture.memory;
    picture.release();
  }
}

onReset(() => pictures.clear());
