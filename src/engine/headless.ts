// Lets the engine run in Node, where nothing is drawn. Import it before everything else; the page never does.
import { createRequire } from 'node:module';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';

const { resolve } = createRequire(import.meta.url);

// Older versions of Node have none, and the drawing library asks for it while it loads.
if (!globalThis.navigator) {
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node' }, configurable: true });
}

const fonts = {
  'Noto Sans SC Black': '@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf',
  'ZCOOL XiaoWei': '@expo-google-fonts/zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf',
};
for (const [family, file] of Object.entries(fonts)) GlobalFonts.registerFromPath(resolve(file), family);

const { DOMAdapter } = await import('pixi.js');
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => createCanvas(width, height) as unknown as HTMLCanvasElement,
  getNavigator: () => ({ userAgent: 'node', gpu: null }),
});
