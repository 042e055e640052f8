import { type Browser, chromium } from 'playwright-core';

export interface Size {
  width: number;
  height: number;
}

export const openBrowser = (path: string, ...args: string[]) =>
  chromium.launch({
    executablePath: path,
    // Root has no sandbox to go to. Drawing is done by the processor, since servers have nothing else.
    args: [
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      ...args,
    ],
  });

const QUIET = 150;
const LONGEST_WAIT = 30_000;

/** A page of that size that tells when it has loaded all that it asked for. */
export async function openPage(browser: Browser, size: Size) {
  const page = await browser.newPage({ viewport: size });
  const open = new Set<unknown>();
  const errors: string[] = [];
  let last = Date.now();
  const ended = (request: unknown) => {
    open.delete(request);
    last = Date.now();
  };
  page.on('request', (request) => open.add(request));
  page.on('requestfinished', ended);
  page.on('requestfailed', ended);
  const failure = new Promise<never>((_, reject) => {
    page.on('pageerror', (error) => {
      errors.push(error.stack ?? error.message);
      reject(error);
    });
  });
  failure.catch(() => {});
  return {
    page,
    errors,
    /** Never fulfilled; rejected by the first error in the page. */
    failure,
    async settled() {
      const begun = Date.now();
      while (open.size || Date.now() - last < QUIET) {
        if (Date.now() - begun > LONGEST_WAIT) throw new Error('The page does not stop loading');
        await page.waitForTimeout(20);
      }
    },
  };
}
