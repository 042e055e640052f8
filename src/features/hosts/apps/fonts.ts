import { Global } from '../../../base/Global';
import { surroundings } from '../../../engine/surroundings';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';

/**
 * Lets the app load a font, and says whether it can. It gives the font a name of its own. Without a page the engine does
 * that itself, part by part.
 */
export function loadFont(path: string, done: (family?: string) => void): boolean {
  const download = inApp('downloadFile');
  const register = inApp('loadFont');
  if (surroundings.isPageless || !download || !register) return false;
  download({
    url: Global.GLOBAL_RESOURCE_HOST + path,
    success(file: unknown) {
      const { statusCode, tempFilePath } = fieldsOf(file);
      const family = statusCode === 200 && register(tempFilePath);
      if (typeof family === 'string' && family) done(family);
    },
  });
  return true;
}
