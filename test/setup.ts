// What the engine expects of a browser, as far as Node can give it: texts are measured, nothing is drawn.
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { fontFiles } from '../art/render';

// Texts take the same room on every machine, whatever fonts it has.
GlobalFonts.registerFromPath(fontFiles.text, 'Arial');

if (!globalThis.navigator) Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node' } });

// The library looks for a navigator as soon as it is imported.
const { DOMAdapter } = await import('pixi.js');
const canvas = (width = 1, height = 1) => createCanvas(width, height) as unknown as HTMLCanvasElement;
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: canvas,
  getCanvasRenderingContext2D: () => canvas().getContext('2d')!.constructor as never,
});
