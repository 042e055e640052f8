import { NoSuchFile } from '../source';
import { needLoad } from './build';
import { bytes } from './get';

/** So often a file is asked for again, after a pause. Then whoever wants the code decides. */
const RETRIES = 2;
const PAUSE = 1000;

/** How browsers say that code did not come, and never will. */
const lost = /import.* module/i;

const here = new Set<string>();

async function fetched(url: string, retries = RETRIES): Promise<void> {
  if (here.has(url)) return;
  try {
    await bytes(url);
    here.add(url);
  } catch (error) {
    if (!retries || error instanceof NoSuchFile) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    await fetched(url, retries - 1);
  }
}

/**
 * Stands around every `import()` of the built game, with all files that this one leads to. Browsers never ask again for code
 * that has once failed to come: so it is fetched before, as often as it takes, and they only find what is there.
 */
export async function bring<T>(run: () => Promise<T>, files: readonly string[] = [], from = ''): Promise<T> {
  try {
    await Promise.all(files.map((file) => fetched(new URL(file, from).href)));
    return await run();
  } catch (error) {
    // It was there, and could not be had once more.
    if (error instanceof TypeError && lost.test(error.message)) needLoad(error.message);
    throw error;
  }
}

/** For an `import()` with something to do behind it. */
export const bringAndRun = async <T>(
  run: () => Promise<(() => T) | undefined>,
  files?: readonly string[],
  from?: string,
) => (await bring(run, files, from))?.();
