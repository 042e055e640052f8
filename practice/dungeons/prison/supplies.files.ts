import { itemPicture } from '../../../src/uikit/pictures';
import { supplies } from './supplies';

export const files = supplies.map(({ icon }) => itemPicture(icon));
