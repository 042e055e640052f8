import type { Page } from 'playwright-core';

/** What came after iOS 15.4 and Chromium 107: whole classes and functions, and by their classes what these have since then. */
const younger = {
  classes: [
    'AsyncDisposableStack',
    'CompressionStream',
    'DecompressionStream',
    'DisposableStack',
    'Float16Array',
    'Iterator',
    'OffscreenCanvas',
    'SuppressedError',
    'Temporal',
    'cookieStore',
    'navigation',
    'requestIdleCallback',
    'scheduler',
  ],
  members: {
    AbortSignal: 'any timeout',
    Array: 'fromAsync toReversed toSorted toSpliced with',
    ArrayBuffer: 'detached maxByteLength resizable resize transfer transferToFixedLength',
    Blob: 'bytes textStream',
    CanvasRenderingContext2D:
      'createConicGradient filter fontKerning fontStretch fontVariantCaps isContextLost letterSpacing reset roundRect textRendering wordSpacing',
    Document: 'adoptedStyleSheets startViewTransition',
    Element: 'checkVisibility getHTML moveBefore setHTML setHTMLUnsafe',
    HTMLCanvasElement: 'transferControlToOffscreen',
    HTMLElement: 'hidePopover inert popover showPopover togglePopover',
    Map: 'getOrInsert getOrInsertComputed groupBy',
    Math: 'f16round sumPrecise',
    Object: 'groupBy',
    Promise: 'try withResolvers',
    ReadableStream: 'from values',
    RegExp: 'escape unicodeSets',
    Request: 'bytes',
    Response: 'bytes json',
    Set: 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
    String: 'isWellFormed toWellFormed',
    URL: 'canParse parse',
    URLSearchParams: 'size',
    Uint8Array: 'fromBase64 fromHex setFromBase64 setFromHex toBase64 toHex',
    WeakMap: 'getOrInsert getOrInsertComputed',
  },
};

/** Makes the page one of the oldest browsers that players have. */
export const asOldest = (page: Page) =>
  page.addInitScript(({ classes, members }) => {
    const all = globalThis as unknown as Record<string, { prototype?: object }>;
    // Collections can be gone through as ever, but their iterators do nothing else.
    const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
    for (const name of Object.getOwnPropertyNames(iterator)) if (name !== 'constructor') delete iterator[name];
    for (const name of classes) delete all[name];
    for (const [name, lacking] of Object.entries(members)) {
      for (const member of lacking.split(' ')) {
        for (const holder of [all[name], all[name].prototype]) if (holder) Reflect.deleteProperty(holder, member);
      }
    }
    const typed = Object.getPrototypeOf(Uint8Array).prototype;
    for (const name of ['toReversed', 'toSorted', 'with']) delete typed[name];
    // Of links it knows "preload", and nothing younger.
    DOMTokenList.prototype.supports = (kind) => kind === 'preload';
  }, younger);
