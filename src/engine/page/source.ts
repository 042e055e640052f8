import type { Source } from '../source';
import { fontsChanged } from '../text/fonts';
import { bytes, get } from './get';

export const pageSource: Source = {
  bytes,
  async picture(url) {
    const resource = await createImageBitmap(await get(url, (file) => file.blob()));
    return { width: resource.width, height: resource.height, resource };
  },
  async font(url, family) {
    document.fonts.add(await new FontFace(family, await bytes(url)).load());
    fontsChanged();
  },
};
