// SVG text to pictures, in a process beside this one.
import { type ChildProcess, fork } from 'node:child_process';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import type { AvifConfig } from '@napi-rs/canvas';
import { withDrawn } from './fonts/drawn';

const locate = createRequire(import.meta.url).resolve;

/** The two typefaces: 'Noto Sans SC' (Black) for controls and 'ZCOOL XiaoWei' for titles and story. */
export const fontFiles = {
  text: locate('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf'),
  title: withDrawn(locate('@expo-google-fonts/zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf')),
} as const;

export interface Painted {
  width: number;
  height: number;
  bytes: Uint8Array;
}

/**
 * Drawings side by side on one picture. Each is drawn by itself: the renderer ends over what lies outside of a drawing that
 * stands in another one.
 */
export interface Sheet {
  width: number;
  height: number;
  parts: readonly { x: number; y: number; drawing: string }[];
}
export type Paintable = string | Sheet;

/** Players get WebP, which takes a third of the room at the same look; PNG is for tools that know nothing else. */
type PictureType = WebPicture | 'png' | AvifConfig;
/** What moves can be packed tighter. */
export type WebPicture = 'webp' | 'moving';

/** The renderer ends its whole process over some broken drawings; then only those that wait for it fail. */
class Painter {
  private readonly waiting = new Map<number, { done(picture: Painted): void; fail(error: Error): void }>();
  private readonly process: ChildProcess;
  private lastId = 0;

  constructor(onExit: () => void) {
    this.process = fork(fileURLToPath(new URL('./painter.mjs', import.meta.url)), {
      serialization: 'advanced',
      execArgv: [],
    });
    this.process.on('message', ({ id, error, ...picture }: Painted & { id: number; error?: string }) => {
      const asked = this.waiting.get(id);
      this.waiting.delete(id);
      if (error) asked?.fail(new Error(error));
      else asked?.done(picture);
      // An idle painter does not keep the program from ending.
      if (!this.waiting.size) this.hold(false);
    });
    this.process.on('exit', () => {
      onExit();
      for (const { fail } of this.waiting.values()) fail(new Error('A broken drawing has ended the renderer'));
    });
  }

  paint(drawing: Paintable, type: PictureType): Promise<Painted> {
    const id = ++this.lastId;
    this.hold(true);
    return new Promise((done, fail) => {
      this.waiting.set(id, { done, fail });
      // Loading the typefaces costs more than most drawings, so only texts do.
      const drawings = typeof drawing === 'string' ? [drawing] : drawing.parts.map((part) => part.drawing);
      const fonts = drawings.some((one) => one.includes('<text')) ? Object.values(fontFiles) : [];
      const font = { loadSystemFonts: false, fontFiles: fonts, defaultFontFamily: 'Noto Sans SC' };
      this.process.send({ id, drawing, options: { font }, type });
    });
  }

  private hold(busy: boolean) {
    const handles = [this.process, this.process.channel];
    for (const handle of handles) busy ? handle?.ref() : handle?.unref();
  }
}

let painter: Painter | undefined;

export function paint(drawing: Paintable, type: PictureType = 'webp'): Promise<Painted> {
  painter ??= new Painter(() => {
    painter = undefined;
  });
  return painter.paint(drawing, type);
}
