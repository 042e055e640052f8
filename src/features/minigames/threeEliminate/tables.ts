import { ResLoader } from '../../../base/ResLoader';
import { ITEMS, type Item, TEXTS, type TextKey } from './names';

/** The first page brings them for all others. */
export const tableFiles = [ITEMS, TEXTS];

export const itemTable = () => ResLoader.getRes<readonly Item[]>(ITEMS) ?? [];

export const getString = (wanted: TextKey) =>
  ResLoader.getRes<readonly { key: string; value: string }[]>(TEXTS)?.find(({ key }) => key === wanted)?.value ?? '';
